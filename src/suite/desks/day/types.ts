import type { RecordRequest } from '@/store/useRequest';
import type { Organization } from '@/suite/organizations/types';

/** What the page of a day has asked for, and shows. */
export interface DayProps {
  /** All bookings of the day. Until they are known, no seat is free and no list empty. */
  bookings: { isFailure: boolean; isKnown: boolean };
  /** Such as 2025-10-13. */
  date: string;
  desks: RecordRequest;
  isRefreshing: boolean;
  organization: Organization;
  refresh: () => void;
}
