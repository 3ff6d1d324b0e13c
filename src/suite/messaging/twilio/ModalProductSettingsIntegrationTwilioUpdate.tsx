/*
 * Edits a connected Twilio account: its main switch, the sender's number and which messages are
 * sent. The form starts from the account, the list of numbers is requested for the network, and
 * saving passes the edit to useAccountChange, which was given onDone. The number and message
 * settings are visible only while the main switch is on.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemSwitch } from '@/components/list-items/ListItemSwitch';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import { useRequest } from '@/store/useRequest';
import { ListItemPick } from '@/suite/integrations/ListItemPick';
import { getPicked } from '@/suite/integrations/picks';
import { useAccountChange } from '@/suite/integrations/useAccountChange';
import { fetchTwilioPhoneNumbersGet } from './requests';
import type { TwilioAccount } from './types';

interface Props {
  account: TwilioAccount;
  networkId: string;
  onDone: (account: TwilioAccount) => void;
}

export default function ModalProductSettingsIntegrationTwilioUpdate({ account, networkId, onDone }: Props) {
  const intl = useIntl();
  const { update } = useAccountChange('twilio', { networkId }, onDone);
  // Unset switches start as off and a missing number as null, so the form holds a definite value
  // for each field.
  const form = useForm({
    initial: {
      invitationSmsEnabled: account.invitationSmsEnabled === true,
      isEnabled: account.isEnabled === true,
      loginSmsEnabled: account.loginSmsEnabled === true,
      phoneNumber: account.phoneNumber ?? null,
    },
    record: account,
  });
  // Taken from the form and not from the account, so the rest of the settings appear as soon as
  // the switch is turned, before saving.
  const { isEnabled } = form.values;
  // The hook has to run on every render, so the condition is in its argument: the network when the
  // numbers are needed, undefined when they aren't.
  const numbers = useRequest(fetchTwilioPhoneNumbersGet, isEnabled ? { networkId } : undefined);
  // The form uses null for no number but the account fields use undefined, so the value is
  // converted on the way out.
  const save = () =>
    form.submitAs(
      (values) => ({ ...values, phoneNumber: values.phoneNumber ?? undefined }),
      (fields, edit) => {
        // The number is resolved against the loaded list, and the result replaces the form's own
        // value in the edit. A null from getPicked becomes undefined.
        const after = { ...fields, phoneNumber: getPicked(fields.phoneNumber, numbers) ?? undefined };
        // The second argument picks the changed account out of what update hands over and puts it
        // under the account key.
        return update({ ...edit, after }, (_fields, changed) => ({ account: changed }));
      },
    );
  // Saving waits for the numbers, because the save step above looks the chosen number up in that
  // list.
  const canSave = form.canSubmit && !numbers.isLoading;
  return (
    <>
      <NavBarForModals
        rightButtons={[saveButton('NAVBAR_BUTTON_PRODUCT_SETTINGS_INTEGRATION_TWILIO_UPDATE_SAVE', save, canSave)]}
      />
      <ModalBodyScrollView>
        <SectionGroupSwitch {...form.toggle('isEnabled')} label="Twilio" />
        {isEnabled && (
          <>
            <SectionGroup footer={intl.formatMessage({ defaultMessage: 'Required to identify the sender.' })}>
              <ListItemPick
                {...form.select('phoneNumber')}
                label="Phone Number"
                list={numbers}
                name={form.values.phoneNumber}
              />
            </SectionGroup>
            <SectionGroup header={intl.formatMessage({ defaultMessage: 'Send SMS' })}>
              <ListItemSwitch
                {...form.toggle('loginSmsEnabled')}
                isBorderBottom
                isSmallIOS
                label={intl.formatMessage({ defaultMessage: 'Login to Wi-Fi' })}
              />
              <ListItemSwitch
                {...form.toggle('invitationSmsEnabled')}
                isSmallIOS
                label={intl.formatMessage({ defaultMessage: 'Invitation' })}
              />
            </SectionGroup>
          </>
        )}
      </ModalBodyScrollView>
    </>
  );
}
