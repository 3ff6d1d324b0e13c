/*
 * Lists the desks of a location in a grid and offers to add one, both from the navigation bar and
 * from the page shown when there are none. What is displayed depends first on the desks in the
 * store, and the request adds its error or refreshing state to that. Creating a desk ends on the
 * same details page as tapping one.
 */
import { defineMessage, useIntl } from 'react-intl';
import { PageBodyNoRecords } from '@/components/bodies/PageBodyNoRecords';
import { GridPaged } from '@/components/lists/GridPaged';
import { textButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { displaySeatsLabel } from '@/suite/rooms/seats-label';
import { ButtonDesk, deskGrid } from './ButtonDesk';
import { fetchDesksGet } from './requests';
import { getDesksByOrganizationId } from './selectors';

/**
 * Defined outside the component because it is used in two forms: the navigation bar takes the
 * message itself, the empty page takes the formatted text.
 */
const addDesk = defineMessage({ id: 'suite-page-organization-desks-button-add-desk', defaultMessage: 'Add Desk' });

/** Every desk of a location, for its administrators. */
export default function PageOrganizationDesksAll({ organizationId }: ScreenProps<'PageOrganizationDesksAll'>) {
  const intl = useIntl();
  const { openModal, openPage } = useScreen();
  const organization = useOrganization(organizationId);
  const desks = useAppSelector((state) => getDesksByOrganizationId(state, organizationId));
  const request = useRequest(fetchDesksGet, { organizationId });

  // Serves a tap on a cell and also the creation modal's onCreated, so whoever adds a desk lands
  // on its details.
  const openDesk = (deskId: string) => openPage('PageOrganizationDeskDetails', { deskId, organizationId });
  const create = () => openModal('ModalOrganizationDeskCreate', { onCreated: openDesk, organization });

  const renderBody = () => {
    // Desks that are already known stay on the screen during a refresh or after a failed one, when
    // the grid gets the error and a way to retry. Without desks the request goes to
    // PageBodyNoRecords, together with one text for an empty list and one for a failure.
    if (desks.length > 0) {
      // The label counts the desk's seats regardless of bookings: a desk with four seats is
      // labelled with 4 even on a day when all are taken.
      return (
        <GridPaged
          {...deskGrid}
          error={request.error}
          items={desks}
          onRetry={request.refresh}
          refreshing={request.isRefreshing}
          renderCell={(desk) => (
            <ButtonDesk
              availabilityText={displaySeatsLabel(intl, desk.seats.length)}
              desk={desk}
              href={getHref('PageOrganizationDeskDetails', { deskId: desk.id, organizationId })}
              onTap={() => openDesk(desk.id)}
              organization={organization}
            />
          )}
        />
      );
    }
    return (
      <PageBodyNoRecords
        button={{ label: intl.formatMessage(addDesk), onTap: create }}
        request={request}
        text={intl.formatMessage({ defaultMessage: 'Add a desk for members to easily find and book it.' })}
        textFailed={intl.formatMessage({
          id: 'suite-page-organization-desks-all-get-failure',
          defaultMessage: "Couldn't show desks. Check the internet and try again.",
        })}
        title={intl.formatMessage({ id: 'suite-page-organization-desks-no-desk-title', defaultMessage: 'No Desks' })}
      />
    );
  };

  return (
    <>
      <NavBarForPages
        rightButtons={[{ ...textButton('NAVBAR_BUTTON_DESKS_ALL_DESK_CREATE', addDesk, create), iconAndroid: 'add' }]}
      />
      {renderBody()}
    </>
  );
}
