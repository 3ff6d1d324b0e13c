/*
 * Checks that switching a feature on is enough to open it to the ordinary members of a new
 * location. Each case creates a location, finds the feature closed, posts its flag as true and
 * finds it open.
 */
import { hasFeatureAccess } from '@/suite/organizations/rules';
import { createSend } from '../fetch';
import { createService } from '../index';

test.each([
  ['benefits', 'benefitsEnabled'],
  ['desks', 'deskBookingEnabled'],
  ['events', 'eventsEnabled'],
  ['rooms', 'roomBookingEnabled'],
  ['services', 'servicesEnabled'],
  ['streamPosting', 'streamEnabled'],
  ['support', 'supportEnabled'],
  ['visitors', 'visitorsEnabled'],
] as const)('members of a new location have its %s as soon as they are switched on', async (feature, isEnabled) => {
  const nora = createSend(createService(), 'nora');
  const draft = { currencyCode: 'EUR', locale: 'en', networkRef: '', timezoneId: 'Europe/Berlin', title: 'Mill' };
  const { organization: created } = await nora('POST', '/organizations/v1.3', { organization: draft });
  // The membership is made up on the spot, so the rule is tested without anybody joining.
  const hasAccess = (organization: typeof created) =>
    hasFeatureAccess(feature, { organization, roleType: 'MEMBER_ROLE_TYPE', userRef: 'leo' });
  // Without this check, a feature that is open from the start would pass too.
  expect(hasAccess(created)).toBe(false);
  const path = `/organizations/v1.3/${created.id}`;
  const { organization } = await nora('POST', path, { organization: { ...created, [isEnabled]: true } });
  expect(hasAccess(organization)).toBe(true);
});
