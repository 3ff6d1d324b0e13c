/*
 * Lists the people of a company and, for administrators, lets them change memberships and bring in
 * new people. The people come from the store, while `request` tells whether loading them is still
 * under way or has failed. That state decides whether an empty list may be taken at its word, and
 * `PeopleFooter` shows it below the rows. Administrators also get an explanation, warnings and the
 * buttons to add or invite; others get plain rows, or a short note when nobody is there.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ButtonFilledTonalAndroid } from '@/components/buttons/MaterialButtons';
import { useAction } from '@/components/helpers/useAction';
import { EDGE, FONT_SCALE_LARGE } from '@/components/layout/sizes';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { TextNoteSecondary } from '@/components/texts/TextNoteSecondary';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { RecordRequest } from '@/store/useRequest';
import type { Membership, MembershipId } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useFontScale } from '@/utils/fonts';
import { fetchMembershipGet, fetchMembershipUpdate } from '../requests';
import { ListButtonCompanyUser } from './ListButtonCompanyUser';
import { PeopleFooter } from './PeopleFooter';
import { getUsersInCompany } from './selectors';
import type { Company } from './types';

interface Props {
  company: Company;
  /** Administrators also say who manages the company, and who leaves and joins it. */
  isAdmin?: boolean;
  /** What loads the company with its people. */
  request: RecordRequest;
}

/** The company's people. */
export function SectionCompanyMembers({ company, isAdmin = false, request }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { openPage } = useScreen();
  // Reads from the store, so a row appears or goes as soon as a membership there changes its
  // company.
  const users = useAppSelector((state) => getUsersInCompany(state, company.organizationRef, company.id));
  // `String` as the key turns the membership id into text, and the rows ask `isRunningFor` with
  // the same text. Membership 5 runs under '5', so only that person's row is disabled during the
  // change.
  const update = useAction(
    async (membershipId: MembershipId, changes: Partial<Membership>) => {
      // The row may be older than the membership it shows, so the membership is loaded again
      // before anything is written to it.
      const { membership } = await dispatch(fetchMembershipGet({ membershipId }));
      // Whoever is in another company by now has left the list, and stays what they are there.
      if (membership.companyRef !== company.id) return;
      // Reached only if the person is still in this company. Without the check above, a permission
      // meant for this company would be written to a membership that now belongs to another.
      await dispatch(fetchMembershipUpdate({ edit: { after: changes, before: {} }, membershipId }));
    },
    { key: String },
  );

  // An empty or short list says nothing about the company while its people are loading or after
  // loading failed. Both the warnings and the note for an empty company wait for this.
  const isComplete = !request.isLoading && !request.error;

  const getWarning = () => {
    if (!isAdmin || !isComplete) return undefined;
    // Has to come before the search for a manager: an empty list has no manager either, and would
    // otherwise get the wrong advice.
    if (users.length === 0) {
      return intl.formatMessage({
        defaultMessage: 'The company has no members. Add or invite members to the company.',
      });
    }
    // One manager is enough. With one 'USER_TEAM_ADMIN' among three people there is no warning;
    // with three ordinary members there is.
    const hasManager = users.some(({ membership }) => membership.companyPermission === 'USER_TEAM_ADMIN');
    return hasManager
      ? undefined
      : intl.formatMessage({ defaultMessage: 'The company has no managers. Make someone a company manager.' });
  };

  // Administrators skip this note even when the company is empty, because they need the section
  // with its warning and its buttons.
  if (!isAdmin && isComplete && users.length === 0) {
    return (
      <TextNoteSecondary
        styleTextAlign="center"
        text={intl.formatMessage({ defaultMessage: "This company doesn't have members." })}
      />
    );
  }
  return (
    <SectionGroup
      footer={
        isAdmin &&
        intl.formatMessage({
          defaultMessage:
            'Members use company credits and bills, if enabled. Managers are notified about bills, pay by bills, manage payment methods, and can change company settings, if enabled.',
        })
      }
      footerWarning={getWarning()}
    >
      {users.map((user, index) => (
        <ListButtonCompanyUser
          isBorderBottom={isAdmin || index < users.length - 1}
          isDisabled={update.isRunningFor(String(user.membership.id))}
          key={user.id}
          onChange={isAdmin ? update.run : undefined}
          onTap={() => openPage('PageProfileUserMain', { userId: user.id })}
          user={user}
        />
      ))}
      <PeopleFooter count={users.length} request={request} />
      {isAdmin && <WaysToJoin company={company} />}
    </SectionGroup>
  );
}

/**
 * Adding and inviting both carry the company's id, so whoever comes in this way is meant for this
 * company. The organization is looked up here because the invitation modal takes the whole record,
 * while the adding modal takes only its id.
 */
function WaysToJoin({ company: { id: companyId, organizationRef: organizationId } }: { company: Company }) {
  const intl = useIntl();
  const { openModal, openPage } = useScreen();
  const organization = useOrganization(organizationId);
  // Side by side large letters would break their words.
  const isBeside = useFontScale() < FONT_SCALE_LARGE;
  return (
    <View style={[styles.buttons, isBeside && styles.row]}>
      <ButtonFilledTonalAndroid
        iconLeftNameAndroid="add"
        label={intl.formatMessage({
          id: 'suite-page-organization-community-company-main-button-add',
          defaultMessage: 'Add',
        })}
        onTap={() => openModal('ModalOrganizationCommunityCompanyUsersMembersUpdate', { companyId, organizationId })}
        style={isBeside && styles.half}
      />
      <ButtonFilledTonalAndroid
        iconLeftNameAndroid="person-add-alt"
        label={intl.formatMessage({ defaultMessage: 'Invite' })}
        onTap={() =>
          openModal('ModalOrganizationCommunityUserInvite', {
            companyId,
            // After an invitation the app goes on to the profile of the person invited.
            onInvited: ({ userId }: { userId: string }) => openPage('PageProfileUserMain', { userId }),
            organization,
          })
        }
        style={isBeside && styles.half}
      />
    </View>
  );
}

/**
 * `half` is applied only together with `row`: there it gives both buttons the same width. Stacked,
 * the buttons keep their own size, and `gap` separates them in either layout.
 */
const styles = StyleSheet.create({
  buttons: { gap: 8, padding: EDGE },
  half: { flex: 1 },
  row: { flexDirection: 'row' },
});
