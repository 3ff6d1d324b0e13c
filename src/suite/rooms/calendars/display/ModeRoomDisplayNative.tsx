/*
 * Decides what a tablet in display mode shows. Without a session that is the request to log in,
 * after a refusal an explanation, before the first answer a loader, and otherwise the sign itself.
 * `useBookingsOfToday` supplies the bookings and the reasons for not having them, and its
 * `setCheckedIn` goes down to the sign, so that a check-in shows in the same bookings. Apart from
 * that the room is fetched anew once a day.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { Display } from '@/navigation/Display';
import { useKeepAwake } from '@/platform/keep-awake';
import { EXCEPTION_ROOM_NOT_FOUND } from '@/store/error-types';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { PageBodyLoginRequired } from '@/suite/account/sign-in/PageBodyLoginRequired';
import type { Organization } from '@/suite/organizations/types';
import { getIsSignedIn } from '@/suite/people/selectors';
import { convertFromDaysToMsec } from '@/utils/units';
import { fetchRoomGet } from '../../requests';
import type { Room } from '../../types';
import { RoomDisplayDefault } from './RoomDisplayDefault';
import { useBookingsOfToday } from './useBookingsOfToday';

interface Props {
  organization: Organization;
  room: Room;
}

/** The display runs for months; meanwhile the room gets another name. */
function useDailyRefresh(roomId: string) {
  const dispatch = useAppDispatch();
  // An effect event sees the latest `roomId` and `dispatch`, although the effect below runs only
  // once and its timer is never set anew. A failed request is dropped: the room as last known
  // stays, and the next try comes a day later.
  const refresh = useEffectEvent(() => {
    dispatch(fetchRoomGet({ roomId })).catch(() => undefined);
  });
  useEffect(() => {
    refresh();
    // The first tick comes only after a whole day, hence the call before it.
    const timer = setInterval(refresh, convertFromDaysToMsec(1));
    return () => clearInterval(timer);
  }, []);
}

/** Turns a tablet at the room's door into its sign. There is no way back: whoever passes by can tap it. */
export default function ModeRoomDisplayNative({ organization, room }: Props) {
  useDailyRefresh(room.id);
  const isSignedIn = useAppSelector(getIsSignedIn);
  // Called above the choice by session, so its state outlives a sign-out and the sign can return
  // without being opened again. A refusal outweighs everything else it returns, and `isUnknown`
  // outweighs bookings that are still held: they are then withheld from the sign.
  const { bookings, isUnknown, refusal, setCheckedIn } = useBookingsOfToday(organization, room.id);
  return (
    <Display>
      {isSignedIn ? (
        <>
          {refusal ? <RoomDisplayInvalid isRoomGone={refusal === EXCEPTION_ROOM_NOT_FOUND} /> : <Awake />}
          {!refusal && !bookings && !isUnknown && <PageBodyLoader />}
          {!refusal && (bookings || isUnknown) && (
            <RoomDisplayDefault
              bookings={isUnknown ? undefined : bookings}
              onCheckedIn={setCheckedIn}
              organization={organization}
              room={room}
            />
          )}
        </>
      ) : (
        <PageBodyLoginRequired />
      )}
    </Display>
  );
}

/**
 * A hook can't be called under a condition, but a component can be rendered under one. This one is
 * mounted only while somebody is signed in and nothing has been refused.
 */
function Awake() {
  useKeepAwake();
  return null;
}

/**
 * Both cases share the title; only the text tells a missing room from other refusals.
 */
function RoomDisplayInvalid({ isRoomGone }: { isRoomGone: boolean }) {
  const intl = useIntl();
  return (
    <PageBodyError
      text={
        isRoomGone
          ? intl.formatMessage({
              id: 'suite-modal-organization-bookings-property-display-error-no-room-access-text',
              defaultMessage:
                'The room was removed or the logged-in user lost an administrator role. To access the room display mode log in with the administrator account.',
            })
          : intl.formatMessage({
              id: 'suite-modal-organization-bookings-property-display-error-no-workspace-access-text',
              defaultMessage:
                'The location was removed or the logged-in user lost an administrator role. To access the room display mode log in with the administrator account.',
            })
      }
      title={intl.formatMessage({
        id: 'suite-modal-organization-bookings-property-display-error-title',
        defaultMessage: 'No Access to Room Display',
      })}
    />
  );
}
