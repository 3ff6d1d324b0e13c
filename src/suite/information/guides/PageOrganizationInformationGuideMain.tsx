import { useIntl } from 'react-intl';
import { PageBodyError, PageBodyErrorNotFound } from '../../../components/bodies/PageBodyError';
import { PageBodyLoader } from '../../../components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '../../../components/bodies/PageBodySafeAreaScrollView';
import { useConfirmation } from '../../../components/feedback/useConfirmation';
import { useAction } from '../../../components/helpers/useAction';
import { deleteOnAndroid, editButton } from '../../../components/nav-bars/bar-buttons';
import { NavBarForPages } from '../../../components/nav-bars/NavBarForPages';
import { SectionDelete } from '../../../components/sections/SectionButton';
import { SectionTitle } from '../../../components/sections/SectionTitle';
import type { ScreenProps } from '../../../navigation/table';
import { useScreen } from '../../../navigation/useScreen';
import { useAppDispatch, useAppSelector } from '../../../store/store';
import { useRequest } from '../../../store/useRequest';
import { useOpenedEvent } from '../../../store/useUsageEvents';
import { isFilled } from '../../../utils/checks';
import { NoAccess } from '../../account/NoAccess';
import { getHasFeatureAccess, getIsAdmin } from '../../organizations/selectors';
import { useOrganization } from '../../organizations/useOrganization';
import { GuideDescriptionRich } from './GuideDescriptionRich';
import { fetchGuideDelete, fetchGuideGet } from './requests';
import { getGuideById } from './selectors';
import type { Guide } from './types';

type Props = ScreenProps<'PageOrganizationInformationGuideMain'>;

export default function PageOrganizationInformationGuideMain({ guideId, organizationId }: Props) {
  const { openModal } = useScreen();
  const { networkRef: networkId } = useOrganization(organizationId);
  const guide = useAppSelector((state) => getGuideById(state, guideId));
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'information'));
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const request = useRequest(fetchGuideGet, { guideId });
  const removal = useGuideRemoval(guideId);
  useOpenedEvent('AMPLITUDE_EVENT_INFORMATION_GUIDE_OPENED', { guide: guide?.id, networkId, organizationId });

  const isLoading = !guide && (request.isLoading || request.isRefreshing);
  const getBody = () => {
    if (!hasAccess) return <NoAccess />;
    if (isLoading || removal.isRunning) return <PageBodyLoader />;
    if (guide) return <GuideBody guide={guide} onDeleteTap={isAdmin ? removal.ask : undefined} />;
    return <GuideMissing isFailure={Boolean(request.error)} onRetry={request.refresh} />;
  };
  return (
    <>
      <NavBarForPages
        rightButtons={
          guide &&
          isAdmin && [
            editButton(
              'NAVBAR_BUTTON_INFORMATION_GUIDE_EDIT',
              () => openModal('ModalOrganizationGuideUpdate', { guide }),
              !removal.isRunning,
            ),
            deleteOnAndroid('NAVBAR_BUTTON_INFORMATION_GUIDE_DELETE', removal.ask, !removal.isRunning),
          ]
        }
      />
      {getBody()}
    </>
  );
}

function useGuideRemoval(guideId: string) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  const { close } = useScreen();
  const remove = useAction(async () => {
    await dispatch(fetchGuideDelete({ guideId }));
    await close();
  });
  const question = {
    text: intl.formatMessage({
      defaultMessage: 'Are you sure you want to delete this guide? This action is irreversible.',
    }),
    title: intl.formatMessage({ defaultMessage: 'Delete Guide' }),
  };
  return { ask: () => confirm(question, remove.run), isRunning: remove.isRunning };
}

interface GuideBodyProps {
  guide: Guide;
  onDeleteTap?: () => void;
}

function GuideBody({ guide, onDeleteTap }: GuideBodyProps) {
  return (
    <PageBodySafeAreaScrollView>
      <SectionTitle label={guide.title} noMarginTop />
      {isFilled(guide.description) && <GuideDescriptionRich guide={guide} />}
      {onDeleteTap && <SectionDelete isInMenuAndroid onTap={onDeleteTap} />}
    </PageBodySafeAreaScrollView>
  );
}

function GuideMissing({ isFailure, onRetry }: { isFailure: boolean; onRetry: () => void }) {
  const intl = useIntl();
  const { popToRoot } = useScreen();
  return isFailure ? (
    <PageBodyError
      onRetry={onRetry}
      text={intl.formatMessage({ defaultMessage: "Couldn't show guide. Check the internet and try again." })}
    />
  ) : (
    <PageBodyErrorNotFound
      onReturnToHomeTap={popToRoot}
      text={intl.formatMessage({ defaultMessage: 'This guide may not exist or may have been removed.' })}
    />
  );
}
