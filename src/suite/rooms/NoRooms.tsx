/*
 * Fills the page of rooms while there are none to list: the wording depends on the person's role,
 * and the caller's request and failure text go on to the shared body.
 */
import { defineMessage, useIntl } from 'react-intl';
import { PageBodyNoRecords } from '@/components/bodies/PageBodyNoRecords';
import type { RecordRequest } from '@/store/useRequest';

export const addRoom = defineMessage({
  id: 'suite-page-organization-bookings-main-button-add-room',
  defaultMessage: 'Add Room',
});

interface Props {
  /** Administrators are told to add one. */
  isAdmin: boolean;
  /**
   * Without it there is no button. The text depends on isAdmin alone, so the caller has to pass
   * the two in agreement.
   */
  onCreate?: () => void;
  request: RecordRequest;
  textFailed: string;
}

export function NoRooms({ isAdmin, onCreate, request, textFailed }: Props) {
  const intl = useIntl();
  return (
    <PageBodyNoRecords
      button={onCreate && { label: intl.formatMessage(addRoom), onTap: onCreate }}
      request={request}
      text={
        isAdmin
          ? intl.formatMessage({ defaultMessage: 'Add a room for members to easily find and book it.' })
          : intl.formatMessage({ defaultMessage: 'Easily find and book rooms.' })
      }
      textFailed={textFailed}
      title={intl.formatMessage({ defaultMessage: 'No Rooms' })}
    />
  );
}
