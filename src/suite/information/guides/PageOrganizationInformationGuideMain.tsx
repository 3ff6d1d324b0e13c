/*
 * Shows one guide from the store, and lets administrators edit or delete it. The request fills the
 * store and the selector reads from it, so the page renders again once the guide arrives, is
 * updated or is removed. What is shown is decided in a fixed order: a running deletion, then an
 * absent guide, then the guide itself.
 */
import { useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { deleteOnAndroid, editButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { SectionTitle } from '@/components/sections/SectionTitle';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { RecordAbsent } from '@/suite/account/RecordAbsent';
import { getIsAdmin } from '@/suite/organizations/selectors';
import { useRecordDeletion } from '@/suite/organizations/useRecordDeletion';
import { isFilled } from '@/utils/checks';
import { GuideDescriptionRich } from './GuideDescriptionRich';
import { fetchGuideDelete, fetchGuideGet } from './requests';
import { getGuideById } from './selectors';

type Props = ScreenProps<'PageOrganizationInformationGuideMain'>;

export default function PageOrganizationInformationGuideMain({ guideId, organizationId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { openModal } = useScreen();
  const guide = useAppSelector((state) => getGuideById(state, guideId));
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  // The page never reads the guide from this request. It matters here only while the store has no
  // guide, when RecordAbsent gets it.
  const request = useRequest(fetchGuideGet, { guideId });
  // Only describes the question and the request; the buttons start it through `deletion.ask`.
  const deletion = useRecordDeletion(
    {
      text: intl.formatMessage({
        defaultMessage: 'Are you sure you want to delete this guide? This action is irreversible.',
      }),
      title: intl.formatMessage({ defaultMessage: 'Delete Guide' }),
    },
    () => dispatch(fetchGuideDelete({ guideId })),
  );

  // Has to stay ahead of the check for an absent guide. A successful deletion takes the guide out
  // of the store, and the page could otherwise say that it is missing while the deletion is still
  // finishing.
  if (deletion.isRunning) return <PageBodyLoader />;
  // A stored guide is shown even if the request is still loading or has failed.
  if (!guide) {
    return (
      <RecordAbsent
        request={request}
        textFailed={intl.formatMessage({ defaultMessage: "Couldn't show guide. Check the internet and try again." })}
        textMissing={intl.formatMessage({ defaultMessage: 'This guide may not exist or may have been removed.' })}
      />
    );
  }
  // Members get `false` in place of the bar buttons and of the delete section. For administrators,
  // the Android bar button and the section share one `ask`, so both lead to the same question. The
  // update modal gets the guide as it is in the store at this render.
  return (
    <>
      <NavBarForPages
        rightButtons={
          isAdmin && [
            editButton('NAVBAR_BUTTON_INFORMATION_GUIDE_EDIT', () =>
              openModal('ModalOrganizationGuideUpdate', { guide }),
            ),
            deleteOnAndroid('NAVBAR_BUTTON_INFORMATION_GUIDE_DELETE', deletion.ask),
          ]
        }
      />
      <PageBodySafeAreaScrollView>
        <SectionTitle label={guide.title} noMarginTop />
        {isFilled(guide.description) && <GuideDescriptionRich guide={guide} />}
        {isAdmin && <SectionDelete isInMenuAndroid onTap={deletion.ask} />}
      </PageBodySafeAreaScrollView>
    </>
  );
}
