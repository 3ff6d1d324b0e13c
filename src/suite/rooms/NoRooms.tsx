import { defineMessage, useIntl } from 'react-intl';
import { PageBodyNoData } from '../../components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '../../components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '../../components/buttons/ButtonsBigWrapper';

export const addRoom = defineMessage({
  id: 'suite-page-organization-bookings-main-button-add-room',
  defaultMessage: 'Add Room',
});

interface Props {
  /** Administrators are told to add one. */
  isAdmin: boolean;
  onCreate?: () => void;
  onRefresh: () => void;
}

export function NoRooms({ isAdmin, onCreate, onRefresh }: Props) {
  const intl = useIntl();
  return (
    <PageBodyNoData
      button={
        onCreate && (
          <ButtonsBigWrapper>
            <ButtonBigPrimary label={intl.formatMessage(addRoom)} onTap={onCreate} />
          </ButtonsBigWrapper>
        )
      }
      onRefresh={onRefresh}
      text={
        isAdmin
          ? intl.formatMessage({ defaultMessage: 'Add a room for members to easily find and book it.' })
          : intl.formatMessage({ defaultMessage: 'Easily find and book rooms.' })
      }
      title={intl.formatMessage({ defaultMessage: 'No Rooms' })}
    />
  );
}
