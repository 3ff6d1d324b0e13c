/*
 * Shows one room to people who have access to it, and lets administrators edit and delete it. The
 * page component reads the room from the store while a request asks for it, and picks between the
 * room, a loader and RoomAbsent. RoomForAdmin wraps the same RoomBody that members see, so both
 * roles read the same details. The bar's delete button and the section at the end share one
 * confirmation, whose running state also decides what the page renders.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { COLUMN, EDGE, RADIUS } from '@/components/layout/sizes';
import { RecordPicture } from '@/components/media/RecordPicture';
import { deleteOnAndroid, editButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { TextDescription } from '@/components/texts/TextDescription';
import { TextUniversalMedium } from '@/components/texts/TextUniversalMedium';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { fetchCompaniesGet } from '@/suite/community/companies/requests';
import { getCompaniesByOrganizationId } from '@/suite/community/companies/selectors';
import { getCreditsEmoji, getIsAdmin } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useRecordDeletion } from '@/suite/organizations/useRecordDeletion';
import { getRoomDetailsOverview } from './overview';
import { RoomAbsent } from './RoomAbsent';
import { fetchRoomDelete, fetchRoomGet, fetchRoomTranslation } from './requests';
import { getHasRoomAccess, getRoomById } from './selectors';
import type { Room } from './types';

interface Props extends ScreenProps<'PageOrganizationRoomDetails'> {
  /** Takes out what else shows the room, such as its calendar under this page. */
  onDeleted?: () => void;
}

export default function PageOrganizationRoomDetails({ onDeleted, organizationId, roomId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const organization = useOrganization(organizationId);
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  // The page keeps no copy of the room: a change saved in the edit modal shows up through this
  // selector, with nothing handed back by the modal.
  const room = useAppSelector((state) => getRoomById(state, roomId));
  const hasAccess = useAppSelector((state) => getHasRoomAccess(state, organizationId, roomId));
  const request = useRequest(fetchRoomGet, { roomId });
  // Hooks have to run in the same order on each render, so the role is checked in the argument and
  // not around the call: members pass undefined in place of parameters.
  useRequest(fetchCompaniesGet, isAdmin ? { organizationRef: organizationId } : undefined);
  const deletion = useRecordDeletion(
    {
      text: intl.formatMessage({
        id: 'alert-confirmation-organization-property-delete-text',
        defaultMessage:
          'Are you sure you want to delete this room? All bookings will be deleted without refunds. This action is irreversible.',
      }),
      title: intl.formatMessage({
        id: 'alert-confirmation-organization-property-delete-title',
        defaultMessage: 'Delete Room',
      }),
    },
    async () => {
      await dispatch(fetchRoomDelete({ roomId }));
      // Comes after the awaited request, so if the dispatch rejects, whatever else shows the room
      // stays where it is.
      onDeleted?.();
    },
  );

  // A running deletion hides the room at once. Should the room leave the store before the deletion
  // has ended, the loader still stands here, and not the message that the room may not exist.
  if (room && hasAccess && !deletion.isRunning) {
    const props = { organization, room };
    return isAdmin ? <RoomForAdmin {...props} onDelete={deletion.ask} /> : <RoomBody {...props} />;
  }
  // A room that is in the store but failed the access check makes isKnown true, which leads to the
  // view for no access. With no room in the store, the request goes along to the view of an absent
  // record.
  return deletion.isRunning ? <PageBodyLoader /> : <RoomAbsent isKnown={room !== undefined} request={request} />;
}

interface RoomProps {
  organization: Organization;
  room: Room;
}

/**
 * The children come last inside the scroll view, so the administrator's delete section scrolls
 * along with the details.
 */
function RoomBody({ children, organization, room }: RoomProps & { children?: React.ReactNode }) {
  const intl = useIntl();
  const companies = useAppSelector((state) => getCompaniesByOrganizationId(state, organization.id));
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // This locale is the one stored with the room and goes with its description; the language to
  // translate into arrives separately, as the argument of fetchTranslationGet.
  const { description, id: roomId, imageUrl, locale, title } = room;
  return (
    <PageBodySafeAreaScrollView>
      <View style={styles.column}>
        <View style={styles.picture}>
          <RecordPicture id={roomId} url={imageUrl} />
        </View>
      </View>
      <SectionTitle
        label={intl.formatMessage(
          { id: 'suite-page-organization-bookings-property-details-title', defaultMessage: 'About {propertyName}' },
          { propertyName: title },
        )}
      />
      <TextDescription fetchTranslationGet={(to) => fetchRoomTranslation({ locale: to, roomId })} locale={locale}>
        {description}
      </TextDescription>
      <TextUniversalMedium>
        {getRoomDetailsOverview({ companies, creditsEmoji, intl, organization }, room)}
      </TextUniversalMedium>
      {children}
    </PageBodySafeAreaScrollView>
  );
}

/** The same with the ways to change and to delete the room. */
function RoomForAdmin({ onDelete, organization, room }: RoomProps & { onDelete: () => void }) {
  // The bar's edit button passes on the room object of the current render, so the form starts from
  // the state that the page shows.
  const { openModal } = useScreen();
  return (
    <>
      <NavBarForPages
        rightButtons={[
          editButton('NAVBAR_BUTTON_ROOM_EDIT_OPEN', () =>
            openModal('ModalOrganizationRoomEdit', { organization, room }),
          ),
          deleteOnAndroid('NAVBAR_BUTTON_ROOM_DELETE', onDelete),
        ]}
      />
      <RoomBody organization={organization} room={room}>
        <SectionDelete isInMenuAndroid onTap={onDelete} />
      </RoomBody>
    </>
  );
}

/**
 * The radius is set on the wrapper and not on the picture, so overflow has to be hidden for the
 * corners to clip what is inside.
 */
const styles = StyleSheet.create({
  column: { ...COLUMN, paddingHorizontal: EDGE, paddingTop: 8 },
  picture: { borderRadius: RADIUS, overflow: 'hidden' },
});
