/*
 * Feeds made-up reports and actions, full of secrets and personal details, to the two functions
 * that strip them. What must stay is checked as well, since a report without the error's type or
 * the record's id would be of little use.
 */
import { beforeSend, withoutPrivateFields } from './reporting';

const link = 'https://fernhill.example/suite/login?email=leo%40fernhill.example&hash=secret';

test('a report says what failed, and nothing with which somebody could sign in', () => {
  // The link also stands in quotes within a message. There the cut has to end at the closing
  // quote, so that the report remains valid JSON and the second address is cut separately.
  const report = beforeSend(
    {
      breadcrumbs: [
        { category: 'navigation', data: { from: '/', to: '/suite/login/?email=leo&hash=secret' } },
        { message: `"${link}" came before /suite/organizations/1/settings/integrations/stripe?credentials=secret` },
      ],
      request: { headers: { Referer: link }, url: link },
      type: undefined,
    },
    { originalException: { type: 'EXCEPTION_NO_INTERNET' } },
  );
  expect(report.extra).toEqual({ errorType: 'EXCEPTION_NO_INTERNET' });
  expect(report.request?.url).toBe('https://fernhill.example/suite/login');
  // Searching the whole report as text covers the header and the breadcrumbs at once.
  expect(JSON.stringify(report)).not.toMatch(/secret|leo/);
});

test('what is told of an action leaves out secrets and what tells who a person is', () => {
  // Fields go by a part of their name in any case: `visitorSurname` falls to `name`,
  // `calendarCode` to `code`, while `id` and `userRef` match nothing.
  const user = { about: 'Builds boats', email: 'leo@fernhill.example', id: 'leo', name: 'Leo', phoneNumber: '+49' };
  const visit = { id: 'v', visitorEmail: 'ida@fernhill.example', visitorName: 'Ida', visitorSurname: 'Holm' };
  const ticketActivity = { id: 't', text: 'My chair broke under me' };
  const roomBooking = { id: 'b', memo: 'Bring the contract', title: 'Job interview' };
  const payload = {
    roomBooking,
    ticketActivity,
    calendarCode: 'secret',
    paymentUrl: 'secret',
    user,
    userRef: 'leo',
    visits: [visit],
  };
  expect(withoutPrivateFields({ type: 'FETCH_SETTINGS_GET_SUCCESS', payload })).toEqual({
    payload: {
      roomBooking: { id: 'b' },
      ticketActivity: { id: 't' },
      user: { id: 'leo' },
      userRef: 'leo',
      visits: [{ id: 'v' }],
    },
    type: 'FETCH_SETTINGS_GET_SUCCESS',
  });
});
