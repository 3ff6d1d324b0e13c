/*
 * Collects what is needed to invite somebody to a location: name, address, phone number, language,
 * role and company. On sending, the form's flat values are split into the three parts the request
 * takes. Success shows an alert and closes the modal, and the caller then learns the new
 * membership's and user's ids through onInvited. Companies are read from the store and not
 * requested here, so the select offers only those already loaded.
 */
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { FooterSubmit } from '@/components/buttons/FooterSubmit';
import { alertSuccess } from '@/components/feedback/alerts';
import { useForm } from '@/components/helpers/useForm';
import { InputPhoneNumber } from '@/components/inputs/InputPhoneNumber';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useOpenedEvent } from '@/store/useUsageEvents';
import type { MembershipRoleType, Organization } from '@/suite/organizations/types';
import { isPhoneNumberEmptyOrValid } from '@/utils/checks';
import { getLocalesWithNativeName } from '@/utils/locales';
import { getCompaniesByOrganizationId } from './companies/selectors';
import { InviteeFields, inviteeInitial, inviteeRules } from './InviteeFields';
import { fetchMembershipInvite } from './requests';
import { SectionRole } from './SectionRole';

interface Props {
  /** The company that the newcomer will belong to, where that isn't open. */
  companyId?: string;
  /**
   * Gets the ids of the new membership and its user, enough for the caller to open the newcomer's
   * page.
   */
  onInvited: (invited: { membershipId: string; userId: string }) => void;
  organization: Organization;
}

/**
 * Worked out once when the module loads, as the languages depend on neither the location nor the
 * person.
 */
const languages = getLocalesWithNativeName().map(({ key, nativeName }) => ({ key, label: nativeName, value: key }));

export default function ModalOrganizationCommunityUserInvite({ companyId, onInvited, organization }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const organizationId = organization.id;
  const companies = useAppSelector((state) => getCompaniesByOrganizationId(state, organizationId));
  useOpenedEvent('AMPLITUDE_EVENT_USER_INVITE_OPEN', { networkId: organization.networkRef, organizationId });
  // The company is null when none was given, the same value that the entry for no company has, so
  // the select starts on it. The role is widened to MembershipRoleType, or its type would admit no
  // other choice than the first. The phone number may stay empty, but must be valid once something
  // is typed.
  const form = useForm({
    initial: {
      ...inviteeInitial,
      companyRef: companyId ?? null,
      locale: organization.locale,
      phoneNumber: '',
      roleType: 'MEMBER_ROLE_TYPE' as MembershipRoleType,
    },
    rules: { ...inviteeRules, phoneNumber: isPhoneNumberEmptyOrValid },
  });
  // Whatever isn't named in the destructuring goes into user, here the names, the address and the
  // phone number. A field added to the form lands there too unless it is taken out by name.
  const send = () =>
    form.submit(async ({ companyRef, locale, roleType, ...user }) => {
      // The answer's membership supplies both ids needed below. If the dispatch throws, neither
      // the alert nor the closing happens and the form keeps its values.
      const { membership } = await dispatch(
        fetchMembershipInvite({ locale, membership: { companyRef, organizationRef: organizationId, roleType }, user }),
      );
      alertSuccess({
        text: intl.formatMessage({
          id: 'suite-alerts-success-organization-invite-send',
          defaultMessage: 'Invite sent.',
        }),
      });
      // The callback is handed to close rather than called beforehand, so that whatever it opens
      // isn't set off while this modal is still being dismissed. The membership's id is turned
      // into a string, as onInvited expects.
      await close(() => onInvited({ membershipId: String(membership.id), userId: membership.userRef }));
    });
  // Its value is null and not the key 'none', so choosing it sends a membership without a company.
  const noCompany = { key: 'none', label: intl.formatMessage({ defaultMessage: 'Not Selected' }), value: null };
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        <InviteeFields form={form} />
        <InputPhoneNumber {...form.input('phoneNumber')} isOfSomebodyElse />
        <SectionGroupSelect
          {...form.select('locale')}
          iconLeftNameAndroid="language"
          items={languages}
          label={intl.formatMessage({ defaultMessage: 'Language' })}
          textHelper={intl.formatMessage({ defaultMessage: 'The language of the invitation email.' })}
        />
        <SectionRole {...form.select('roleType')} header={intl.formatMessage({ defaultMessage: 'Membership' })} />
        <SectionGroupSelect
          {...form.select('companyRef')}
          iconLeftNameAndroid="supervisor-account"
          isDisabled={companyId !== undefined || form.isBusy}
          isSearchBar
          items={[noCompany, ...companies.map(({ id, title }) => ({ key: id, label: title, value: id }))]}
          label={intl.formatMessage({
            id: 'suite-modal-organization-community-user-invite-company',
            defaultMessage: 'Company',
          })}
        />
      </ModalBodyKeyboardAwareScrollView>
      <FooterSubmit
        form={form}
        label={intl.formatMessage({
          id: 'suite-modal-organization-community-user-invite-button-invite',
          defaultMessage: 'Send Invitation',
        })}
        onTap={send}
      />
    </ModalBodyColumn>
  );
}
