/*
 * Shows a modal form in which one membership's role, notes and billing values are edited. The form
 * starts from the membership, with the billing part converted on the way in by getBillingValues
 * and on the way out by getBillingFields. Saving dispatches the update and then closes the modal;
 * a save that would leave the signed-in user with the member role passes through a confirmation
 * first.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useForm } from '@/components/helpers/useForm';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { Membership, Organization } from '@/suite/organizations/types';
import { getUserRef } from '@/suite/people/selectors';
import { BillingFields, getBillingFields, getBillingValues } from './BillingFields';
import { fetchMembershipUpdate } from './requests';
import { SectionRole } from './SectionRole';

interface Props {
  membership: Membership;
  organization: Organization;
}

/** What administrators set for a member. */
export default function ModalOrganizationCommunityUserSettings({ membership, organization }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  const { close } = useScreen();
  const userRef = useAppSelector(getUserRef);
  // A membership without notes starts with an empty string, so the text area has a string value
  // from the start.
  const initial = {
    ...getBillingValues(membership, organization),
    notes: membership.notes ?? '',
    roleType: membership.roleType,
  };
  const form = useForm({ initial, record: membership });
  // Takes the form's values apart again: notes and roleType go out unchanged, and whatever remains
  // counts as billing. A key added to getBillingValues therefore reaches getBillingFields without
  // a change here.
  const getFields = ({ notes, roleType, ...billing }: typeof initial) => ({
    ...getBillingFields(membership, organization, billing),
    notes,
    roleType,
  });
  // The modal closes after the update has resolved. If the dispatch rejects, close isn't reached.
  const save = () =>
    form.submitAs(getFields, async (_, edit) => {
      await dispatch(fetchMembershipUpdate({ edit, membershipId: membership.id }));
      await close();
    });
  // Nothing is sent from here: save is handed over as the callback of the confirmation.
  const ask = () =>
    confirm(
      {
        text: intl.formatMessage({
          id: 'alert-confirmation-organization-community-user-settings-update-message',
          defaultMessage: 'Are you sure you want to change the role?',
        }),
        title: intl.formatMessage({
          id: 'alert-confirmation-organization-community-user-settings-update-title',
          defaultMessage: 'Change Role',
        }),
      },
      save,
    );
  // Whoever gives up their own role can't take it back.
  const isGivingUp = membership.userRef === userRef && form.values.roleType === 'MEMBER_ROLE_TYPE';
  const notes = intl.formatMessage({
    id: 'suite-page-organization-community-user-settings-notes',
    defaultMessage: 'Notes',
  });
  // The handler of the button is chosen at each render from the role currently selected, so going
  // back to the administrator role brings the direct save back.
  return (
    <>
      <NavBarForModals
        rightButtons={[
          saveButton('NAVBAR_BUTTON_COMMUNITY_USER_SETTINGS_SAVE', isGivingUp ? ask : save, form.canSubmit),
        ]}
      />
      <ModalBodyScrollView>
        <SectionRole {...form.select('roleType')} />
        <SectionGroupInputTextarea {...form.input('notes')} label={notes} placeholder={notes} />
        <BillingFields
          form={form}
          organization={organization}
          textHelper={intl.formatMessage({
            defaultMessage: 'Indicate member name, address, and any other legal information to appear on bills.',
          })}
        />
      </ModalBodyScrollView>
    </>
  );
}
