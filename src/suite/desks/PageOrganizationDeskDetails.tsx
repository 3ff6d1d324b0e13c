/*
 * Shows one desk with its picture, description and booking facts, and lets it be edited or
 * deleted. The page reads the desk from the store while a request asks for it, and chooses between
 * a loader, the details and a notice that the desk is absent. It also owns the deletion, so the
 * two delete controls inside the details merely call back to it and share one confirmation.
 */
import { useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { deleteOnAndroid, editButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { SectionRecord } from '@/components/sections/SectionRecord';
import { TextDescription } from '@/components/texts/TextDescription';
import { TextUniversalMedium } from '@/components/texts/TextUniversalMedium';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { RecordAbsent } from '@/suite/account/RecordAbsent';
import { fetchCompaniesGet } from '@/suite/community/companies/requests';
import { getCompaniesByOrganizationId } from '@/suite/community/companies/selectors';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useRecordDeletion } from '@/suite/organizations/useRecordDeletion';
import { getDeskDetailsOverview } from './overview';
import { fetchDeskDelete, fetchDeskGet, fetchDeskTranslation } from './requests';
import { getDeskById } from './selectors';
import type { Desk } from './types';

type Props = ScreenProps<'PageOrganizationDeskDetails'>;

/** A desk as its administrators see it. */
export default function PageOrganizationDeskDetails({ deskId, organizationId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const organization = useOrganization(organizationId);
  // Read by id from the store, so a desk that is already there shows without waiting for the
  // request, and a change to it in the store renders the page again.
  const desk = useAppSelector((state) => getDeskById(state, deskId));
  const request = useRequest(fetchDeskGet, { deskId });
  // The result isn't kept, as the companies reach the details through the store. A failure here
  // therefore doesn't keep the desk from showing.
  useRequest(fetchCompaniesGet, { organizationRef: organizationId });
  // The hook gets the texts to confirm with and the action to run. The page uses just two things
  // from it: ask, which starts with the question, and isRunning.
  const deletion = useRecordDeletion(
    {
      text: intl.formatMessage({
        id: 'alert-confirmation-organization-desk-delete-text',
        defaultMessage:
          'Are you sure you want to delete this desk? All desk bookings will be deleted without refunds. This action is irreversible.',
      }),
      title: intl.formatMessage({
        id: 'alert-confirmation-organization-desk-delete-title',
        defaultMessage: 'Delete Desk',
      }),
    },
    () => dispatch(fetchDeskDelete({ deskId })),
  );

  // Has to come before the check for the desk. Otherwise the edit and delete buttons would stay
  // usable during the deletion, and a desk that has already left the store would show as missing
  // while the deletion still runs.
  if (deletion.isRunning) return <PageBodyLoader />;
  // A desk in the store wins over the state of the request, so a failed reload doesn't take the
  // details away. The request matters once there is no desk to show.
  if (desk) return <Details desk={desk} onDelete={deletion.ask} organization={organization} />;
  return (
    <RecordAbsent
      request={request}
      textMissing={intl.formatMessage({
        id: 'suite-page-organization-desk-details-no-desk',
        defaultMessage: 'This desk may not exist or may have been removed.',
      })}
    />
  );
}

interface DetailsProps {
  desk: Desk;
  /**
   * Asks for confirmation first; calling it doesn't delete the desk by itself.
   */
  onDelete: () => void;
  organization: Organization;
}

/**
 * Kept apart from the page so that desk is never undefined here, and the selectors and the
 * destructuring below need no checks.
 */
function Details({ desk, onDelete, organization }: DetailsProps) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const companies = useAppSelector((state) => getCompaniesByOrganizationId(state, organization.id));
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // This locale is the one the description is written in. The language to translate into arrives
  // separately, as the argument of fetchTranslationGet.
  const { description, id: deskId, imageUrl, locale, title } = desk;
  return (
    <>
      <NavBarForPages
        rightButtons={[
          editButton('NAVBAR_BUTTON_DESK_DETAILS_DESK_EDIT', () =>
            openModal('ModalOrganizationDeskEdit', { desk, organization }),
          ),
          deleteOnAndroid('NAVBAR_BUTTON_DESK_DETAILS_DESK_DELETE', onDelete),
        ]}
      />
      <PageBodySafeAreaScrollView>
        <SectionRecord
          id={deskId}
          kind="desk"
          title={intl.formatMessage(
            { id: 'suite-page-organization-desk-details-about-title', defaultMessage: 'About {deskTitle}' },
            { deskTitle: title },
          )}
          url={imageUrl}
        >
          <TextDescription fetchTranslationGet={(to) => fetchDeskTranslation({ deskId, locale: to })} locale={locale}>
            {description}
          </TextDescription>
        </SectionRecord>
        <TextUniversalMedium>
          {getDeskDetailsOverview({ companies, creditsEmoji, intl, organization }, desk)}
        </TextUniversalMedium>
        <SectionDelete isInMenuAndroid onTap={onDelete} />
      </PageBodySafeAreaScrollView>
    </>
  );
}
