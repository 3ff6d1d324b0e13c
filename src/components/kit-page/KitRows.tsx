/*
 * Shows list rows in their normal, loading, invalid, disabled, long-text and failed states.
 * KitRows holds the state for time, visibility and seats, and renders KitChoices, which holds its
 * own for radios, checkboxes, switches and the rating. In both, a row gets its value from state
 * and reports a change through a setter, while rows with a fixed value get the do-nothing ignore
 * handler. Times are plain milliseconds counted from midnight, turned into text by formatTime.
 */
import { useState } from 'react';
import { EXCEPTION_NO_INTERNET } from '@/store/error-types';
import { getErrorWithType } from '@/store/errors';
import { ButtonFullDynamicAndroid } from '../buttons/ButtonFullDynamicAndroid';
import { IconAdminWithMarginLeft } from '../icons/IconWarning';
import { StatusBadge } from '../icons/StatusBadge';
import { ListItemButton3Lines } from '../list-items/ListItemButton3Lines';
import { ListItemCheckbox } from '../list-items/ListItemCheckbox';
import { ListItemCheckboxWithPhoto } from '../list-items/ListItemCheckboxWithPhoto';
import { ListItemDiscount } from '../list-items/ListItemDiscount';
import { ListItemEmpty } from '../list-items/ListItemEmpty';
import { ListItemLabelValue } from '../list-items/ListItemLabelValue';
import { ListItemLoader } from '../list-items/ListItemLoader';
import { ListItemRadio } from '../list-items/ListItemRadio';
import { ListItemRate } from '../list-items/ListItemRate';
import { ListItemRetry } from '../list-items/ListItemRetry';
import { ListItemSelect } from '../list-items/ListItemSelect';
import { ListItemShare } from '../list-items/ListItemShare';
import { ListItemStepper } from '../list-items/ListItemStepper';
import { ListItemSwitch } from '../list-items/ListItemSwitch';
import { ListItemTimePicker } from '../list-items/ListItemTimePicker';
import { ListItemWeekdays } from '../list-items/ListItemWeekdays';
import { ListItemTitleRow, ListItemTitleText } from '../list-items/ListItemWrapper';
import { TimeRangeWrapper } from '../list-items/TimeRangeWrapper';
import { ListFailure } from '../lists/ListFailure';
import { SectionGroup } from '../sections/SectionGroup';
import { TextUniversalFootnote } from '../texts/TextUniversalFootnote';
import { TextWrapper } from '../texts/TextWrapper';
import { ignore, KitSection, longLabel } from './KitSection';

/**
 * A request that stays failed: its refresh does nothing and isRefreshing stays false. It is built
 * once when the module loads, and ListFailure and ListItemRetry share it, so both show the same
 * error.
 */
const failed = { error: getErrorWithType(EXCEPTION_NO_INTERNET), isRefreshing: false, refresh: ignore };

/**
 * Times below are whole multiples of this, which formatTime relies on.
 */
const HOUR_MSEC = 3_600_000;
/**
 * Works for whole hours: 8 * HOUR_MSEC gives 8, padded to "08:00", and 11 * HOUR_MSEC gives
 * "11:00". Half past eight would come out as "8.5:00", so a minuteInterval below 60 needs a
 * different formatter.
 */
const formatTime = (time: number) => `${String(time / HOUR_MSEC).padStart(2, '0')}:00`;
/**
 * Key, label and value are the same text, so the visibility state can start from a label and still
 * match an item's value. Changing a label here means changing that initial state too.
 */
const visibilities = ['Location Members', 'Network Members', 'Everyone'].map((label) => ({
  key: label,
  label,
  value: label,
}));

/**
 * Holds the rows where something is picked or switched. Because its state lives here, a tap on a
 * radio or checkbox renders this component again without rendering the rest of KitRows.
 */
