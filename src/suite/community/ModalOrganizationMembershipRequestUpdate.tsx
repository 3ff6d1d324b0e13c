/*
 * Lets somebody change or delete a membership request in a modal. Saving sends the comment
 * together with the user's name and surname, while deleting is confirmed first and then run as an
 * action. The two exclude each other: a running deletion replaces the fields with a loader and
 * disables saving, and a busy form disables the delete button.
 */
import { useIntl } from 'react-intl';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { alertSuccess } from '@/components/feedback/alerts';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { NameFields } from '@/suite/account/profile/NameFields';
import { getUserLoggedIn } from '@/suite/people/selectors';
import { RequestComment, useRequestForm } from './RequestFields';
import { fetchMembershipRequestDelete, fetchMembershipRequestUpdate } from './requests';
import type { MembershipRequest } from './types';

export default function ModalOrganizationMembershipRequestUpdate({
  membershipRequest,
}: {
  membershipRequest: MembershipRequest;
}) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  const { close } = useScreen();
  const user = useAppSelector(getUserLoggedIn);
  // The hook gets the whole request here, so the form can start from what was sent before; the
  // modal for new requests passes just an organizationId.
  const form = useRequestForm(user, membershipRequest);
  const { company, id: membershipRequestId } = membershipRequest;

  // The edited name and surname are laid over the signed-in user, whose other properties stay as
  // they are. Without a user there is nothing to lay them over, and the spread is skipped.
  const save = () =>
    form.submitAs(
      ({ comment, name, surname }) => ({ comment, user: user && { ...user, name, surname } }),
      async (_, edit) => {
        // The order matters: a rejected update shows no success message and leaves the modal open.
        await dispatch(fetchMembershipRequestUpdate({ edit, membershipRequestId }));
        alertSuccess({ text: intl.formatMessage({ defaultMessage: 'Request updated.' }) });
        await close();
      },
    );
  // As with saving, the message and the closing wait for the service. remove.isRunning covers this
  // whole sequence, and the render below depends on it.
  const remove = useAction(async () => {
    await dispatch(fetchMembershipRequestDelete({ membershipRequestId }));
    alertSuccess({ text: intl.formatMessage({ defaultMessage: 'Request deleted.' }) });
    await close();
  });
  const question = {
    text: intl.formatMessage({ defaultMessage: 'Are you sure you want to delete the request?' }),
    title: intl.formatMessage({ defaultMessage: 'Delete Request' }),
  };
  // The company is shown as plain label and value, since save doesn't send it. Tapping delete only
  // asks the question; remove.run starts from the confirmation.
  return (
    <>
      <NavBarForModals
        rightButtons={[
          saveButton('NAVBAR_BUTTON_MEMBERSHIP_REQUEST_UPDATE_SAVE', save, form.canSubmit && !remove.isRunning),
        ]}
      />
      {remove.isRunning ? (
        <PageBodyLoader />
      ) : (
        <ModalBodyKeyboardAwareScrollView>
          <NameFields form={form} />
          {company && (
            <SectionGroup>
              <ListItemLabelValue
                isPaddingLeftAndroid
                label={intl.formatMessage({ defaultMessage: 'Company' })}
                value={company.title}
              />
            </SectionGroup>
          )}
          <RequestComment form={form} />
          <SectionDelete isDisabled={form.isBusy} onTap={() => confirm(question, remove.run)} />
        </ModalBodyKeyboardAwareScrollView>
      )}
    </>
  );
}
