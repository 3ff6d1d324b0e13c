/*
 * Plays through what administrators and ordinary members can do on a company's page, from changing
 * its people to deleting it. The tests go through the visible buttons and menus. Where the screen
 * alone can't prove the outcome, they also ask the service.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createSend } from '../../../../service/fetch';

const ids = { companyId: 'kiln-studio', organizationId: 'old-brewery' };

test('an administrator puts somebody in charge, takes them out and lets them in again', async () => {
  await renderScreen('PageOrganizationCommunityCompanyMain', ids, { as: 'nora' });
  expect(await screen.findByText('2 members')).toBeTruthy();
  await tap('Edit, Leo Brandt');
  await tap('Make Manager', 'menuitem');
  expect(await screen.findByRole('button', { name: 'Leo Brandt, Manager' })).toBeTruthy();
  await tap('Edit, Leo Brandt');
  await tap('Remove', 'menuitem');
  // The count in the head follows the store, so it drops from 2 to 1 without the page being opened
  // again.
  expect(await screen.findByText('1 member')).toBeTruthy();

  // Somebody taken out no longer has this company's id on their membership, which makes them a
  // candidate in the checklist again.
  await tap('Add');
  await tap(/^Leo Brandt/, 'checkbox');
  await tap('Save');
  expect(await screen.findByText('2 members')).toBeTruthy();
  // He managed the company before; that ended when he left.
  expect(screen.getByRole('button', { name: 'Leo Brandt' })).toBeTruthy();
});

test('whoever was moved to another company meanwhile isn’t taken out of that', async () => {
  const { service } = await renderScreen('PageOrganizationCommunityCompanyMain', ids, { as: 'nora' });
  await tap('Edit, Leo Brandt');
  // Talks to the service directly, so the app's store doesn't learn of the move.
  const nora = createSend(service, 'nora');
  // Comes between opening the menu and tapping Remove, so that the app acts on a membership that
  // is already out of date.
  await nora('POST', '/companies/v1.1/northlight-studio/memberships/2');
  await tap('Remove', 'menuitem');
  expect(await screen.findByText('1 member')).toBeTruthy();
  // The screen shows one member in either case. Only the service can tell whether Leo kept his new
  // company or lost it.
  expect((await nora('GET', '/memberships/v1.2/2')).membership.companyRef).toBe('northlight-studio');
});

test('an administrator renames a company and deletes it, and its people stay', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationCommunityCompanyMain', ids, { as: 'nora' });
  // This is the page's own Edit; those in the rows also carry the person's name.
  await tap('Edit');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Loom Studio');
  await tap('Save');
  expect(await screen.findByRole('heading', { name: 'Loom Studio' })).toBeTruthy();

  await tap('Delete');
  expect((await answerAlert('OK')).title).toBe('Delete Company');
  await waitFor(() => expect(screen.queryByText('Loom Studio')).toBeNull());
  // The page is gone by now, so the service is asked: the company must be missing, while Leo's
  // membership is still there with its companyRef set to null.
  const { companies, memberships } = await (
    await fetchFromService('/organizations/v1.0/old-brewery/memberships?includeCompanies')
  ).json();
  expect(companies).not.toContainEqual(expect.objectContaining({ id: ids.companyId }));
  expect(memberships).toContainEqual(expect.objectContaining({ companyRef: null, userRef: 'leo' }));
});

test('whoever would delete themselves with a company is told', async () => {
  await renderScreen('PageOrganizationCommunityCompanyMain', ids, { as: 'nora' });
  await tap('Delete with members');
  // Nora belongs to this company, which selects the stronger warning. Cancel ends the test without
  // deleting anything.
  expect((await answerAlert('Cancel')).text).toMatch(/^You are a member of this company yourself/);
});

test('a member sees who is in a company, and nothing to change', async () => {
  await renderScreen('PageOrganizationCommunityCompanyMain', ids, { as: 'mei' });
  expect(await screen.findByRole('button', { name: 'Nora Lind, Manager' })).toBeTruthy();
  // A text has to match the whole name, so Edit doesn't cover the menu in a row and both are
  // listed. Waiting for Nora's row first matters, as nothing would be found on a page that is
  // still loading either.
  for (const name of ['Edit', 'Edit, Leo Brandt', 'Add', 'Delete', /^Credits/]) {
    expect(screen.queryByRole('button', { name })).toBeNull();
  }
});
