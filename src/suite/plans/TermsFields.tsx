/*
 * Offers the fields for a plan's terms to forms that hold `TermsValues`; the fields keep no state
 * of their own and work through the form's `input` and `select`. For the doors, `useKisiGroups`
 * requests the list, `KisiGroupField` offers it, and `withKisiGroup` checks the chosen group
 * against it for saving. The request is made outside the field so that the same answer can serve
 * both. Credits, discounts and doors bring their own sections, while the price is a bare row.
 */
import { useIntl } from 'react-intl';
import type { useForm } from '@/components/helpers/useForm';
import { ListItemDiscount } from '@/components/list-items/ListItemDiscount';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { ListItemRetry } from '@/components/list-items/ListItemRetry';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputText } from '@/components/sections/SectionGroupInputText';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getPicked } from '@/suite/integrations/picks';
import { hasOrganizationAccessKisi } from '@/suite/organizations/rules';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getCurrencySymbolByCurrencyCode, hasCurrencyThousandths } from '@/suite/payments/currencies';
import { discounts } from './discounts';
import { fetchKisiGroupsGet } from './requests';
import type { TermsValues } from './terms';
import type { Plan } from './types';

// What a template and a plan that somebody has are asked for alike.

interface Props {
  /**
   * Narrowed to the two functions that the fields call, which lets a form with more values be
   * passed, such as the plan's with its title and period.
   */
  form: Pick<ReturnType<typeof useForm<TermsValues>>, 'input' | 'select'>;
  organization: Organization;
}

export function CreditsField({
  form,
  organization,
  textError,
  textHelper,
}: Props & { textError?: string; textHelper?: string }) {
  const intl = useIntl();
  const pointEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // Has to stay below the hooks: React needs the same ones on each render, also after an
  // organization's credits have been switched on or off.
  if (!organization.creditsEnabled) return null;
  return (
    <SectionGroupInputText
      {...form.input('credits')}
      iconLeftNameAndroid="grade"
      label={intl.formatMessage({ defaultMessage: 'Expiring Credits, {pointEmoji}' }, { pointEmoji })}
      textErrorAndroid={textError ?? intl.formatMessage({ defaultMessage: 'Type a valid amount of credits.' })}
      textHelper={
        textHelper ??
        intl.formatMessage({
          defaultMessage:
            'Expiring credits automatically accrue at the beginning of plan period and expire at the end.',
        })
      }
      type="number"
    />
  );
}

export function DiscountFields({ footer, form }: Pick<Props, 'form'> & { footer?: string }) {
  const intl = useIntl();
  return (
    <SectionGroup footer={footer} header={intl.formatMessage({ defaultMessage: 'Discounts' })}>
      {discounts.map(({ iconNameIOS, key, label }, index) => {
        // The field's name is put together from the key, so a key in `discounts` has to match a
        // `discount…` value of the form. `selected` is taken out of the rest because the list item
        // knows it as `value`.
        const { selected, ...field } = form.select(`discount${key}`);
        return (
          <ListItemDiscount
            {...field}
            iconNameIOS={iconNameIOS}
            isBorderBottom={index < discounts.length - 1}
            key={key}
            label={intl.formatMessage(label)}
            value={selected}
          />
        );
      })}
    </SectionGroup>
  );
}

/**
 * Comes without a section, so the caller has to put it into one, and can set a border when more
 * rows follow.
 */
export function PriceField({ form, isBorderBottom, organization }: Props & { isBorderBottom?: boolean }) {
  const intl = useIntl();
  const currencySymbol = getCurrencySymbolByCurrencyCode({ currencyCode: organization.currencyCode, intl });
  return (
    <ListItemInputText
      {...form.input('price')}
      hasThousandths={hasCurrencyThousandths(organization.currencyCode)}
      iconLeftNameAndroid="payment"
      isBorderBottom={isBorderBottom}
      label={intl.formatMessage({ defaultMessage: 'Price, {currencySymbol}' }, { currencySymbol })}
      textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a valid price.' })}
      type="number"
    />
  );
}

/** The doors that a plan can open, where the location has an account for them. */
export function useKisiGroups(organization: Organization) {
  const hasAccess = hasOrganizationAccessKisi(organization);
  // The hook is called in any case, as hooks mustn't depend on a condition; without Kisi access it
  // gets `undefined` in place of parameters. The callers then leave the doors out when there is no
  // answer, no loading and no error.
  return useRequest(fetchKisiGroupsGet, hasAccess ? { organizationId: organization.id } : undefined);
}

type KisiGroups = ReturnType<typeof useKisiGroups>;

interface KisiGroupProps extends Pick<Props, 'form'> {
  groups: KisiGroups;
  /** A template's: it stays until another one is chosen, also while Kisi doesn't list it. */
  own?: number | null;
}

/** Somebody's plan as it is saved: it opens no doors that Kisi doesn't have any more, unless they are `own`. */
export const withKisiGroup = <Terms extends Pick<Plan, 'kisiGroupRef'>>(
  terms: Terms,
  { groups, own }: Pick<KisiGroupProps, 'groups' | 'own'>,
): Terms =>
  terms.kisiGroupRef && terms.kisiGroupRef !== own
    ? { ...terms, kisiGroupRef: getPicked(terms.kisiGroupRef, groups) }
    : terms;

export function KisiGroupField({ form, groups, own }: KisiGroupProps) {
  const intl = useIntl();
  const { isLoading } = groups;
  const header = intl.formatMessage({ defaultMessage: 'Access' });
  // A failure matters here only if there is no list at all. With an earlier answer the field goes
  // on working, and the error isn't shown.
  if (groups.error && !groups.answer) {
    return (
      <SectionGroup header={header}>
        <ListItemRetry request={groups} />
      </SectionGroup>
    );
  }
  // Comes after the check for errors, so what remains is a list that nobody has asked for.
  if (!groups.answer && !isLoading) return null;
  const { selected, ...field } = form.select('kisiGroupRef');
  // Keeps a template's group selectable when the list lacks it: with 1 and 2 listed and an own
  // group of 99, the choices are 1, 2 and 99 under the name "-". Without this, saving another
  // change could lose the group. A form that passes no `own` gets no such entry.
  const unlisted = own && !getPicked(own, groups) ? [{ id: own, name: '-' }] : [];
  const choices = [...(groups.answer ?? []), ...unlisted];
  // The value `null` is how a group is taken off again. The key can't clash with the others, which
  // are ids turned into strings.
  const notSelected = { key: 'none', label: intl.formatMessage({ defaultMessage: 'Not Selected' }), value: null };
  // The selection is looked up among the choices and not in the bare answer, or an unlisted own
  // group wouldn't be found. Until there is an answer the lookup gets none either, so that a list
  // still on its way isn't taken for one that lacks the group.
  return (
    <SectionGroupSelect<number | null>
      {...field}
      header={header}
      iconLeftNameAndroid="lock"
      isLoading={isLoading}
      items={[notSelected, ...choices.map(({ id, name }) => ({ key: String(id), label: name, value: id }))]}
      label={intl.formatMessage({ defaultMessage: 'Kisi Group' })}
      selected={getPicked(selected, { answer: groups.answer && choices })}
    />
  );
}
