import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { loseAnswer } from '@/test/loseAnswer';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createSend } from '../../../service/fetch';

const organizationId = 'old-brewery';
const DAY = 24 * 60 * 60 * 1000;

async function type(label: string, text: string) {
  const field = await screen.findByLabelText(label);
  await act(async () => fireEvent.changeText(field, text));
}

test('a host registers a guest, who gets a code by mail, and calls the visit off', async () => {
  const { mails } = await renderScreen('PageOrganizationVisitorsMain', { organizationId }, { as: 'leo' });
  await tap('Register Visit');
  await type('First Name', 'Ines');
  await type('Last Name', 'Okafor');
  await type('Email', ' ines.okafor@example.com ');
  await tap('Register');
  expect(await screen.findByText('Ines Okafor')).toBeTruthy();
  expect(mails).toEqual([{ code: expect.stringMatching(/^\d{6}$/), email: 'ines.okafor@example.com' }]);

  await tap('Cancel Visit');
  await answerAlert('OK');
  expect(await screen.findByText('Priya Nair')).toBeTruthy();
  expect(screen.queryByText('Ines Okafor')).toBeNull();
});

test('a guest who has come meanwhile can’t be called off any more', async () => {
  const page = { organizationId, visitId: 'sample-visit-4' };
  const { fetchFromService, service } = await renderScreen('PageOrganizationVisitorsVisitMain', page, { as: 'leo' });
  await screen.findByRole('button', { name: 'Cancel Visit' });
  const visit = { code: '483240', organizationRef: organizationId };
  await createSend(service, 'nora')('POST', '/visits/v1.0/checkin', visit);
  await tap('Cancel Visit');
  await answerAlert('OK');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Cancel Visit' })).toBeNull());
  expect((await fetchFromService('/visits/v1.0/sample-visit-4')).status).toBe(200);
});

test.each([false, true])(
  'a request that was approved is a visit, and waits no longer: answer lost %s',
  async (isLost) => {
    await renderScreen('PageOrganizationVisitorsMain', { organizationId, tab: 'requests' }, { as: 'nora' });
    await tap(/Lena Sommer/);
    if (isLost) {
      await screen.findByRole('button', { name: 'Approve' });
      loseAnswer();
      await tap('Approve');
      await answerAlert('OK');
    }
    await tap('Approve');
    expect(await screen.findByRole('button', { name: /Hugo Marchetti/ })).toBeTruthy();
    expect(screen.queryByRole('button', { name: /Lena Sommer/ })).toBeNull();
    await tap(/Visits/);
    expect(await screen.findByRole('button', { name: /Lena Sommer/ })).toBeTruthy();
  },
);

test('a guest whom their host turns away waits no longer, and isn’t let in', async () => {
  const page = { organizationId, tab: 'requests' } as const;
  const { fetchFromService } = await renderScreen('PageOrganizationVisitorsMain', page, { as: 'nora' });
  await tap(/Lena Sommer/);
  await tap('Reject');
  expect(await screen.findByRole('button', { name: /Hugo Marchetti/ })).toBeTruthy();
  expect(screen.queryByRole('button', { name: /Lena Sommer/ })).toBeNull();
  const { visits } = await (await fetchFromService(`/visits/v1.0?organizationRef=${organizationId}`)).json();
  const names = visits.map(({ visitorName }: { visitorName: string }) => visitorName);
  expect(names).toContain('Solveig');
  expect(names).not.toContain('Lena');
});

test('a visit is for now while nobody has chosen a date, and another try is still the first one', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationVisitorsMain', { organizationId }, { as: 'leo' });
  await tap('Register Visit');
  await type('First Name', 'Ines');
  await type('Last Name', 'Okafor');
  await type('Email', 'ines.okafor@example.com');
  const opened = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(opened + DAY);
  const dates: string[] = [];
  globalThis.fetch = async (input, init) => {
    if (init?.method !== 'POST') return fetchFromService(String(input), init) as Promise<Response>;
    dates.push(JSON.parse(String(init.body)).visit.date);
    throw new TypeError('offline');
  };
  await tap('Register');
  await answerAlert('OK');
  clock.mockReturnValue(opened + DAY + 60_000);
  await tap('Register');
  await answerAlert('OK');
  clock.mockRestore();
  const tomorrow = new Date(opened + DAY).toISOString();
  expect(dates).toEqual([tomorrow, tomorrow]);
});
