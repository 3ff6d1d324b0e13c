/*
 * Opens the shared legal text form on the privacy field; reading the stored text and saving it are
 * left to the form.
 */
import { useIntl } from 'react-intl';
import type { Network } from '@/suite/organizations/types';
import { LegalTextForm } from './LegalTextForm';

export default function ModalProductPrivacyEdit({ network }: { network: Network }) {
  const intl = useIntl();
  return (
    <LegalTextForm
      field="privacy"
      network={network}
      placeholder={intl.formatMessage({ defaultMessage: 'Privacy Policy' })}
      saveButtonId="NAVBAR_BUTTON_PRIVACY_EDIT_SAVE"
    />
  );
}
