/*
 * Shows one guide of an organization, and lets the organization's admins edit or delete it. The
 * page requests the guide but draws it from the store, so a stored guide appears at once while the
 * request is still running. Access is decided first, then the stored guide, then loading and
 * errors. Readers and admins share `GuideBody`; the admin's view wraps it with buttons and a
 * loader.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import {
  ButtonFullListItem,
  ButtonsRowColumn,
  isFilled,
  NavBarForPages,
  PageBodyError,
  PageBodyErrorNotFound,
  PageBodyLoader,
  PageBodySafeAreaScrollView,
  SectionGroup,
  SectionTitle,
  useAction,
  useConfirmation,
} from '../../components';
import type { ScreenProps } from '../../navigation/table';
import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch, useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { useOpenedEvent } from '../../store/useUsageEvents';
import { NoAccess } from '../account/NoAccess';
import { isMembershipAdmin } from './access';
import { GuideDescriptionRich } from './GuideDescriptionRich';
import { fetchGuideDelete, fetchGuideGet } from './requests';
import {
  getGuideById,
  getHasFeatureAccess,
  getMembershipByOrganizationIdAndUserId,
  getOrganizationById,
} from './selectors';
import type { Guide } from './types';

type Props = ScreenProps<'PageOrganizationInformationGuideMain'>;

export default function PageOrganizationInformationGuideMain({ guideId, organizationId }: Props) {
  const intl = useIntl();
  const { popToRoot } = useScreen();
  // Used for the usage event alone, and undefined while the organization isn't in the store.
  const networkId = useAppSelector((state) => getOrganizationById(state, organizationId)?.networkRef);
  const guide = useAppSelector((state) => getGuideById(state, guideId));
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'information'));
  const isAdmin = useAppSelector((state) =>
    isMembershipAdmin(getMembershipByOrganizationIdAndUserId(state, organizationId)),
  );
  // The hooks stand above the access check because React needs them in the same order on every
  // render; an early return before them would break that.
  const { error, isLoading, isRefreshing, refresh } = useRequest(fetchGuideGet, { guideId });
  // Takes the id from the stored guide and not from the route, so it is undefined until the guide
  // is there.
  useOpenedEvent('AMPLITUDE_EVENT_INFORMATION_GUIDE_OPENED', { guide: guide?.id, networkId, organizationId });

  if (!hasAccess) return <NoAccess />;
  // Comes before the loading and error checks, so a refresh or a failed request doesn't hide a
  // guide that is already stored.
  if (guide) return isAdmin ? <GuideForAdmin guide={guide} /> : <GuideBody guide={guide} />;
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  // Nothing is loading and there is no guide. With an error the person can retry; without one the
  // guide is taken to be gone, and the way out is home.
  return error ? (
    <PageBodyError
      onRetry={refresh}
      text={intl.formatMessage({ defaultMessage: "Couldn't show guide. Check the internet and try again." })}
    />
  ) : (
    <PageBodyErrorNotFound
      onReturnToHomeTap={popToRoot}
      text={intl.formatMessage({ defaultMessage: 'This guide may not exist or may have been removed.' })}
    />
  );
}

/**
 * The children follow the description. A description that isn't filled is left out, so a guide may
 * show its title alone.
 */
function GuideBody({ children, guide }: { children?: React.ReactNode; guide: Guide }) {
  return (
    <PageBodySafeAreaScrollView>
      <SectionTitle label={guide.title} noMarginTop />
      {isFilled(guide.description) && <GuideDescriptionRich guide={guide} />}
      {children}
    </PageBodySafeAreaScrollView>
  );
}

function GuideForAdmin({ guide }: { guide: Guide }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  const { close, openModal } = useScreen();
  // While this runs, `isRunning` disables the bar's buttons and replaces the body with a loader,
  // so neither editing nor a second deletion can be started from here.
  const remove = useAction(async () => {
    await dispatch(fetchGuideDelete({ guideId: guide.id }));
    // Reached only after the deletion has gone through; if the request rejects, the page stays
    // open.
    close();
  });
  const question = {
    text: intl.formatMessage({
      defaultMessage: 'Are you sure you want to delete this guide? This action is irreversible.',
    }),
    title: intl.formatMessage({ defaultMessage: 'Delete Guide' }),
  };
  // `remove.run` is handed over, not called, so nothing is deleted before the person confirms.
  const onDeleteTap = () => confirm(question, remove.run);
  const deleteLabel = intl.formatMessage({ defaultMessage: 'Delete' });
  // Android has Delete in the bar's context menu; other platforms have it as a button below the
  // guide. Both lead to the same confirmation.
  return (
    <>
      <NavBarForPages
        rightButtons={[
          {
            enabled: !remove.isRunning,
            iconAndroid: 'edit',
            id: 'NAVBAR_BUTTON_INFORMATION_GUIDE_EDIT',
            // Passes the whole guide, since the modal sends back its unedited fields too.
            onTap: () => openModal('ModalOrganizationGuideUpdate', { guide }),
            text: intl.formatMessage({ defaultMessage: 'Edit' }),
          },
          Platform.OS === 'android' && {
            enabled: !remove.isRunning,
            id: 'NAVBAR_BUTTON_INFORMATION_GUIDE_DELETE',
            onTap: onDeleteTap,
            showInContextMenu: true,
            text: deleteLabel,
          },
        ]}
      />
      {remove.isRunning ? (
        <PageBodyLoader />
      ) : (
        <GuideBody guide={guide}>
          {Platform.OS !== 'android' && (
            <SectionGroup contentIsTransparentWeb hideMarginHorizontalWeb>
              <ButtonsRowColumn>
                <ButtonFullListItem isDestructive label={deleteLabel} onTap={onDeleteTap} typeAndroid="outlined" />
              </ButtonsRowColumn>
            </SectionGroup>
          )}
        </GuideBody>
      )}
    </>
  );
}
