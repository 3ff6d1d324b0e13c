/*
 * Shares the app twice and checks the text and the number of requests, with the system's share
 * dialog replaced by a spy.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import { renderScreen } from '@/test/renderScreen';
import whiteLabel from '../../../config/white-label.json';

test('the app is shared by one short link, however often', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  const { fetchFromService } = await renderScreen('PageAccountMain', {}, { as: 'leo' });
  const fetchSpy = jest.fn(fetchFromService);
  // Wrapped only after the screen has opened, so the requests made on opening don't count.
  globalThis.fetch = fetchSpy as typeof fetch;

  const { name } = whiteLabel.config;
  const tapShare = () => act(async () => fireEvent.press(screen.getByRole('button', { name: `Share ${name}` })));
  await tapShare();
  await tapShare();
  expect(share).toHaveBeenCalledTimes(2);
  const { message = '' } = share.mock.lastCall?.[0] ?? {};
  expect(message).toContain(`Hey, I'm inviting you to join me on the ${name} app.`);
  // The link has to come last, with nothing behind it.
  expect(message).toMatch(/ http\S+$/);
  // Two taps, one request: the second share must reuse the link made for the first.
  expect(fetchSpy).toHaveBeenCalledTimes(1);
});
