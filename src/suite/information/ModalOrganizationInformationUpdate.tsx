/*
 * Edits an organization's name, address, description, contact data, Wi-Fi and policies in one
 * modal form. `getInformation` turns the organization into plain strings for the inputs, and
 * `getFields` shapes them for the request on saving. The sections share a single `form` object,
 * passed down as a prop, and bind their inputs to it by field name through `form.input`. Saving
 * sends the edit first and closes the modal afterwards.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { InputAccessoryViewMarkdown } from '@/components/inputs/InputAccessoryViewMarkdown';
import { TextareaWithKeyboardAccessory } from '@/components/inputs/TextareaWithKeyboardAccessory';
import { ListItemInputLink, ListItemInputText } from '@/components/list-items/ListItemInputText';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { NameField } from '@/suite/organizations/NameField';
import { fetchOrganizationUpdate } from '@/suite/organizations/requests';
import type { Organization } from '@/suite/organizations/types';
import { isEmailEmptyOrValid, isFilled } from '@/utils/checks';

/**
 * The textarea and the Markdown bar at the end of the modal must carry the same ID, as this is
 * what ties the bar to that input.
 */
const DESCRIPTION_ID = 'organizationDescriptionID';

/**
 * Inputs work on strings, so a missing value falls back to an empty one; only `title` is taken as
 * it is. The fallback also hides whether a value was unknown, so the caller has to pass an
 * organization that is fully loaded: an undefined `wifiPassword` would look like a network without
 * a password.
 */
const getInformation = (organization: Organization) => ({
  address: organization.address ?? '',
  description: organization.description ?? '',
  email: organization.email ?? '',
  link: organization.link ?? '',
  policyDetails: organization.policyDetails ?? '',
  title: organization.title,
  wifiPassword: organization.wifiPassword ?? '',
  wifiSSID: organization.wifiSSID ?? '',
});
/**
 * Derived from `getInformation`, so a field added there becomes part of the form and, through the
 * rest spread in `getFields`, part of what is sent. Only `email` and `link` are turned into null
 * when they aren't filled; a cleared address stays a string.
 */
type Information = ReturnType<typeof getInformation>;

/** As the service keeps it. */
const getFields = ({ email, link, ...rest }: Information) => ({
  ...rest,
  email: isFilled(email) ? email : null,
  link: isFilled(link) ? link : null,
});

interface SectionProps {
  form: ReturnType<typeof useForm<Information>>;
}

/**
 * Takes the whole organization and not its ID, so whoever opens the modal decides how fresh the
 * starting values are.
 */
export default function ModalOrganizationInformationUpdate({ organization }: { organization: Organization }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // Only two fields have a rule: the email may be left empty but must be valid once typed, and the
  // title is required. `form.canSubmit` then decides whether the save button can be used.
  const form = useForm({
    initial: getInformation(organization),
    rules: { email: isEmailEmptyOrValid, title: isFilled },
  });
  const save = () =>
    form.submitAs(getFields, async (_, edit) => {
      // `edit` is the second argument of the callback, and the first goes unused. Closing waits
      // for this dispatch, so if it rejects, `close` is skipped and the typed text stays on the
      // screen.
      await dispatch(fetchOrganizationUpdate({ edit, organizationId: organization.id }));
      await close();
    });
  const description = intl.formatMessage({ defaultMessage: 'Description' });
  const refundPolicy = intl.formatMessage({ defaultMessage: 'Refund Policy' });
  return (
    <>
      <NavBarForModals
        rightButtons={[saveButton('NAVBAR_BUTTON_INFORMATION_MAIN_UPDATE_SAVE', save, form.canSubmit)]}
      />
      <ModalBodyKeyboardAwareScrollView>
        <NameAndAddress form={form} />
        <SectionGroup>
          <TextareaWithKeyboardAccessory
            {...form.input('description')}
            inputAccessoryViewID={DESCRIPTION_ID}
            isPaddingLeftAndroid
            label={description}
            placeholder={description}
          />
        </SectionGroup>
        <Contact form={form} />
        <Wifi form={form} />
        <SectionGroupInputTextarea
          {...form.input('policyDetails')}
          header={intl.formatMessage({
            id: 'suite-modal-organization-information-update-policies-section-title',
            defaultMessage: 'Policies',
          })}
          isPaddingLeftAndroid
          label={refundPolicy}
          placeholder={refundPolicy}
          textHelper={intl.formatMessage({
            defaultMessage: 'Include information or links to privacy, refund, terms of use, or other policies.',
          })}
        />
      </ModalBodyKeyboardAwareScrollView>
      <InputAccessoryViewMarkdown nativeID={DESCRIPTION_ID} />
    </>
  );
}

/**
 * Props written after the `form.input` spread win over props of the same name inside it, so the
 * order matters when either side gains one.
 */
function NameAndAddress({ form }: SectionProps) {
  const intl = useIntl();
  const address = intl.formatMessage({
    id: 'suite-modal-organization-information-update-address',
    defaultMessage: 'Address',
  });
  return (
    <SectionGroup>
      <NameField {...form.input('title')} />
      <ListItemInputText
        {...form.input('address')}
        autoCapitalize="sentences"
        iconLeftNameAndroid="location-on"
        label={address}
        placeholder={address}
        textContentType="fullStreetAddress"
      />
    </SectionGroup>
  );
}

function Contact({ form }: SectionProps) {
  const intl = useIntl();
  // Also fills the placeholder of the error text, so in English that reads "Type a valid Email."
  const email = intl.formatMessage({ defaultMessage: 'Email' });
  const website = intl.formatMessage({ defaultMessage: 'Website' });
  return (
    <SectionGroup>
      <ListItemInputText
        {...form.input('email')}
        iconLeftNameAndroid="email"
        isBorderBottom
        label={email}
        placeholder={email}
        textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a valid {label}.' }, { label: email })}
        type="email"
      />
      <ListItemInputLink {...form.input('link')} iconLeftNameAndroid="link" label={website} placeholder={website} />
    </SectionGroup>
  );
}

function Wifi({ form }: SectionProps) {
  const intl = useIntl();
  const networkName = intl.formatMessage({
    id: 'suite-modal-organization-information-update-wifi-ssid',
    defaultMessage: 'Network Name',
  });
  const password = intl.formatMessage({ defaultMessage: 'Password' });
  const hint = intl.formatMessage({
    id: 'suite-modal-organization-information-update-wifi-description',
    defaultMessage: 'Members will be able to see and join the Wi-Fi network.',
  });
  // The hint appears once on either platform: below the password input on Android, as the footer
  // of the section elsewhere. The place that isn't used receives false.
  const isAndroid = Platform.OS === 'android';
  return (
    <SectionGroup footer={!isAndroid && hint} header="Wi-Fi">
      <ListItemInputText
        {...form.input('wifiSSID')}
        autoCapitalize="none"
        autoCorrect={false}
        iconLeftNameAndroid="signal-wifi-4-bar"
        isBorderBottom
        label={networkName}
        placeholder={networkName}
      />
      <ListItemInputText
        {...form.input('wifiPassword')}
        autoCapitalize="none"
        autoCorrect={false}
        iconLeftNameAndroid="vpn-key"
        label={password}
        placeholder={password}
        textHelperAndroid={isAndroid && hint}
      />
    </SectionGroup>
  );
}
