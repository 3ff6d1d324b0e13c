/*
 * Lets administrators choose an offer's category and whether it is featured. The categories load
 * separately from the form, so the select also gets their request, and a selection that the loaded
 * list lacks gets an extra item.
 */
import { type TypedMessageDescriptor, useIntl } from 'react-intl';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { ListItemSwitch } from '@/components/list-items/ListItemSwitch';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { RecordRequest } from '@/store/useRequest';
import type { Category } from '../types';
import type { OfferFormState } from './SectionOffer';

interface Props {
  categories: readonly Category[];
  form: OfferFormState;
  /** What loads the categories. */
  request: RecordRequest;
  texts: Record<'category' | 'featured' | 'featuredHint', TypedMessageDescriptor>;
}

/** Where the main page has the offer. */
export function SectionCategory({ categories, form, request, texts }: Props) {
  const intl = useIntl();
  const category = form.select('categoryRef');
  const items = categories.map(({ id, title }) => ({ key: id, label: title, value: id }));
  const isKnown = !request.isLoading && !request.error;
  // With 'drinks' selected and only 'food' and 'toys' loaded, this is true; a new offer with ''
  // gives the same result. While loading or after an error a missing id proves nothing. The length
  // check is needed because every() is true for an empty list.
  const isGone = isKnown && categories.length > 0 && categories.every(({ id }) => id !== category.selected);
  // It carries the current selection as its value, so the select has an item that matches it.
  const none = { key: 'none', label: intl.formatMessage({ defaultMessage: 'Not Selected' }), value: category.selected };
  return (
    <SectionGroup footer={intl.formatMessage(texts.featuredHint)}>
      <ListItemSelect
        {...category}
        isBorderBottom
        items={isGone ? [none, ...items] : items}
        label={intl.formatMessage(texts.category)}
        request={request}
      />
      <ListItemSwitch {...form.toggle('isFeatured')} label={intl.formatMessage(texts.featured)} />
    </SectionGroup>
  );
}