function KitChoices() {
  // Holds the label of the one chosen radio. Storing a single string instead of a flag per row
  // means that choosing one clears the others.
  const [chosen, setChosen] = useState('Company Bill');
  // Ids of the checked boxes: names for the hosts, plus 'all' for Everybody. 'all' is an id like
  // the others, so ticking it does not tick the hosts. The explicit type makes the array
  // read-only, so updates must build a new one.
  const [checked, setChecked] = useState<readonly string[]>(['Clara Rossi']);
  // Drives two switches in opposite directions: Credits shows isOn and the long-label one shows
  // its negation, so turning either on turns the other off.
  const [isOn, setIsOn] = useState(true);
  const [rate, setRate] = useState(4);
  // Builds a new array, since React skips the update when it gets the same reference. From ['Clara
  // Rossi'], ('Amir Haddad', true) gives both names, and ('Clara Rossi', false) then leaves ['Amir
  // Haddad']. The checkbox passes its own id, which lets one handler serve all three rows.
  const toggle = (id: string, isChecked: boolean) =>
    setChecked(isChecked ? [...checked, id] : checked.filter((other) => other !== id));
  // In the radio list, index < all.length - 1 leaves the bottom border off the last row, and index
  // < 2 gives the two credit options a value while Company Bill gets undefined. The weekday check
  // reads the first letter: a day starting with a capital S is unchecked, the others are checked.
  return (
    <>
      <SectionGroup header="Payment">
        {['Personal Credits', 'Company Credits', 'Company Bill'].map((label, index, all) => (
          <ListItemRadio
            isBorderBottom={index < all.length - 1}
            isChecked={chosen === label}
            key={label}
            label={label}
            onTap={() => setChosen(label)}
            value={index < 2 ? '✦ 24' : undefined}
          />
        ))}
      </SectionGroup>
      <SectionGroup header="Hosts">
        {['Amir Haddad', 'Clara Rossi'].map((name) => (
          <ListItemCheckboxWithPhoto
            id={name}
            isBorderBottom
            isChecked={checked.includes(name)}
            key={name}
            label={name}
            onChange={toggle}
          />
        ))}
        <ListItemCheckbox id="all" isChecked={checked.includes('all')} label="Everybody" onChange={toggle} />
      </SectionGroup>
      <SectionGroup footer="Select what company members can purchase with a Company Bill." header="Spending Options">
        <ListItemSwitch isBorderBottom isChecked={isOn} label="Credits" onChange={setIsOn} />
        <ListItemSwitch isBorderBottom isChecked={!isOn} label={longLabel} onChange={() => setIsOn(!isOn)} />
        <ListItemSwitch isDisabled label="Shop" onChange={ignore} />
      </SectionGroup>
      <SectionGroup header="Available Days">
        <ListItemWeekdays getIsChecked={(day) => !day.startsWith('S')} onChange={ignore} />
      </SectionGroup>
      <ListItemRate onRateTap={setRate} value={rate} />
    </>
  );
}

/**
 * Renders the rows group by group, with KitChoices placed between the purchases and the loading
 * states. The state here covers the Starts time, the two bound selects and the stepper.
 */
