import { act } from '@testing-library/react-native';
import { showModal } from '@/navigation/stacks';
import type { ModalName } from '@/navigation/table';
import { paths } from '../../e2e/paths';
import { changeTexts, chooseDate } from '../test/form';
import { changeOrganizationElsewhere, getSavedOrganization } from '../test/organizationElsewhere';
import { getTexts, openAlone } from '../test/pages';
import { renderScreen } from '../test/renderScreen';
import { tap } from '../test/tap';
import { isReading, startWalk } from '../test/walk';
import { fetchOrganizationLatest } from './organizations/requests';

const organizationId = 'old-brewery';
/** Events have their own zone, posts the reader's, and a location's texts say what they like. */
const others = /settings|display|event|stream|\/information/;
const pages = [
  ...paths.filter((path) => path.includes(organizationId) && !others.test(path)),
  // A plan is billed for days.
  `/suite/organizations/${organizationId}/community/bills/6-1`,
];

test('times are those of the location’s clocks, which in Kathmandu are 45 minutes off all others', async () => {
  const { fetchFromService, rest, store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  await changeOrganizationElsewhere(fetchFromService, organizationId, { timezoneId: 'Asia/Kathmandu' });
  await act(async () => store.dispatch(fetchOrganizationLatest({ organizationId })));
  const faults: string[] = [];
  let count = 0;
  for (const path of pages) {
    await openAlone(path);
    await rest();
    const times = getTexts().filter((text) => /\b\d{1,2}:\d\d\b/.test(text));
    count += times.length;
    faults.push(...times.filter((text) => /\b\d{1,2}:(00|30)\b/.test(text)).map((text) => `${path}: ${text}`));
  }
  expect(count).toBeGreaterThan(30);
  expect(faults).toEqual([]);
});

test('days are those of the location’s calendar, also while it is a day ahead of the phone’s', async () => {
  const { fetchFromService, open } = await startWalk('nora', new Date('2026-10-14T23:00:00Z'));
  // Whatever happens does so on the 15th, an hour or two after midnight in Berlin.
  globalThis.fetch = (async (url: string, init?: RequestInit) => {
    const answer = await fetchFromService(url, init);
    const text = (await answer.text())
      .replace(/"(\d{4}-\d\d)-\d\d"/g, '"$1-15"')
      .replace(/(\d{4}-\d\d)-\d\dT[\d:.]+Z/g, '$1-14T23:30:00.000Z')
      .replace(/\b1[78]\d{11}\b/g, (instant) => {
        const month = new Date(Number(instant)).toISOString().slice(0, 7);
        return String(Date.parse(`${month}-14T23:30Z`));
      });
    return new Response(text, answer);
  }) as typeof fetch;
  const faults: string[] = [];
  let count = 0;
  for (const path of pages) {
    await open(path);
    const days = getTexts().filter((text) => /[A-Z][a-z]{2,} 1[45]\b/.test(text));
    count += days.length;
    faults.push(...days.filter((text) => / 14\b/.test(text)).map((text) => `${path}: ${text}`));
  }
  expect(faults).toEqual([]);
  expect(count).toBeGreaterThan(30);
});

test.each<[what: string, form: ModalName, row: RegExp, button: string, instant: string]>([
  ['a booking is moved to a day', 'ModalOrganizationRoomBookingEdit', /^Date/, 'Save', '2026-10-26T11:00:00.000Z'],
  // A day without a time is the same everywhere.
  ['a desk’s booking is moved', 'ModalOrganizationDeskBookingEdit', /^Date/, 'Save', '2026-10-27T00:00:00.000Z'],
  ['a plan starts', 'ModalOrganizationCommunityUserPlanAssign', /^Start/, 'Assign', '2026-10-26T10:00:00.000Z'],
  ['a visitor comes', 'ModalOrganizationVisitCreate', /^Date/, 'Register', '2026-10-26T19:15:00.000Z'],
  ['an event ends', 'ModalOrganizationEventCreate', /^Ends/, 'Create', '2026-10-26T19:15:00.000Z'],
  ['an event starts', 'ModalOrganizationEventCreate', /^Starts/, 'Create', '2026-10-26T19:15:00.000Z'],
])(
  'when %s is chosen on the location’s clocks, 14 hours ahead of the phone’s',
  async (_, name, row, button, instant) => {
    const { fetchFromService, rest } = await startWalk('nora');
    await changeOrganizationElsewhere(fetchFromService, organizationId, { timezoneId: 'Pacific/Kiritimati' });
    const get = async (path: string) => (await fetchFromService(path)).json();
    const props = {
      ...(await get('/desk_bookings/v1.0/sample-desk-booking-7')),
      ...(await get('/memberships/v1.2/5')),
      ...(await get('/rooms/v1.0/linden-room')),
      booking: (await get('/room_bookings/v1.0/sample-booking-11')).roomBooking,
      onCreated: () => undefined,
      organization: await getSavedOrganization(fetchFromService, organizationId),
    };
    await act(async () => showModal({ name, openers: [], props }));
    await rest();
    await changeTexts();
    await tap(row);
    await chooseDate(new Date('2026-10-27T09:15Z'));
    let sent = '';
    globalThis.fetch = (async (url: string, init?: RequestInit) => {
      if (!isReading(init)) sent = String(init?.body);
      return fetchFromService(url, init);
    }) as typeof fetch;
    await tap(button);
    await rest();
    const instants = sent.match(/\b\d{13}\b|"\d{4}-\d\d-\d\d[^"]*"/g) ?? [];
    expect(instants.map((each) => new Date(JSON.parse(each)).toISOString())).toContain(instant);
  },
);
