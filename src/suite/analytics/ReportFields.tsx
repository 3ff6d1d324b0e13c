/*
 * Draws the filter fields for the two report types that have them: a room with dates, and dates
 * with a company and a kind of amount. Nothing is kept here: values come in through filters, and a
 * field reports just its own change through onChange, which the owner merges. Both groups share
 * the date fields and a pick list that can also be emptied.
 */
import { useIntl } from 'react-intl';
import { ListItemDatePicker } from '@/components/list-items/ListItemDatePicker';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { RecordRequest } from '@/store/useRequest';
import type { ReportFilters } from './report';

/**
 * A change holds only the field that was touched, so the receiver has to merge it with the filters
 * it already has.
 */
interface FieldsProps {
  filters: ReportFilters;
  onChange: (changes: Partial<ReportFilters>) => void;
}

interface PickListProps {
  items: readonly { id: string; title: string }[];
  label: string;
  /**
   * Gets undefined when the person takes the choice back.
   */
  onChange: (id: string | undefined) => void;
  request: RecordRequest;
  selected: string | undefined;
}

/**
 * Takes items out and passes the remaining props through untouched, so the list's request and
 * selection reach ListItemSelect as given.
 */
function PickList({ items, ...rest }: PickListProps) {
  const intl = useIntl();
  const choices = items.map(({ id, title }) => ({ key: id, label: title, value: id }));
  // Its value is undefined, the same as a filter that isn't set, so this row is the selected value
  // until something is picked. The key is a word because undefined can't tell rows apart.
  const none = { key: 'none', label: intl.formatMessage({ defaultMessage: 'Not selected' }), value: undefined };
  return <ListItemSelect {...rest} isBorderBottom items={[none, ...choices]} />;
}

/**
 * The border under the end date is left to the caller, since it depends on whether another row
 * follows.
 */
function DateFields({ filters: { end, start }, isBorderBottom, onChange }: FieldsProps & { isBorderBottom?: boolean }) {
  const intl = useIntl();
  return (
    <>
      <ListItemDatePicker
        date={start}
        isBorderBottom
        label={intl.formatMessage({ defaultMessage: 'Start Date' })}
        onChange={(day) => onChange({ start: day })}
      />
      <ListItemDatePicker
        date={end}
        isBorderBottom={isBorderBottom}
        label={intl.formatMessage({ defaultMessage: 'End Date' })}
        onChange={(day) => onChange({ end: day })}
      />
    </>
  );
}

type ListProps = FieldsProps & Pick<PickListProps, 'items' | 'request'>;

/**
 * The dates come last here, so no border is asked for below them. Taking the choice back sends {
 * roomRef: undefined }: the key is there, without a value.
 */
export function RoomBookingFields({ items, request, ...props }: ListProps) {
  const intl = useIntl();
  return (
    <SectionGroup>
      <PickList
        items={items}
        label={intl.formatMessage({ defaultMessage: 'Room' })}
        onChange={(roomRef) => props.onChange({ roomRef })}
        request={request}
        selected={props.filters.roomRef}
      />
      <DateFields {...props} />
    </SectionGroup>
  );
}

export function TransactionFields({ items, request, ...props }: ListProps) {
  const intl = useIntl();
  // The const assertions keep the values as the literals "credits" and "money"; as plain strings
  // they wouldn't fit a filter typed by those words. "All" is undefined, which means no filter on
  // the amount.
  const amountTypes = [
    { key: 'all', label: intl.formatMessage({ defaultMessage: 'All' }), value: undefined },
    { key: 'credits', label: intl.formatMessage({ defaultMessage: 'Credits' }), value: 'credits' as const },
    { key: 'money', label: intl.formatMessage({ defaultMessage: 'Money' }), value: 'money' as const },
  ];
  // Here rows follow the dates, so the end date gets its border.
  return (
    <SectionGroup>
      <DateFields {...props} isBorderBottom />
      <PickList
        items={items}
        label={intl.formatMessage({ defaultMessage: 'Company' })}
        onChange={(companyRef) => props.onChange({ companyRef })}
        request={request}
        selected={props.filters.companyRef}
      />
      <ListItemSelect
        items={amountTypes}
        label={intl.formatMessage({ defaultMessage: 'Transaction Type' })}
        onChange={(amountType) => props.onChange({ amountType })}
        selected={props.filters.amountType}
      />
    </SectionGroup>
  );
}
