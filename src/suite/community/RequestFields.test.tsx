/*
 * Tests asking to join a location, correcting the request and withdrawing it, all through the page
 * of the user's own locations. The first test walks through a request's whole life, so each of its
 * steps needs the one before. The others begin with a request that daan has already made, and let
 * it be answered or the connection fail while the form is open.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createSend } from '../../../service/fetch';

/**
 * Waits for the field to appear, so that once this is done the form is open and its other fields
 * can be read with getBy at once.
 */
const introduce = async (comment: string) =>
  fireEvent.changeText(await screen.findByLabelText('Self-introduction'), comment);

test('a stranger asks to join a location, corrects the request and withdraws it', async () => {
  const { store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'sam' });
  // Reads the store anew on each call, which waitFor needs in order to see a change between its
  // tries.
  const getRequests = () => store.getState().membershipRequestsReducers.membershipRequests;

  await tap('Request to join');
  await introduce('I build kites.');
  // A lone space must not pass for a name: the button stays disabled until a real one is typed.
  fireEvent.changeText(screen.getByLabelText('First Name'), ' ');
  expect(screen.getByRole('button', { name: 'Request' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('First Name'), 'Samuel');
  await tap('Request');
  await waitFor(() =>
    expect(getRequests()).toMatchObject([
      { comment: 'I build kites.', organizationRef: 'harbour-loft', userRef: 'sam' },
    ]),
  );

  await tap('Update');
  // The corrected name has to come back when the form opens again.
  expect(await screen.findByLabelText('First Name')).toHaveDisplayValue('Samuel');
  await introduce('I build boats.');
  await tap('Save');
  await waitFor(() => expect(getRequests()).toMatchObject([{ comment: 'I build boats.' }]));

  await tap('Update');
  await tap('Delete');
  await answerAlert('OK');
  await waitFor(() => expect(getRequests()).toEqual([]));
});

test('whoever edits a request while it is approved is told that it has been answered', async () => {
  const { service } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'daan' });
  await tap('Update');
  await introduce('I build boats.');
  // Has to happen after the form is opened and before it is saved, so that daan saves a request
  // which nora has just approved.
  await createSend(service, 'nora')('POST', '/membership_requests/v1.0/request-of-daan/approve');
  await tap('Save');
  expect((await answerAlert('OK')).text).toBe('Your request has already been answered.');
});

test('whoever withdraws a request that was approved meanwhile isn’t told that it was deleted', async () => {
  const { service } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'daan' });
  await tap('Update');
  await introduce('I build boats.');
  await createSend(service, 'nora')('POST', '/membership_requests/v1.0/request-of-daan/approve');
  await tap('Delete');
  await answerAlert('OK');
  // The first OK answered the question before deletion. This second alert is the outcome.
  expect((await answerAlert('OK')).text).toBe('Something went wrong. Try again.');
  expect(screen.getByDisplayValue('I build boats.')).toBeEnabled();
});

test('a request whose withdrawal wasn’t answered can be withdrawn again', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'daan' });
  await tap('Update');
  // The request reaches the service before the error is thrown, so only its answer is lost. The
  // second withdrawal then meets a request that is already gone and must still end in success.
  globalThis.fetch = async (url, init) => {
    await fetchFromService(String(url), init);
    throw new TypeError('offline');
  };
  await tap('Delete');
  await answerAlert('OK');
  expect((await answerAlert('OK')).text).toBe('No internet connection.');
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Delete');
  await answerAlert('OK');
  expect(await screen.findByText('Request deleted.')).toBeOnTheScreen();
});
