import { defineMessage } from 'react-intl';
import { useScreen } from '@/navigation/useScreen';
import type { Organization } from '@/suite/organizations/types';

export const createEvent = defineMessage({
  id: 'suite-page-organization-events-button-add-event',
  defaultMessage: 'Create Event',
});

/** Opens the form of a new event, and then the event. `refresh` puts it into the list as well. */
export function useEventCreation(organization: Organization, refresh: () => void) {
  const { openModal, openPage } = useScreen();
  const onCreated = (eventId: string) => {
    refresh();
    openPage('PageOrganizationEventDetails', { eventId, organizationId: organization.id });
  };
  return () => openModal('ModalOrganizationEventCreate', { onCreated, organization });
}
