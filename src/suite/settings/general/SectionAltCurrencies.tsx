/*
 * Lists the alternative currencies of a location with their exchange rates, and lets one add, edit
 * or delete them. Adding and editing open modals, while deleting asks first and then dispatches a
 * request from here. The rows are drawn from the organization passed in, so a change shows once
 * the parent hands down a new one. ListItemAltCurrency knows nothing of requests: it gets its
 * callbacks and its loading state from the section.
 */
import { useIntl } from 'react-intl';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { useRowMenu } from '@/components/list-items/useRowMenu';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { fetchAltCurrencyDelete } from '@/suite/payments/alt-currencies/requests';
import { formatExchangeRate, getCurrencyName } from '@/suite/payments/currencies';
import type { AltCurrency } from '@/suite/payments/types';
import { compareTexts } from '@/utils/search';

/** In which further currencies a location's bills show their amounts. */
export function SectionAltCurrencies({ organization }: { organization: Organization }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  const { openModal } = useScreen();
  // Runs are told apart by the currency's id, the same id that isRunningFor is asked about below.
  // With another key the wrong row, or none, would show as loading.
  const remove = useAction((altCurrency: AltCurrency) => dispatch(fetchAltCurrencyDelete({ altCurrency })), {
    key: ({ id }) => id,
  });
  // The name is put into both title and text, so that it is clear which of several rows is meant.
  const askToRemove = (currency: AltCurrency) => {
    const altCurrency = getCurrencyName(currency.currencyCode, intl);
    const question = {
      text: intl.formatMessage(
        {
          defaultMessage: 'Are you sure you want to delete {altCurrency}? All setups with this currency will be lost.',
        },
        { altCurrency },
      ),
      title: intl.formatMessage({ defaultMessage: 'Delete {altCurrency}' }, { altCurrency }),
    };
    // The request is handed over as a callback, so asking alone deletes nothing.
    confirm(question, () => remove.run(currency));
  };
  // sort works in place, so it gets a copy: the array belongs to the organization. Without any
  // currencies the list is empty and just the button to add one remains. The order goes by
  // currency code, which can differ from the order of the names shown.
  const sorted = [...(organization.altCurrencies ?? [])].sort((first, second) =>
    compareTexts(first.currencyCode, second.currencyCode),
  );
  return (
    <SectionGroup
      footer={intl.formatMessage({ defaultMessage: 'Bill items and totals appear in more than one currency.' })}
      header={intl.formatMessage({ defaultMessage: 'Alternative Currencies' })}
    >
      {sorted.map((altCurrency) => (
        <ListItemAltCurrency
          altCurrency={altCurrency}
          isLoading={remove.isRunningFor(altCurrency.id)}
          key={altCurrency.id}
          onDelete={() => askToRemove(altCurrency)}
          onEdit={() => openModal('ModalOrganizationAlternativeCurrencyEdit', { altCurrency, organization })}
        />
      ))}
      <ButtonsRowColumn isPaddingLeftAndroid={sorted.length > 0}>
        <ButtonFullListItem
          iconLeftNameAndroid="add"
          label={intl.formatMessage({ defaultMessage: 'Add Currency' })}
          onTap={() => openModal('ModalOrganizationAlternativeCurrencyAdd', { organization })}
          typeAndroid="outlined"
        />
      </ButtonsRowColumn>
    </SectionGroup>
  );
}

interface RowProps {
  altCurrency: AltCurrency;
  isLoading: boolean;
  onDelete: () => void;
  onEdit: () => void;
}

/**
 * The border below is there on the last row too, because the button to add a currency follows it.
 */
function ListItemAltCurrency({ altCurrency, isLoading, onDelete, onEdit }: RowProps) {
  const intl = useIntl();
  // The menu is tied to the currency's id, and its props are spread onto the row below.
  const menu = useRowMenu(altCurrency.id, [
    { label: intl.formatMessage({ defaultMessage: 'Edit' }), onTap: onEdit },
    { isDestructive: true, label: intl.formatMessage({ defaultMessage: 'Delete' }), onTap: onDelete },
  ]);
  return (
    <ListItemLabelValue
      {...menu}
      iconLeftNameAndroid="account-balance"
      isBorderBottom
      isLoading={isLoading}
      label={getCurrencyName(altCurrency.currencyCode, intl)}
      value={formatExchangeRate(intl, altCurrency.exchangeRate)}
    />
  );
}
