import type { Organization, VisibilityType } from '@/suite/organizations/types';
import { getKeys } from '@/utils/keys';
import {
  convertFromHoursToMsec,
  convertFromMinToMsec,
  convertFromMsecToHours,
  convertFromMsecToMin,
} from '@/utils/units';

/** "17:30:00" as the time since midnight; nothing for a text that holds no time. */
function parseTimeOfDay(text: string | null | undefined): number | undefined {
  const [hours = Number.NaN, minutes = Number.NaN] = (text ?? '').split(':').map(Number);
  const msec = convertFromHoursToMsec(hours) + convertFromMinToMsec(minutes);
  return Number.isNaN(msec) ? undefined : msec;
}

/** When rooms open and close. Without hours they are open all day. */
export const getBookingHours = ({ roomBookingFromTime, roomBookingUntilTime }: Partial<Organization>) => ({
  from: parseTimeOfDay(roomBookingFromTime) ?? 0,
  until: parseTimeOfDay(roomBookingUntilTime) ?? convertFromHoursToMsec(24),
});

/** The end of a day has the hour 24. */
export function formatTimeOfDay(msec: number): string {
  const hours = Math.floor(convertFromMsecToHours(msec));
  return `${hours}:${convertFromMsecToMin(msec) - 60 * hours}:00`;
}

/** Who may do something with the stream, from the fewest people to everybody. */
export const streamLevels = ['admins', 'members', 'networkMembers', 'public'] as const;
export type StreamLevel = (typeof streamLevels)[number];
type Level = VisibilityType | undefined;

// Both pass over what is no level of the stream.
const getNarrowest = (level: StreamLevel, ...others: Level[]) =>
  streamLevels.find((each) => each === level || others.includes(each)) ?? level;
const getWidest = (level: StreamLevel, ...others: Level[]) =>
  [...streamLevels].reverse().find((each) => each === level || others.includes(each)) ?? level;

export type StreamField =
  'streamCommentPermissionType' | 'streamCommentsVisibilityType' | 'streamPostPermissionType' | 'streamVisibilityType';

/** What else changes with a level: nobody posts or comments who can't read, nobody comments who can't read comments. */
const dependents: Record<StreamField, (level: StreamLevel, organization: Organization) => Partial<Organization>> = {
  streamCommentPermissionType: (level, { streamCommentsVisibilityType, streamVisibilityType }) => ({
    streamCommentsVisibilityType: getWidest(level, streamCommentsVisibilityType),
    streamVisibilityType: getWidest(level, streamVisibilityType),
  }),
  streamCommentsVisibilityType: (level, { streamCommentPermissionType, streamVisibilityType }) => ({
    streamCommentPermissionType: getNarrowest(level, streamCommentPermissionType),
    streamVisibilityType: getWidest(level, streamVisibilityType),
  }),
  streamPostPermissionType: (level, { streamVisibilityType }) => ({
    streamVisibilityType: getWidest(level, streamVisibilityType),
  }),
  streamVisibilityType: (
    level,
    { streamCommentPermissionType, streamCommentsVisibilityType, streamPostPermissionType },
  ) => ({
    streamCommentPermissionType: getNarrowest(level, streamCommentsVisibilityType, streamCommentPermissionType),
    streamCommentsVisibilityType: getNarrowest(level, streamCommentsVisibilityType),
    streamPostPermissionType: getNarrowest(level, streamPostPermissionType),
  }),
};

/** All that changes when one level of the stream is chosen. */
export function getStreamChanges(organization: Organization, field: StreamField, level: StreamLevel) {
  const others = dependents[field](level, organization);
  const changed = getKeys(others).filter((key) => others[key] !== organization[key]);
  return { ...Object.fromEntries(changed.map((key) => [key, others[key]])), [field]: level } as Partial<Organization>;
}
