/*
 * Edits the amount and price of a credit package, for both the create and the edit modal. The
 * inputs hold texts, which are checked while typed and turned into numbers on saving. The form
 * sends nothing itself: it hands the numbers and the edit to onSubmit, and the modal around it
 * picks the request.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputText } from '@/components/sections/SectionGroupInputText';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getCurrencySymbolByCurrencyCode, hasCurrencyThousandths } from '@/suite/payments/currencies';
import type { Edit } from '@/utils/changes';
import { isNumberZeroOrMore, parseNumberFromString } from '@/utils/checks';
import type { CreditOption } from '../types';

/**
 * The part of a package that the form can change. Its other fields, such as the discounted price,
 * never pass through here.
 */
type Offer = Pick<CreditOption, 'amount' | 'price'>;

interface Props {
  /** Without it a new one is made. */
  creditOption?: CreditOption;
  /** Gets all of it, and the edit of it. */
  onSubmit: (values: Offer, edit: Edit<Offer>) => Promise<void>;
  /**
   * Supplies the currency and the credits emoji for the labels; its id isn't part of what is
   * submitted.
   */
  organization: Organization;
}

/** How many credits a package holds, and what it costs. */
export function CreditOptionForm({ creditOption, onSubmit, organization }: Props) {
  const intl = useIntl();
  const pointEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // A new package starts with 100 credits at a price of 100. Only a missing value takes that
  // default, so a stored price of 0 opens as "0" and not as "100". The rules accept zero for both
  // fields, unlike the form for giving and charging credits.
  const form = useForm({
    initial: { amount: String(creditOption?.amount ?? 100), price: String(creditOption?.price ?? 100) },
    rules: { price: isNumberZeroOrMore, amount: isNumberZeroOrMore },
  });
  // The first function turns the texts into an offer, for example "12.5" and "20" into 12.5 and
  // 20. The second gets that offer together with the edit; creating uses the first of these,
  // editing the second.
  const save = () =>
    form.submitAs(
      ({ amount, price }) => ({
        amount: parseNumberFromString(amount) ?? 0,
        price: parseNumberFromString(price) ?? 0,
      }),
      onSubmit,
    );
  // The presence of a package decides between editing and creating, here as well as for the
  // starting values and the focus.
  const button = creditOption ? 'NAVBAR_BUTTON_CREDIT_OPTION_EDIT_SAVE' : 'NAVBAR_BUTTON_CREDIT_OPTION_CREATE_SAVE';
  const currencySymbol = getCurrencySymbolByCurrencyCode({ currencyCode: organization.currencyCode, intl });
  const priceLabel = intl.formatMessage({ defaultMessage: 'Price, {currencySymbol}' }, { currencySymbol });
  return (
    <>
      <NavBarForModals rightButtons={[saveButton(button, save, form.canSubmit)]} />
      <ModalBodyScrollView>
        <SectionGroup>
          <ListItemInputText
            {...form.input('amount')}
            autoFocus={!creditOption}
            iconLeftNameAndroid="grade"
            label={intl.formatMessage({ defaultMessage: 'Credits, {pointEmoji}' }, { pointEmoji })}
            placeholder={intl.formatMessage({ defaultMessage: 'Credits' })}
            textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a valid amount of credits.' })}
            type="number"
          />
        </SectionGroup>
        <SectionGroupInputText
          {...form.input('price')}
          hasThousandths={hasCurrencyThousandths(organization.currencyCode)}
          header={intl.formatMessage({ defaultMessage: 'Payment' })}
          iconLeftNameAndroid="payment"
          label={priceLabel}
          placeholder={priceLabel}
          textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a valid price.' })}
          type="number"
        />
      </ModalBodyScrollView>
    </>
  );
}