export function KitRows() {
  // Shared by the Visibility select and the long-label one in dialog mode, so a choice in one
  // shows in both.
  const [visibility, setVisibility] = useState('Location Members');
  // Opens at 11:00. Ends is fixed at 12:00 with an ignored handler, so it does not follow when
  // Starts moves.
  const [starts, setStarts] = useState(11 * HOUR_MSEC);
  // The plus and minus handlers change this by one with no check of their own; the lower limit of
  // 1 is given to the stepper as valueMin.
  const [seats, setSeats] = useState(1);
  // Spread into both time pickers, so they share the range 08:00 to 18:00 and the hourly step. The
  // limits use the same unit as the date prop, milliseconds from midnight.
  const time = { formatLabel: formatTime, maximumTime: 18 * HOUR_MSEC, minimumTime: 8 * HOUR_MSEC, minuteInterval: 60 };
  // The selects for Company and Host get no selected prop, which shows them with nothing chosen:
  // one while loading, one with an error text.
  return (
    <KitSection title="Rows">
      <SectionGroup header="Time">
        <ListItemLabelValue
          iconLeftNameAndroid="event"
          isBorderBottom
          isDisabled
          label="Date"
          value="Tue, 13 October"
        />
        <TimeRangeWrapper
          childEnds={
            <ListItemTimePicker {...time} date={12 * HOUR_MSEC} isPaddingLeftAndroid label="Ends" onChange={ignore} />
          }
          childStarts={
            <ListItemTimePicker
              {...time}
              date={starts}
              isBorderBottom
              isPaddingLeftAndroid
              label="Starts"
              onChange={setStarts}
            />
          }
          iconLeftNameAndroid="access-time"
        />
      </SectionGroup>
      <SectionGroup footer="Visible to members in their location.">
        <ListItemSelect
          isBorderBottom
          items={visibilities}
          label="Visibility"
          onChange={setVisibility}
          selected={visibility}
        />
        <ListItemSelect
          isBorderBottom
          items={visibilities}
          label={longLabel}
          modeAndroid="dialog"
          onChange={setVisibility}
          selected={visibility}
        />
        <ListItemSelect isBorderBottom isLoading items={visibilities} label="Company" onChange={ignore} />
        <ListItemSelect
          isBorderBottom
          isValidAndroid={false}
          items={visibilities}
          label="Host"
          onChange={ignore}
          textErrorAndroid="Select a host."
        />
        <ListItemDiscount isDisabled label="Rooms" onChange={ignore} value={20} />
      </SectionGroup>
      <SectionGroup footerError="The card was declined." footerWarning="The card expires soon." header="Values">
        <ListItemLabelValue isBorderBottom isLoading label="Plan" value="Fixed Desk" />
        <ListItemLabelValue isBorderBottom label="Unpaid Bills" value="€180.00" valueIsRed />
        <ListItemLabelValue isBorderBottom label={longLabel} value="Mindestbestellmenge für Dauerauftragskunden" />
        <ListItemLabelValue
          isBorderBottom
          isMultiline
          label="Address"
          value={'Northlight Studio GmbH\nMühlenstraße 14, 10243 Berlin'}
          valueIsDescription
        />
        <ListItemShare
          iconLeftNameAndroid="link"
          isBorderBottom
          label="Link"
          onIconTap={ignore}
          value="https://space.example/calendar/3f9a.ics"
        />
        <ListItemStepper
          iconLeftNameAndroid="event-seat"
          label="Seats"
          onMinusTap={() => setSeats(seats - 1)}
          onPlusTap={() => setSeats(seats + 1)}
          value={seats}
          valueMin={1}
        />
      </SectionGroup>
      <ListItemButton3Lines
        isBadgeWarning
        isBorderBottom
        line1Text="Clara Rossi"
        line2Text="✦ 12 • Unpaid Bills €180.00"
        line3Text="Team Studio"
        onTap={ignore}
        photoUrl={null}
      />
      <ListItemButton3Lines
        line1Text="Nora Lind"
        line2Text="✦ 24"
        line3Text="Fixed Desk"
        onTap={ignore}
        photoUrl={null}
        renderLine1Text={() => (
          <ListItemTitleRow>
            <ListItemTitleText>Nora Lind</ListItemTitleText>
            <IconAdminWithMarginLeft size={16} />
          </ListItemTitleRow>
        )}
      />
      <SectionGroup>
        <ButtonFullDynamicAndroid
          isBorderBottom
          line1Text="Linden Room Booking of Clara Rossi"
          line3Text="17 September 2026 at 09:02"
          onTap={ignore}
          value="€54.00"
        />
        <ButtonFullDynamicAndroid
          line1Text="Printed posters"
          line2Text="3 × €15.00"
          line3Text="3 September 2026 at 11:35"
          onTap={ignore}
          value="$48.60 (€45.00)"
        />
      </SectionGroup>
      <KitChoices />
      <SectionGroup header="Loading" isLoading />
      <SectionGroup header="States">
        <ListItemLoader />
        <ListItemEmpty text="Nothing found." />
        <ListFailure request={failed} />
        <ListItemRetry request={failed} />
      </SectionGroup>
      <TextWrapper>
        <StatusBadge color="#1c6d3d">
          <TextUniversalFootnote>Available</TextUniversalFootnote>
        </StatusBadge>
      </TextWrapper>
    </KitSection>
  );
}
