/*
 * Edits the network's accent colour and its two gradient colours, with a preview that follows the
 * typing. The form holds plain texts, in which a blank means that no colour is chosen. `getColors`
 * turns these texts into the network's fields, both for the preview and for what is saved, so the
 * two can't drift apart. Save sends the edit and closes the modal once the request is through.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionButton } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { fetchNetworkUpdate } from '@/suite/organizations/requests';
import type { Network } from '@/suite/organizations/types';
import { isFilled, isStringTrimmedEmpty } from '@/utils/checks';
import { parseColor } from '@/utils/colors';
import { AppearancePreview } from './AppearancePreview';
import { ColorSwatch } from './ColorSwatch';

/**
 * Texts as typed, which may be unfinished; a field that is null in the network starts as an empty
 * text.
 */
interface ColorValues {
  accent: string;
  bottom: string;
  top: string;
}

/**
 * Blank passes, since having no colour is a valid choice. Anything else must be readable by
 * `parseColor`.
 */
const isColor = (text: string) => isStringTrimmedEmpty(text) || parseColor(text) !== undefined;

/** A gradient has both its colours or none: of a pair the empty one is wrong. */
const isPairedWith = (other: 'bottom' | 'top') => (text: string, values: ColorValues) =>
  isColor(text) && (!isStringTrimmedEmpty(text) || isStringTrimmedEmpty(values[other]));

/**
 * A blank becomes null, which clears the colour, and not an empty text. Other text is passed on as
 * typed, without trimming.
 */
const getColor = (text: string) => (isStringTrimmedEmpty(text) ? null : text);

const getColors = ({ accent, bottom, top }: ColorValues) => ({
  themeAccentColor: getColor(accent),
  themeBackgroundColorBottom: getColor(bottom),
  themeBackgroundColorTop: getColor(top),
});

export default function ModalProductSettingsAppearanceEdit({ network }: { network: Network }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // The two gradient rules look at each other's value. With top '#ffffff' and bottom blank, top
  // passes because it is a filled colour, while bottom fails because its partner is filled. With
  // both blank, both pass.
  const form = useForm<ColorValues>({
    initial: {
      accent: network.themeAccentColor ?? '',
      bottom: network.themeBackgroundColorBottom ?? '',
      top: network.themeBackgroundColorTop ?? '',
    },
    isFocusKept: true,
    rules: { accent: isColor, top: isPairedWith('bottom'), bottom: isPairedWith('top') },
  });
  const save = () =>
    form.submitAs(getColors, async (_, edit) => {
      // Closing waits for the update, so a rejected dispatch leaves the modal open with its texts.
      await dispatch(fetchNetworkUpdate({ edit, networkId: network.id }));
      await close();
    });
  const accentHelp = intl.formatMessage({
    defaultMessage: 'This color is used for key interface elements, such as icons and buttons.',
  });
  const gradientHelp = intl.formatMessage({
    id: 'suite-modal-product-settings-edit-network-theme-background-color-desc',
    defaultMessage: 'These colors are used for a top-to-bottom gradient on the main page of your application.',
  });
  const isIOS = Platform.OS === 'ios';
  const { accent, bottom, top } = form.values;
  // Builds the props that all three fields share. The spread of `form.input(key)` comes first, so
  // that the `onBlur` below replaces the form's own and decides when to pass the event on.
  const getField = (key: keyof ColorValues) => ({
    ...form.input(key),
    autoCapitalize: 'characters' as const,
    autoCorrect: false,
    // On Android Save says which one is missing.
    onBlur: () => (Platform.OS !== 'android' || isFilled(form.values[key])) && form.input(key).onBlur(),
    placeholder: intl.formatMessage({ defaultMessage: 'Type HEX' }),
    // Reads the live text, so the swatch fills in as soon as the text becomes a colour and is
    // empty before that.
    renderIconLeft: ({ size }: { size: number }) => <ColorSwatch color={parseColor(form.values[key])} size={size} />,
    textErrorAndroid: intl.formatMessage({ defaultMessage: 'Type a valid color in HEX format.' }),
  });
  // Help texts go into the section's footer on iOS and under the field elsewhere. The gradient's
  // reset empties both texts in one change, because clearing one alone would break the pair. A
  // reset changes the form and nothing else; the network keeps its colours until Save.
  return (
    <>
      <NavBarForModals
        rightButtons={[saveButton('NAVBAR_BUTTON_PRODUCT_SETTINGS_APPEARANCE_EDIT_SAVE', save, form.canSubmit)]}
      />
      <ModalBodyKeyboardAwareScrollView>
        <AppearancePreview {...getColors(form.values)} />
        <SectionGroup footer={isIOS && accentHelp}>
          <ListItemInputText
            {...getField('accent')}
            label={intl.formatMessage({ defaultMessage: 'Accent Color' })}
            textHelperAndroid={!isIOS && accentHelp}
          />
        </SectionGroup>
        {accent !== '' && <ResetButton isDisabled={form.isBusy} onTap={() => form.change({ accent: '' })} />}
        <SectionGroup footer={isIOS && gradientHelp}>
          <ListItemInputText
            {...getField('top')}
            isBorderBottom
            label={intl.formatMessage({ defaultMessage: 'Background Top Color' })}
          />
          <ListItemInputText
            {...getField('bottom')}
            label={intl.formatMessage({ defaultMessage: 'Background Bottom Color' })}
            textHelperAndroid={!isIOS && gradientHelp}
          />
        </SectionGroup>
        {(top !== '' || bottom !== '') && (
          <ResetButton isDisabled={form.isBusy} onTap={() => form.change({ bottom: '', top: '' })} />
        )}
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}

/**
 * Takes its props whole and spreads them, so the label and style set here can't be overridden by a
 * caller.
 */
function ResetButton(props: { isDisabled: boolean; onTap: () => void }) {
  const intl = useIntl();
  return (
    <SectionButton
      {...props}
      label={intl.formatMessage({ defaultMessage: 'Reset to Default' })}
      typeAndroid="outlined"
    />
  );
}
