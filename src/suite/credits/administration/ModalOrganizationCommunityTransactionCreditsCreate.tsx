/*
 * Asks for an amount and a reason, then records them as one credit transaction. The caller fixes
 * the direction, the kind of credits and the owner, and the user edits only the two texts. On
 * saving, the amount is parsed, given its sign, used to pick the transaction type and sent
 * together with the owner's reference. The modal closes after the request has gone through.
 */
import { defineMessages, useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { textButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroupInputText, SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { parseNumberFromString } from '@/utils/checks';
import { fetchTransactionCreditsCreate } from '../requests';
import { getTransactionType } from '../rules';
import type { CreditOwnerRef } from '../types';

/**
 * Has the same keys as the set for members, because the component picks one of the two and reads
 * either in the same way. A key added to one must be added to the other.
 */
const ofCompany = defineMessages({
  charge: { id: 'alert-confirmation-organization-company-credits-charge-yes', defaultMessage: 'Charge' },
  chargeAmount: { defaultMessage: 'The amount of credits to charge the company.' },
  chargeTitle: { id: 'alert-confirmation-organization-company-credits-charge-title', defaultMessage: 'Charge credits' },
  give: { id: 'alert-confirmation-organization-company-credits-give-yes', defaultMessage: 'Give' },
  giveAmount: { defaultMessage: 'The amount of credits to give the company.' },
  giveTitle: { id: 'alert-confirmation-organization-company-credits-give-title', defaultMessage: 'Give credits' },
});

/**
 * The buttons and titles read the same in English as those for companies, yet their ids differ, so
 * each can have its own translation.
 */
const ofMember = defineMessages({
  charge: { id: 'alert-confirmation-organization-membership-settings-credits-charge-yes', defaultMessage: 'Charge' },
  chargeAmount: { defaultMessage: 'The amount of credits to charge the member.' },
  chargeTitle: {
    id: 'alert-confirmation-organization-membership-settings-credits-charge-title',
    defaultMessage: 'Charge credits',
  },
  give: { id: 'alert-confirmation-organization-membership-settings-credits-give-yes', defaultMessage: 'Give' },
  giveAmount: { defaultMessage: 'The amount of credits to give the member.' },
  giveTitle: {
    id: 'alert-confirmation-organization-membership-settings-credits-give-title',
    defaultMessage: 'Give credits',
  },
});

/**
 * Shared by companies and members, unlike the texts above.
 */
const reasons = defineMessages({
  charge: { defaultMessage: 'Type a reason for charging credits to help members recognize the transaction' },
  give: { defaultMessage: 'Type a reason for giving credits to help members recognize the transaction' },
});

interface Props {
  /**
   * Text rather than a number, as it goes straight into the input as its first value.
   */
  amountDefault: string;
  /** Takes credits away instead of giving them. */
  isCharge: boolean;
  /** Those that lapse with the plan's period. */
  isExpiring: boolean;
  organization: Organization;
  /**
   * Spread into the transaction as it is, so it must hold the reference that the request needs.
   * Its companyRef also decides between the two sets of texts.
   */
  owner: CreditOwnerRef;
}

/** Gives credits to a company or a member, or takes them. */
export default function ModalOrganizationCommunityTransactionCreditsCreate({
  amountDefault,
  isCharge,
  isExpiring,
  organization,
  owner,
}: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // An amount must parse to something other than zero: "2.5" passes, while "0" fails because 0 is
  // falsy. The description has no rule and may stay empty.
  const form = useForm({
    initial: { amount: amountDefault, description: '' },
    rules: { amount: (text) => Boolean(parseNumberFromString(text)) },
  });

  const save = () =>
    form.submit(async ({ amount: text, description }) => {
      // The fallback gives the next step a number even where parsing finds none.
      const typed = parseNumberFromString(text) ?? 0;
      // The sign carries the direction, so the user types 16 in both cases: a charge sends -16, a
      // gift sends 16.
      const amount = isCharge ? -typed : typed;
      const transaction = { amount, description, organizationRef: organization.id };
      // Takes the signed amount, so it has to come after the sign is set. For example, -16 of
      // permanent credits gives the type ending in CHARGE_ADMIN_PERMANENT, and 2.5 of expiring
      // ones the type ending in TRANSFER_ADMIN_EXPIRING.
      const type = getTransactionType(amount, isExpiring);
      // Waits before closing. If this throws, the close below isn't reached and the typed values
      // remain, so a refused 17 can be corrected to 16 in the same modal.
      await dispatch(fetchTransactionCreditsCreate({ transactionCredits: { ...owner, ...transaction, type } }));
      await close();
    });

  // An owner without a companyRef is treated as a member.
  const texts = owner.companyRef ? ofCompany : ofMember;
  const amountLabel = intl.formatMessage({ defaultMessage: 'Amount' });
  const descriptionLabel = intl.formatMessage({ defaultMessage: 'Description' });
  return (
    <>
      <NavBarForModals
        rightButtons={[
          textButton(
            'NAVBAR_BUTTON_COMMUNITY_CREDITS_SAVE',
            isCharge ? texts.charge : texts.give,
            save,
            form.canSubmit,
          ),
        ]}
        titleText={intl.formatMessage(isCharge ? texts.chargeTitle : texts.giveTitle)}
      />
      <ModalBodyScrollView>
        <SectionGroupInputText
          {...form.input('amount')}
          isRequired
          label={amountLabel}
          placeholder={amountLabel}
          textErrorAndroid={intl.formatMessage({
            id: 'suite-modal-organization-community-transaction-credits-create-error-credits',
            defaultMessage: 'Type a valid credit amount.',
          })}
          textHelper={intl.formatMessage(isCharge ? texts.chargeAmount : texts.giveAmount)}
          type="number"
        />
        <SectionGroupInputTextarea
          {...form.input('description')}
          label={descriptionLabel}
          placeholder={descriptionLabel}
          textHelper={intl.formatMessage(isCharge ? reasons.charge : reasons.give)}
        />
      </ModalBodyScrollView>
    </>
  );
}
