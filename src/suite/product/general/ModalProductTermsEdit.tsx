/*
 * Opens the shared legal text form on the terms field; the wording and the button id are all that
 * is set here.
 */
import { useIntl } from 'react-intl';
import type { Network } from '@/suite/organizations/types';
import { LegalTextForm } from './LegalTextForm';

export default function ModalProductTermsEdit({ network }: { network: Network }) {
  const intl = useIntl();
  return (
    <LegalTextForm
      field="terms"
      network={network}
      placeholder={intl.formatMessage({ defaultMessage: 'Terms of Use' })}
      saveButtonId="NAVBAR_BUTTON_TERMS_EDIT_SAVE"
    />
  );
}
