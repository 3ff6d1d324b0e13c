/*
 * Shows one visit to its host, its visitor or an administrator, and lets the host cancel it before
 * check-in. The outer component loads the visit, reads it from the store and runs the
 * cancellation, choosing between loader, missing record, error and content. VisitBody then works
 * out the viewer's role and what to offer. A cancellation goes from its button through a
 * confirmation back to the outer component, which looks at the visit again before sending it.
 */
import { useState } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { alertSuccess } from '@/components/feedback/alerts';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { editButton, menuButton, onAndroid } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { TextUniversalMedium } from '@/components/texts/TextUniversalMedium';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { isRecordMissing } from '@/store/errors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { NoAccess } from '@/suite/account/NoAccess';
import { RecordAbsent } from '@/suite/account/RecordAbsent';
import { getIsAdmin } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useUserRef } from '@/suite/people/useUserRef';
import { isFilled } from '@/utils/checks';
import { fetchVisitCancel, fetchVisitGet } from './requests';
import { SectionVisit } from './SectionVisit';
import { getVisitById } from './selectors';
import type { Visit } from './types';
import { SectionHost, VisitorHead } from './VisitorHead';

const cancelText = defineMessage({ defaultMessage: 'Cancel Visit' });

type Props = ScreenProps<'PageOrganizationVisitorsVisitMain'>;

export default function PageOrganizationVisitorsVisitMain({ organizationId, visitId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const organization = useOrganization(organizationId);
  const userRef = useUserRef();
  // What is drawn comes from the store, not from the request's answer, so a visit that is already
  // there shows without waiting. The request below mainly matters to RecordAbsent, which explains
  // why there is nothing to show.
  const visit = useAppSelector((state) => getVisitById(state, visitId));
  const request = useRequest(fetchVisitGet, { visitId });
  // Set when the cancellation throws; the visit then gives way to an error whose button runs the
  // whole action again, including the fresh look at the check-in.
  const [isFailure, setIsFailure] = useState(false);
  const cancel = useAction(
    async () => {
      // Only the error for a missing record is swallowed, which leaves latest undefined and lets
      // the cancellation go on. Anything else, such as a lost connection, is thrown again and ends
      // in onError before the cancel request is sent.
      const latest = await dispatch(fetchVisitGet({ visitId })).catch((error) => {
        if (!isRecordMissing(error)) throw error;
      });
      // Whoever has come while the page stood open has to be able to check out.
      if (latest?.visit.checkInDate) return;
      await dispatch(fetchVisitCancel({ visitId }));
      // Success is announced and the page closed only after the server has accepted the
      // cancellation.
      alertSuccess({ text: intl.formatMessage({ defaultMessage: 'Visit canceled.' }) });
      await close();
    },
    { onError: () => setIsFailure(true) },
  );

  // Has to come before the check for a missing visit: should the visit leave the store while the
  // cancellation runs, the loader stays instead of a message that the visit may not exist.
  if (cancel.isRunning) return <PageBodyLoader />;
  // Comes before the failure check, so a visit that is gone is reported as absent and not offered
  // for another try.
  if (!visit) {
    return (
      <RecordAbsent
        onReturn={close}
        request={request}
        textMissing={intl.formatMessage({ defaultMessage: 'This visit may not exist.' })}
      />
    );
  }
  if (isFailure) {
    return (
      <PageBodyError
        button={
          <ButtonsBigWrapper>
            <ButtonBigPrimary label={intl.formatMessage({ defaultMessage: 'Try again' })} onTap={() => cancel.run()} />
          </ButtonsBigWrapper>
        }
        text={intl.formatMessage({ defaultMessage: 'Failed to cancel visit.' })}
      />
    );
  }
  return <VisitBody onCancel={cancel.run} organization={organization} userRef={userRef} visit={visit} />;
}

interface BodyProps {
  /**
   * Called after the confirmation, so it can start the cancellation straight away.
   */
  onCancel: () => void;
  organization: Organization;
  userRef: string;
  visit: Visit;
}

/** What host, visitor and administrators may each see and do. */
function VisitBody({ onCancel, organization, userRef, visit }: BodyProps) {
  const intl = useIntl();
  const confirm = useConfirmation();
  const { openModal } = useScreen();
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organization.id));
  const { checkInDate, comment, userRefHost, userRefVisitor } = visit;
  // The roles aren't exclusive: an administrator who hosts the visit gets the rights of both.
  const isHost = userRefHost === userRef;
  const isVisitor = userRefVisitor === userRef;
  // Stands after the hooks above, which have to run on every render, even for somebody who is then
  // turned away.
  if (!isHost && !isVisitor && !isAdmin) return <NoAccess />;

  // Being an administrator isn't enough. With a check-in date nobody can cancel; without one the
  // host can, while an administrator who isn't the host may just edit the comment.
  const canCancel = isHost && !checkInDate;
  const askToCancel = () =>
    confirm(
      {
        isCancellation: true,
        text: intl.formatMessage({
          defaultMessage: 'Are you sure you want to cancel this visit? This action is irreversible.',
        }),
        title: intl.formatMessage(cancelText),
      },
      onCancel,
    );
  // The modal gets the visit as it is at the time of the tap and takes its initial comment from
  // it.
  const edit = () => openModal('ModalOrganizationVisitEdit', { timezoneId: organization.timezoneId, visit });
  // Cancelling is offered in two places that share askToCancel: a menu entry for Android and a
  // section at the end of the page. The comment is shown to administrators alone, so a host
  // without that role doesn't see it. The host section is left out for the host, who would find
  // themselves there.
  return (
    <>
      <NavBarForPages
        rightButtons={[
          isAdmin && editButton('NAVBAR_BUTTON_VISIT_MAIN_VISIT_EDIT', edit),
          canCancel && onAndroid(menuButton('NAVBAR_BUTTON_VISIT_MAIN_VISIT_CANCEL', cancelText, askToCancel)),
        ]}
      />
      <PageBodySafeAreaScrollView>
        <VisitorHead visitor={visit} />
        <SectionVisit isVisitor={isVisitor} organization={organization} visit={visit} />
        {isAdmin && isFilled(comment) && (
          <SectionGroup contentIsPadding>
            <TextUniversalMedium selectable>{comment}</TextUniversalMedium>
          </SectionGroup>
        )}
        {!isHost && <SectionHost userRefHost={userRefHost} />}
        {canCancel && <SectionDelete isInMenuAndroid label={intl.formatMessage(cancelText)} onTap={askToCancel} />}
      </PageBodySafeAreaScrollView>
    </>
  );
}
