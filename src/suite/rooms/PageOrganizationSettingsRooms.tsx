/*
 * Puts together the settings for booking rooms: whether it is enabled, who sees it, and the days,
 * hours, period and free bookings. FeatureSettings makes the frame and hands its children one
 * settings object, through which each section reads and changes its own values. The choice of free
 * bookings is defined here, the other sections elsewhere.
 */
import { defineMessages, useIntl } from 'react-intl';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import type { ScreenProps } from '@/navigation/table';
import { FeatureSettings } from '@/suite/settings/FeatureSettings';
import type { Settings } from '@/suite/settings/OrganizationSettings';
import { SectionBookingDays, SectionBookingPeriod } from '@/suite/settings/SectionsBooking';
import { getKeys } from '@/utils/keys';
import { SectionHours } from './SectionHours';

/** Rooms are open all day until somebody says otherwise. */
const defaults = { roomBookingFromTime: '0:0:00', roomBookingUntilTime: '24:0:00' };

/**
 * The strings given to isEnabled and visibility, like the keys of defaults, are names of settings
 * and not values or labels, so they have to match the organization's fields.
 */
export default function PageOrganizationSettingsRooms(props: ScreenProps<'PageOrganizationSettingsRooms'>) {
  const intl = useIntl();
  return (
    <FeatureSettings
      {...props}
      defaults={defaults}
      isEnabled="roomBookingEnabled"
      label={intl.formatMessage({ defaultMessage: 'Rooms' })}
      textHelper={intl.formatMessage({ defaultMessage: 'Members can book rooms.' })}
      visibility="roomsVisibilityType"
    >
      {(settings) => (
        <>
          <SectionBookingDays bookable="roomBooking" settings={settings} />
          <SectionHours {...settings} />
          <SectionBookingPeriod bookable="roomBooking" settings={settings} />
          <SectionFreeBookings {...settings} />
        </>
      )}
    </FeatureSettings>
  );
}

/**
 * The keys serve twice, as the values that the setting can take and as the way to their labels.
 * SectionFreeBookings makes its items from them, so an entry added here becomes an option in the
 * picker.
 */
const limits = defineMessages({
  ORGANIZATION_ROOM_BOOK_FOR_FREE_ONE_ACTIVE: {
    id: 'suite-page-organization-settings-bookings-room-book-for-free-one-active',
    defaultMessage: 'One Active',
  },
  ORGANIZATION_ROOM_BOOK_FOR_FREE_UNLIMITED: {
    id: 'suite-page-organization-settings-bookings-room-book-for-free-unlimited',
    defaultMessage: 'Unlimited',
  },
});

/**
 * Spreading select ties the picker to roomBookForFree. As the items come from the keys of limits,
 * the lookup of a label can't miss.
 */
function SectionFreeBookings({ select }: Settings) {
  const intl = useIntl();
  return (
    <SectionGroupSelect
      {...select('roomBookForFree')}
      items={getSelectItems(getKeys(limits), (limit) => intl.formatMessage(limits[limit]))}
      label={intl.formatMessage({
        id: 'suite-page-organization-settings-bookings-room-book-for-free',
        defaultMessage: 'Book for Free',
      })}
      modeAndroid="dialog"
      textHelper={intl.formatMessage({
        defaultMessage:
          'Members can either create unlimited number of free bookings or only one active free booking at a time.',
      })}
    />
  );
}
