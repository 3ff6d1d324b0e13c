/*
 * Turns a tap on a calendar's free time into an open booking form. The proposal comes first, then
 * the haptic feedback, then the form, which is opened from within `withSignIn`.
 */
import { useAction } from '@/components/helpers/useAction';
import { useScreen } from '@/navigation/useScreen';
import { triggerHapticFeedback } from '@/platform/haptics';
import { useAppStore } from '@/store/store';
import { useWithSignIn } from '@/suite/account/sign-in/useWithSignIn';
import { getIsAdmin } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { type FreeTimeTap, getBookingProposal } from './proposals';

/** Opens the booking form with the time that was tapped, or says why it can't be booked. */
export function useBookFreeTime(organization: Organization) {
  const store = useAppStore();
  const withSignIn = useWithSignIn();
  const { openModal } = useScreen();
  const { run } = useAction((tap: FreeTimeTap) => {
    // Read at the tap, like the clock below, so that neither is as old as the last render.
    const isAdmin = getIsAdmin(store.getState(), organization.id);
    // Throws for a time that can't be booked, so that no feedback and no form follow.
    const { dateStart, durationMsec } = getBookingProposal(tap, { isAdmin, now: Date.now(), organization });
    triggerHapticFeedback();
    withSignIn(() =>
      openModal('ModalOrganizationRoomBookingCreate', {
        bookingInitialDurationMsec: durationMsec,
        date: dateStart,
        organizationId: organization.id,
        roomId: tap.column.room.id,
      }),
    );
  });
  return run;
}
