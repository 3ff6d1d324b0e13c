import type { AvailabilityStatus } from '../availability';

interface StatusColors {
  /** Under blocks and the schedule, and what stands on the light one. */
  dark: string;
  /** Covers the whole display. */
  light: string;
  /** Where white would be lost on the light one. */
  text?: string;
}

/** They are the same by day and by night, so that people know them from afar. */
export const statusColors: Record<AvailabilityStatus, StatusColors> = {
  AVAILABILITY_STATUS_BUSY: { dark: '#5E0218', light: '#E7043C' },
  AVAILABILITY_STATUS_FREE: { dark: '#00321A', light: '#00994D' },
  AVAILABILITY_STATUS_SOON: { dark: '#65440E', light: '#F5A623', text: '#3D2600' },
  AVAILABILITY_STATUS_UNAVAILABLE: { dark: '#5E5E5E', light: '#E6E6E6', text: '#5E5E5E' },
};

export const COLOR_TEXT = '#ffffff';
