import { useIntl } from 'react-intl';
import { PageBodyLoader } from '../../components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '../../components/bodies/PageBodySafeAreaScrollView';
import { useConfirmation } from '../../components/feedback/useConfirmation';
import { useAction } from '../../components/helpers/useAction';
import { deleteOnAndroid, editButton } from '../../components/nav-bars/bar-buttons';
import { NavBarForPages } from '../../components/nav-bars/NavBarForPages';
import { SectionDelete } from '../../components/sections/SectionButton';
import { SectionRecord } from '../../components/sections/SectionRecord';
import { TextDescription } from '../../components/texts/TextDescription';
import { TextUniversalMedium } from '../../components/texts/TextUniversalMedium';
import type { ScreenProps } from '../../navigation/table';
import { useScreen } from '../../navigation/useScreen';
import { EXCEPTION_DESK_NOT_FOUND } from '../../store/error-types';
import { useAppDispatch, useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { NoAccess } from '../account/NoAccess';
import { fetchCompaniesGet } from '../community/companies/requests';
import { getCompaniesByOrganizationId } from '../community/companies/selectors';
import { RecordAbsent } from '../organizations/RecordAbsent';
import { getCreditsEmoji, getIsAdmin } from '../organizations/selectors';
import type { Organization } from '../organizations/types';
import { useOrganization } from '../organizations/useOrganization';
import { getDeskDetailsOverview } from './overview';
import { fetchDeskDelete, fetchDeskGet, fetchDeskTranslation } from './requests';
import { getDeskById } from './selectors';
import type { Desk } from './types';

type Props = ScreenProps<'PageOrganizationDeskDetails'>;

/** A desk as its administrators see it. */
export default function PageOrganizationDeskDetails({ deskId, organizationId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const organization = useOrganization(organizationId);
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const desk = useAppSelector((state) => getDeskById(state, deskId));
  const request = useRequest(fetchDeskGet, isAdmin ? { deskId } : undefined);
  useRequest(fetchCompaniesGet, isAdmin ? { organizationRef: organizationId } : undefined);
  const remove = useAction(async () => {
    await dispatch(fetchDeskDelete({ deskId }));
    await close();
  });

  const renderAbsence = () => {
    if (remove.isRunning) return <PageBodyLoader />;
    if (!isAdmin || !organization.deskBookingEnabled) return <NoAccess />;
    return (
      <RecordAbsent
        request={request}
        textMissing={intl.formatMessage({
          id: 'suite-page-organization-desk-details-no-desk',
          defaultMessage: 'This desk may not exist or may have been removed.',
        })}
        typeMissing={EXCEPTION_DESK_NOT_FOUND}
      />
    );
  };
  if (desk && isAdmin && organization.deskBookingEnabled && !remove.isRunning) {
    return <Details desk={desk} onDelete={remove.run} organization={organization} />;
  }
  return (
    <>
      <NavBarForPages />
      {renderAbsence()}
    </>
  );
}

interface DetailsProps {
  desk: Desk;
  onDelete: () => void;
  organization: Organization;
}

function Details({ desk, onDelete, organization }: DetailsProps) {
  const intl = useIntl();
  const confirm = useConfirmation();
  const { openModal } = useScreen();
  const companies = useAppSelector((state) => getCompaniesByOrganizationId(state, organization.id));
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const { description, id: deskId, imageUrl, locale, title } = desk;
  const question = {
    text: intl.formatMessage({
      id: 'alert-confirmation-organization-desk-delete-text',
      defaultMessage:
        'Are you sure you want to delete this desk? All desk bookings will be deleted without refunds. This action is irreversible.',
    }),
    title: intl.formatMessage({
      id: 'alert-confirmation-organization-desk-delete-title',
      defaultMessage: 'Delete Desk',
    }),
  };
  const askToDelete = () => confirm(question, onDelete);
  return (
    <>
      <NavBarForPages
        rightButtons={[
          editButton('NAVBAR_BUTTON_DESK_DETAILS_DESK_EDIT', () =>
            openModal('ModalOrganizationDeskEdit', { desk, organization }),
          ),
          deleteOnAndroid('NAVBAR_BUTTON_DESK_DETAILS_DESK_DELETE', askToDelete),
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
        <SectionDelete isInMenuAndroid onTap={askToDelete} />
      </PageBodySafeAreaScrollView>
    </>
  );
}
