/*
 * Checks which step a person owes first when one thing is missing, and that nothing is owed when
 * all is there.
 */
import { getWelcomeStep } from './welcome';

const date = '2027-01-01T09:00:00.000Z';
const consents = { privacyConsentDate: date, termsConsentDate: date };

// Two blanks count as no name, and a consent may be null or absent.
test.each([
  ['the whole welcome without a privacy consent', { ...consents, privacyConsentDate: null }, 'Ada', 'STEP_1_WELCOME'],
  ['the profile without a name', consents, '  ', 'STEP_3_PROFILE'],
  ['the terms without their consent', { privacyConsentDate: date }, 'Ada', 'STEP_5_TERMS'],
  ['nothing when all is there', consents, 'Ada', undefined],
])('a person is asked for %s', (_case, settings, name, step) => {
  expect(getWelcomeStep({ ...settings, user: { id: 'ada', name } })).toBe(step);
});
