/*
 * Shows a grid of desks with a free seat on one day, or a single notice in their place. Two
 * requests meet here: the desks, and the day's bookings, whose seats getDesksByDate takes away
 * from them. getNotice decides whether that result can be shown yet, and why not. Tapping a desk
 * goes through withSignIn to the booking modal, and administrators also get a way to all desks.
 */
import { useIntl } from 'react-intl';
import { ButtonTextSmall } from '@/components/buttons/ButtonTextSmall';
import { BUTTON_3_LINES_HEIGHT } from '@/components/layout/sizes';
import { ListItemLoader } from '@/components/list-items/ListItemLoader';
import { GridPaged } from '@/components/lists/GridPaged';
import { SectionHeader } from '@/components/sections/SectionHeader';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useWithSignIn } from '@/suite/account/sign-in/useWithSignIn';
import { getIsAdmin } from '@/suite/organizations/selectors';
import { useNow } from '@/utils/useNow';
import { ButtonDesk, deskGrid } from '../ButtonDesk';
import { getDesksByDate } from '../bookings/selectors';
import { getDayClosure } from '../rules';
import { getDesksByOrganizationId } from '../selectors';
import { BookingsFailure, DayFailure, DayNotice } from './DayNotice';
import type { DayProps } from './types';

/** The desks that still have a free seat on the day. */
export function DesksOfDay({ bookings, date, desks, isRefreshing, organization, refresh }: DayProps) {
  const intl = useIntl();
  const now = useNow();
  const { openModal, openPage } = useScreen();
  const withSignIn = useWithSignIn();
  const organizationId = organization.id;
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  // Asked separately because an empty desksFree can't tell a location without desks from one whose
  // seats are all taken.
  const hasDesks = useAppSelector((state) => getDesksByOrganizationId(state, organizationId).length > 0);
  // Worked out from whatever bookings the store holds, so it may count too many free seats until
  // bookings.isKnown.
  const desksFree = useAppSelector((state) => getDesksByDate(state, organizationId, date));
  const closure = getDayClosure(organization, date, { isAdmin, now });

  // The new desk's id exists only once the modal has created it, so its page is opened from the
  // callback.
  const create = () =>
    openModal('ModalOrganizationDeskCreate', {
      onCreated: (deskId) => openPage('PageOrganizationDeskDetails', { deskId, organizationId }),
      organization,
    });

  /** In place of the desks, if anything. */
  const getNotice = () => {
    // The checks below run in a fixed order: no desks, unknown bookings, no free seat, closed day.
    // Testing for free seats before the bookings are known would judge the day by incomplete data.
    // A day that is both full and closed reads "Fully booked".
    const loader = <ListItemLoader styleHeight={BUTTON_3_LINES_HEIGHT} />;
    if (!hasDesks) {
      // A running request goes before an error, so a retry shows the loader even if the last error
      // is still set.
      if (desks.isLoading || desks.isRefreshing) return loader;
      if (desks.error) {
        return (
          <DayFailure
            onRetry={refresh}
            text={intl.formatMessage({
              id: 'suite-page-organization-desks-main-get-failure',
              defaultMessage: "Couldn't show desks. Check the internet and try again.",
            })}
          />
        );
      }
      const label = intl.formatMessage({
        id: 'suite-page-organization-desks-main-button-add-desk',
        defaultMessage: 'Add Desk',
      });
      // Everybody reads "No Desks", but only administrators get the button to add one.
      return (
        <DayNotice
          button={isAdmin ? { label, onTap: create } : undefined}
          text={intl.formatMessage({ id: 'suite-page-organization-desks-main-no-desks', defaultMessage: 'No Desks' })}
        />
      );
    }
    if (!bookings.isKnown) return bookings.isFailure ? <BookingsFailure onRetry={refresh} /> : loader;
    // The selector drops desks with nothing to offer: one with 4 seats, all 4 taken, is gone from
    // the list. Desks without seats drop out as well.
    if (desksFree.length === 0) {
      return (
        <DayNotice
          text={intl.formatMessage({
            id: 'suite-page-organization-desks-main-section-desks-empty',
            defaultMessage: 'Fully booked',
          })}
        />
      );
    }
    // An open day gives no closure, hence no notice, and that lets the desks through.
    return closure && <DayNotice text={intl.formatMessage(closure)} />;
  };

  // A notice empties the grid even when desksFree has entries, as on a closed day with free seats.
  const notice = getNotice();
  // A desk error is handed to the grid only when there are desks. Without them the notice already
  // tells of it.
  return (
    <GridPaged
      {...deskGrid}
      error={hasDesks ? desks.error : undefined}
      items={notice ? [] : desksFree}
      ListEmptyComponent={notice}
      ListHeaderComponent={
        <SectionHeader
          buttonRight={
            isAdmin && (
              <ButtonTextSmall
                href={getHref('PageOrganizationDesksAll', { organizationId })}
                label={intl.formatMessage({ defaultMessage: 'See All' })}
                onTap={() => openPage('PageOrganizationDesksAll', { organizationId })}
              />
            )
          }
          isFirst
          label={intl.formatMessage({ defaultMessage: 'Desks' })}
        />
      }
      listKey={date}
      onRefresh={refresh}
      refreshing={isRefreshing}
      renderCell={(desk) => (
        <ButtonDesk
          availabilityText={intl.formatMessage(
            {
              id: 'suite-page-organization-desks-main-section-bookings-seats-available',
              defaultMessage: '{seatsAvailable} / {seats} available',
            },
            { seats: desk.seats.length, seatsAvailable: desk.seatsAvailable.length },
          )}
          desk={desk}
          onTap={() =>
            withSignIn(() => openModal('ModalOrganizationDeskBookingCreate', { date, deskId: desk.id, organizationId }))
          }
          organization={organization}
        />
      )}
    />
  );
}
