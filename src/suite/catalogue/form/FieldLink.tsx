/*
 * Binds the applicationLink field of an offer's form to a link input, using one label for the
 * caption, the placeholder and the error. The field is marked as required here, while
 * getOfferRules demands a link only when the ordering is by link.
 */
import { useIntl } from 'react-intl';
import { ListItemInputLink } from '@/components/list-items/ListItemInputText';
import type { OfferFormState } from './SectionOffer';

/** The page outside the app where members get what is offered. */
export function FieldLink({ form }: { form: OfferFormState }) {
  const intl = useIntl();
  const label = intl.formatMessage({ defaultMessage: 'Link' });
  return (
    <ListItemInputLink
      {...form.input('applicationLink')}
      isBorderBottom
      isRequired
      label={label}
      placeholder={label}
      textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label })}
    />
  );
}
