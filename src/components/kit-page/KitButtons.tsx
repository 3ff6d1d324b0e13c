/*
 * Lays out the buttons of the kit in their variants: big ones, a grid of kinds and states, icon
 * buttons, rows inside sections and a floating button with actions. The repeated samples come from
 * the tables below, so a new variant is mostly a new entry there. Only the first button changes
 * anything when tapped, by raising a counter in its label; the other handlers passed here are
 * ignore.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ActionIconAndroid } from '../buttons/ActionIconAndroid';
import { ButtonBigPrimary, ButtonBigSecondary } from '../buttons/ButtonBigPrimary';
import { ButtonExternal } from '../buttons/ButtonExternal';
import { ButtonFull, ButtonFullUser } from '../buttons/ButtonFull';
import { ButtonFullEmail, ButtonFullPhoneNumber } from '../buttons/ButtonFullEmail';
import { ButtonFullListItem } from '../buttons/ButtonFullListItem';
import {
  ButtonFullWithIconBalanceHistory,
  ButtonFullWithIconBenefitApplication,
  ButtonFullWithIconBill,
  ButtonFullWithIconCard,
  ButtonFullWithIconCompanyProfile,
  ButtonFullWithIconCredits,
  ButtonFullWithIconDeskBooking,
  ButtonFullWithIconEventPass,
  ButtonFullWithIconPlan,
  ButtonFullWithIconPrinting,
  ButtonFullWithIconRoomBooking,
  ButtonFullWithIconServiceApplication,
  ButtonFullWithIconSettings,
} from '../buttons/ButtonFullWithIcon';
import { ButtonsBigWrapper } from '../buttons/ButtonsBigWrapper';
import { ButtonExternalWrapper, ButtonsCenterWrapper, ButtonsRowColumn } from '../buttons/ButtonsRowColumn';
import { ButtonTextSmall } from '../buttons/ButtonTextSmall';
import { FAB } from '../buttons/FAB';
import { IconWarning } from '../icons/IconWarning';
import { SectionGroup } from '../sections/SectionGroup';
import { ignore, KitSection, longLabel } from './KitSection';

/**
 * Pairs a label with the component that draws it. The label is also the React key, so it must be
 * unique in this list. The pair is unpacked under the capitalised name Entry because JSX takes a
 * lower-case tag for a built-in element. The rows for bills, payments and settings are written out
 * separately, since they get props that these don't, such as a value, a custom icon or the
 * disabled state.
 */
const entries = [
  ['Transactions', ButtonFullWithIconBalanceHistory],
  ['Benefit Applications', ButtonFullWithIconBenefitApplication],
  ['Members', ButtonFullWithIconCompanyProfile],
  ['Credits', ButtonFullWithIconCredits],
  ['Desk Bookings', ButtonFullWithIconDeskBooking],
  ['Tickets', ButtonFullWithIconEventPass],
  ['Plan', ButtonFullWithIconPlan],
  ['Printing', ButtonFullWithIconPrinting],
  ['Room Bookings', ButtonFullWithIconRoomBooking],
  ['Orders', ButtonFullWithIconServiceApplication],
] as const;
/**
 * Undefined leaves the choice to the button's own default; as it can't serve as a key, that row
 * gets the key 'contained' instead.
 */
const kinds = [undefined, 'filled-tonal', 'outlined', 'text'] as const;
/**
 * Each kind is drawn in each state, so four kinds and five states make 20 buttons. The key is made
 * of the property names: { isDisabled: true } gives 'isDisabled' and the plain state gives an
 * empty string. Two states with the same properties but different values would therefore collide.
 * The state is spread before label, onTap and typeAndroid, so it can't replace those.
 */
const states = [
  {},
  { iconLeftNameAndroid: 'add' },
  { isDestructive: true },
  { isDisabled: true },
  { isLoading: true },
] as const;

export function KitButtons() {
  // Shows that taps arrive: the label goes from 'Book (0)' to 'Book (1)' after the first one.
  const [count, setCount] = useState(0);
  return (
    <KitSection title="Buttons">
      <ButtonsBigWrapper>
        <ButtonBigPrimary label={`Book (${count})`} onTap={() => setCount(count + 1)} />
        <ButtonBigPrimary isDisabled label="Book" onTap={ignore} />
        <ButtonBigPrimary isDisabled isLoading label="Book" onTap={ignore} />
        <ButtonBigPrimary iconLeftNameAndroid="add" label={longLabel} onTap={ignore} />
        <ButtonBigSecondary label="Go Back" onTap={ignore} />
        <ButtonTextSmall label="Show All" onTap={ignore} />
      </ButtonsBigWrapper>
      {kinds.map((typeAndroid) => (
        <ButtonsRowColumn key={typeAndroid ?? 'contained'}>
          {states.map((state) => (
            <ButtonFullListItem
              {...state}
              key={Object.keys(state).join()}
              label="Assign Plan"
              onTap={ignore}
              typeAndroid={typeAndroid}
            />
          ))}
        </ButtonsRowColumn>
      ))}
      <ButtonsCenterWrapper>
        <ActionIconAndroid iconNameAndroid="photo-camera" label="Camera" onTap={ignore} />
        <ActionIconAndroid iconNameAndroid="delete" isDisabled label="Delete" onTap={ignore} />
      </ButtonsCenterWrapper>
      <SectionGroup header="Entries">
        <ButtonFullWithIconBill
          isBorderBottom
          label="Bills"
          onTap={ignore}
          renderIconCustom={({ size }) => <IconWarning size={size} />}
          value="€180.00"
        />
        <ButtonFullWithIconCard isBorderBottom label="Payments" onTap={ignore} value="•••• 4242" />
        {entries.map(([label, Entry]) => (
          <Entry isBorderBottom key={label} label={label} onTap={ignore} />
        ))}
        <ButtonFullWithIconSettings isDisabled label="Settings" onTap={ignore} />
      </SectionGroup>
      <SectionGroup header="People">
        <ButtonFullUser isBorderBottom label="Amir Haddad" onTap={ignore} value="Northlight Studio" />
        <ButtonFullUser isBorderBottom label="Clara Rossi" onTap={ignore} value="Team Studio" valueIsDescription />
        <ButtonFull isBorderBottom label={longLabel} onTap={ignore} photoUrl={null} />
        <ButtonFullEmail isBorderBottom value="clara@northlight.example" />
        <ButtonFullPhoneNumber value="+49 30 1234567" />
        <ButtonExternalWrapper isPaddingLeftAndroid>
          <ButtonExternal label="More Integrations" onTap={ignore} />
        </ButtonExternalWrapper>
      </SectionGroup>
      <View style={{ height: 240 }}>
        <FAB
          actions={[
            { icon: 'person', label: 'Invite Member', onPress: ignore },
            { icon: 'people', isDisabled: true, label: 'Create Company', onPress: ignore },
          ]}
          icon="add"
        />
      </View>
    </KitSection>
  );
}
