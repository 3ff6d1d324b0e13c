/*
 * Shows a single visit request and lets its host approve or reject it; administrators can look at
 * it without deciding. The request is loaded into the store and read back by its id, and the
 * viewer's role sets what appears. Both buttons run the same action with true or false, which
 * sends the answer and then closes the page.
 */
import { useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { PageBodySafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { ButtonBigPrimary, ButtonBigSecondary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { useAction } from '@/components/helpers/useAction';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { NoAccess } from '@/suite/account/NoAccess';
import { RecordAbsent } from '@/suite/account/RecordAbsent';
import { getIsAdmin } from '@/suite/organizations/selectors';
import { getUserRef } from '@/suite/people/selectors';
import { fetchVisitRequestApprove, fetchVisitRequestGet, fetchVisitRequestReject, fetchVisitsGet } from './requests';
import { getVisitRequestById } from './selectors';
import { SectionHost, VisitorHead } from './VisitorHead';

type Props = ScreenProps<'PageOrganizationVisitorsVisitRequest'>;

/** Somebody waits at the reception: their host lets them in or not. */
export default function PageOrganizationVisitorsVisitRequest({ organizationId, visitRequestId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const userRef = useAppSelector(getUserRef) ?? '';
  const visitRequest = useAppSelector((state) => getVisitRequestById(state, visitRequestId));
  const request = useRequest(fetchVisitRequestGet, { visitRequestId });
  // One action for both answers, so they share the loader and can't be started side by side from
  // this page. If sending the answer fails, close isn't reached and the page stays.
  const answer = useAction(async (isApproved: boolean) => {
    if (!isApproved) await dispatch(fetchVisitRequestReject({ visitRequestId }));
    else if (!(await dispatch(fetchVisitRequestApprove({ visitRequestId })))) {
      // Reached when the approval succeeds but yields nothing usable: the host's visits are then
      // loaded afresh. This is awaited, so the list has had its chance to update before the page
      // closes; a failure is ignored, since the approval itself has gone through.
      await dispatch(fetchVisitsGet({ organizationId, userRef })).catch(() => undefined);
    }
    await close();
  });

  // Takes the buttons away while an answer is on its way. It also precedes the check for a missing
  // request, so a request that leaves the store once answered doesn't flash up as missing before
  // the page closes.
  if (answer.isRunning) return <PageBodyLoader />;
  if (!visitRequest) {
    return (
      <RecordAbsent
        onReturn={close}
        request={request}
        textFailed={intl.formatMessage({
          defaultMessage: "Couldn't show request. Check the internet and try again.",
        })}
        textMissing={intl.formatMessage({
          defaultMessage: 'The request is missing or visitor is already in approved.',
        })}
      />
    );
  }
  // Can be worked out only here, below the check that there is a request at all.
  const isHost = visitRequest.userRefHost === userRef;
  // An administrator passes this check but gets no buttons unless they are the host as well.
  if (!isHost && !isAdmin) return <NoAccess />;
  // The host's page ends in the footer with the buttons, everybody else's in the scroll view,
  // hence endsInScroll. An administrator also sees who the host is, even if it is themselves.
  return (
    <PageBodySafeAreaViewColumn endsInScroll={!isHost}>
      <PageBodySafeAreaScrollView>
        <VisitorHead visitor={visitRequest} />
        {isAdmin && <SectionHost userRefHost={visitRequest.userRefHost} />}
      </PageBodySafeAreaScrollView>
      {isHost && (
        <ButtonsFooterWrapper>
          <ButtonBigPrimary label={intl.formatMessage({ defaultMessage: 'Approve' })} onTap={() => answer.run(true)} />
          <ButtonBigSecondary
            label={intl.formatMessage({ defaultMessage: 'Reject' })}
            onTap={() => answer.run(false)}
          />
        </ButtonsFooterWrapper>
      )}
    </PageBodySafeAreaViewColumn>
  );
}
