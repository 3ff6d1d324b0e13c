import { useIntl } from 'react-intl';
import { TextNoteSecondary } from '@/components/texts/TextNoteSecondary';
import type { Company } from '@/suite/community/companies/types';
import type { Membership, Organization } from '@/suite/organizations/types';
import { formatExchangeRate } from '@/suite/payments/currencies';
import { getDateTimeConfig } from '@/utils/time-formats';
import type { Bill } from './types';

interface Props {
  bill: Bill;
  /** When the bill will be ready, and what happens then. */
  children?: string;
  organization: Organization;
  /** Whose bill it is: their plan and their currency count. */
  owner: Company | Membership | undefined;
}

/** What is to be known of a bill before it is ready for payment. */
export function BillNotes({ bill, children, organization, owner }: Props) {
  const intl = useIntl();
  const { altCurrency, billAutoFinalize, planDateStart } = owner ?? {};
  const notes = [
    altCurrency &&
      intl.formatMessage(
        {
          defaultMessage:
            'This bill will be made ready for payment in {currencyCode} currency, current exchange rate at {exchangeRate} {currencyCode}/{baseCurrencyCode}',
        },
        {
          baseCurrencyCode: organization.currencyCode,
          currencyCode: altCurrency.currencyCode,
          exchangeRate: formatExchangeRate(intl, altCurrency.exchangeRate),
        },
      ),
    bill.isPrepaid &&
      planDateStart &&
      billAutoFinalize &&
      intl.formatMessage(
        { defaultMessage: 'This bill will become ready for payment on {planDateStart} when the plan starts.' },
        { planDateStart: intl.formatDate(planDateStart, getDateTimeConfig(organization.timezoneId)) },
      ),
    children,
  ];
  return notes.map((note) => note && <TextNoteSecondary key={note} styleTextAlign="center" text={note} />);
}
