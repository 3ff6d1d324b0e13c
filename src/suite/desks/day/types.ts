import type { useRequest } from '@/store/useRequest';
import type { Organization } from '@/suite/organizations/types';

type Request = Pick<ReturnType<typeof useRequest>, 'answer' | 'error' | 'isLoading' | 'isRefreshing'>;

/** What the page of a day has asked for, and shows. */
export interface DayProps {
  /** All bookings of the day. Until they are known, no seat is free and no list empty. */
  bookings: Request;
  /** Such as 2025-10-13. */
  date: string;
  desks: Request;
  organization: Organization;
  refresh: () => void;
}
