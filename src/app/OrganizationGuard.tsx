import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyError, PageBodyErrorNotFound } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { useScreenFrame } from '@/components/nav-bars/ScreenFrame';
import type { GuardProps } from '@/navigation/surroundings';
import { useScreen } from '@/navigation/useScreen';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { EXCEPTION_ORGANIZATION_NOT_FOUND, EXCEPTION_USER_HAS_NO_PERMISSION } from '@/store/error-types';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { NoAccess } from '@/suite/account/NoAccess';
import { KeptScreen } from '@/suite/account/sign-in/KeptScreen';
import { fetchOrganizationGet, fetchOrganizationLatest } from '@/suite/organizations/requests';
import {
  getHasAccess,
  getMembershipByOrganizationIdAndUserId,
  getNetworkByOrganizationId,
  getNetworkId,
} from '@/suite/organizations/selectors';
import { getUserRef } from '@/suite/people/selectors';
import { convertFromDaysToMsec, convertFromMinToMsec } from '@/utils/units';

/** A display stands for months, and nobody is there to open it anew once its feature is switched on again. */
function useDisplayRefresh(organizationId: string, isOpen: boolean) {
  const { isFullScreen } = useScreenFrame();
  const dispatch = useAppDispatch();
  const refresh = useEffectEvent(() => {
    dispatch(fetchOrganizationLatest({ organizationId })).catch(() => undefined);
  });
  useEffect(() => {
    if (!isFullScreen) return undefined;
    refresh();
    const timer = setInterval(refresh, isOpen ? convertFromDaysToMsec(1) : convertFromMinToMsec(5));
    return () => clearInterval(timer);
  }, [isFullScreen, isOpen]);
}

/** Lets a location's page show once the location, its network and the person's rights are known. */
export function OrganizationGuard({ children, props, row: { access = [], textNoAccess } }: GuardProps) {
  const intl = useIntl();
  const organizationId = String(props.organizationId);
  const networkRef = useAppSelector(getNetworkId);
  const userRef = useAppSelector(getUserRef);
  const isKnown = useAppSelector((state) => getNetworkByOrganizationId(state, organizationId) !== undefined);
  const isMember = useAppSelector(
    (state) => getMembershipByOrganizationIdAndUserId(state, organizationId) !== undefined,
  );
  const hasAccess = useAppSelector((state) => getHasAccess(state, access, organizationId));
  // A membership that goes while its page is open is one that the service doesn't know. The location may list it all the
  // same: to ask again would bring it back, and the page would ask for it, without end.
  const [openedFor, setOpenedFor] = useState<{ userRef?: string }>();
  const isOpened = openedFor !== undefined && openedFor.userRef === userRef;
  const { error, isLoading, isRefreshing, refresh } = useRequest(
    fetchOrganizationGet,
    // The page may have been opened to more people since the location was last asked for.
    isKnown && (isOpened || (isMember && hasAccess)) ? undefined : { networkRef, organizationId, userRef },
  );

  // A page that was shown stays, whatever becomes of the membership.
  const [wasShown, setWasShown] = useState(false);
  const isReady = isKnown && (isMember || !isLoading);
  if (isReady && !wasShown) setWasShown(true);

  const isPast = isReady || (isKnown && wasShown);
  const isOpen = isPast && hasAccess;
  if (isOpen && !isOpened) setOpenedFor({ userRef });
  useDisplayRefresh(organizationId, isOpen);
  const getReason = () => {
    if (isLoading || isRefreshing) return <PageBodyLoader />;
    if (isPast) return <NoAccess text={textNoAccess && intl.formatMessage(textNoAccess)} />;
    return <Failure error={error ?? { type: EXCEPTION_ORGANIZATION_NOT_FOUND }} onRetry={refresh} />;
  };
  return (
    <>
      <KeptScreen isOpen={isOpen}>{children}</KeptScreen>
      {!isOpen && getReason()}
    </>
  );
}

function Failure({ error, onRetry }: { error: { type?: string }; onRetry: () => void }) {
  const intl = useIntl();
  const { close } = useScreen();
  if (error.type === EXCEPTION_USER_HAS_NO_PERMISSION) return <NoAccess />;
  if (error.type !== EXCEPTION_ORGANIZATION_NOT_FOUND) {
    return <PageBodyError onRetry={onRetry} text={getErrorTypeForSuite(error, intl)} />;
  }
  return (
    <PageBodyErrorNotFound
      onReturnToHomeTap={() => close()}
      text={intl.formatMessage({
        id: 'suite-page-error-not-found-description',
        defaultMessage: "We couldn't find the page you were looking for.",
      })}
    />
  );
}
