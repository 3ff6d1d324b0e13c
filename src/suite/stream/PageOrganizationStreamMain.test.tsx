/*
 * Renders whole screens and checks what a reader sees, what reaches the service and what the store
 * holds afterwards. The tests first take fetchFromService from renderScreen and then put their own
 * function in globalThis.fetch, which holds an answer back, fails or records a request. An answer
 * that was held back is let go inside act, so the screen can be checked both before and after it.
 * A direct call of fetchFromService passes by the replaced fetch, which is how a test reads or
 * changes what the service has without being noticed by its own recording.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Dimensions } from 'react-native';
import { pushPage, showModal } from '@/navigation/stacks';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { fetchOrganizationActivitiesGet } from './requests';
import type { Activity, ActivityDraft } from './types';

const link = { organizationId: 'old-brewery' };

test('a post isn’t sent without a photo that couldn’t be stored: it stays, and goes with the next try', async () => {
  const picture = { height: 10, mimeType: 'image/png', uri: 'file:///yard.png', width: 20 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets: [picture], canceled: false });
  const { fetchFromService, store } = await renderScreen('PageOrganizationStreamMain', link, { as: 'leo' });
  // Each upload puts its own resolver here, so the same name answers the first try with 403 and
  // the second with 204.
  let answer = (_status: number) => {};
  // Requests whose address ends in /storage stay open until answer is called; the others go on to
  // the service.
  globalThis.fetch = (input, init) =>
    String(input).endsWith('/storage')
      ? new Promise((resolve) => {
          answer = (status) => resolve(new Response(null, { status }));
        })
      : (fetchFromService(String(input), init) as Promise<Response>);
  // Asks the service and not the store or the screen, since the point is whether a post was really
  // created.
  const countPosts = async () => {
    const page = await fetchFromService('/organizations/v1.3/old-brewery/activities?offset=10');
    return (await page.json()).activities.length;
  };
  const countBefore = await countPosts();

  await tap('Create Post');
  fireEvent.changeText(await screen.findByLabelText("What's on your mind?"), 'Tea in the yard :tea:');
  await tap('Choose Photo');
  await tap('Post');
  // While the upload is open the post can't be sent a second time.
  expect(screen.getByRole('button', { name: 'Post' })).toBeDisabled();
  await act(async () => answer(403));
  expect((await answerAlert('OK')).text).toBe('The file was not uploaded.');
  // The refused upload must have held back the request that creates the post, so the count is what
  // it was.
  expect(await countPosts()).toBe(countBefore);

  // The draft is still there to go on with, and its shortcode has become an emoji on the way.
  expect(screen.getByDisplayValue('Tea in the yard 🍵')).toBeEnabled();
  expect(screen.getByRole('button', { name: 'Retry' })).toBeEnabled();
  // This tap begins a new upload and with it a new answer; the resolver of the first try is used
  // up.
  await tap('Post');
  await act(async () => answer(204));
  // The button goes away with the dialog, so from here on the text is looked for in the stream and
  // not in the draft.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Post' })).toBeNull());
  await screen.findByText('Tea in the yard 🍵');
  // The matches come in the order in which they are drawn: the new post belongs under the one
  // about breakfast and not at the very top.
  const [first, second] = screen.getAllByText(/^(There’s breakfast|Tea in|Last swim)/);
  expect(first).toHaveTextContent(/breakfast/);
  expect(second).toHaveTextContent(/Tea/);
  // Two tries at the upload must still leave one picture in the post, not two.
  const sent = store.getState().activitiesReducers.activities.find(({ text }) => text?.startsWith('Tea'));
  expect(sent?.attachments?.media).toHaveLength(1);
});

test('a post waits for a video that the phone still makes ready', async () => {
  // A promise runs its executor at once, so end already rejects picked before the page is
  // rendered.
  let end = () => {};
  const picked = new Promise<never>((_, reject) => {
    end = () => reject(new Error('left'));
  });
  jest.mocked(launchImageLibraryAsync).mockReturnValue(picked);
  await renderScreen('PageOrganizationStreamMain', link, { as: 'leo' });
  await tap('Create Post');
  fireEvent.changeText(await screen.findByLabelText("What's on your mind?"), 'Look at this');
  await tap('Choose Photo');
  expect(screen.getByRole('button', { name: 'Post' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Choose Photo' })).toBeBusy();
  // A picker that ends with an error has to free the button as well, as the text alone is enough
  // for a post.
  await act(async () => end());
  expect(screen.getByRole('button', { name: 'Post' })).toBeEnabled();
});

test('without a connection the stream says so, and not that there are no posts', async () => {
  // Another page is opened first while the service still answers, so that the failure below meets
  // just the requests made from then on.
  const { fetchFromService } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'leo' });
  await screen.findByText('Old Brewery');
  globalThis.fetch = async () => {
    throw new TypeError('Network request failed');
  };
  await act(async () => pushPage({ name: 'PageOrganizationStreamMain', props: link }));
  expect(await screen.findByText('No internet connection.')).toBeTruthy();
  // Has to be put back before Retry is tapped, or the second try would fail like the first.
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Retry');
  expect(await screen.findByText('Pinned Post')).toBeTruthy();
});

test('a stream that was read before goes on by itself until it fills a tall window', async () => {
  // Kept for the last line of the test, because Dimensions is shared with the tests that follow.
  // Its screen gets another name here, as screen is already the query object of the testing
  // library.
  const { screen: device, window } = { screen: Dimensions.get('screen'), window: Dimensions.get('window') };
  const tall = { fontScale: 1, height: 5000, scale: 1, width: 768 };
  // Set before anything is rendered, so that the first layout already reckons with the height of
  // 5000.
  await act(async () => Dimensions.set({ screen: tall, window: tall }));
  const { store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'leo' });
  await screen.findByText('Old Brewery');
  // Fills the store before the page opens, so the page begins with posts instead of an empty list.
  // The void drops the result of the dispatch, so the callback gives act nothing back.
  await act(async () => void (await store.dispatch(fetchOrganizationActivitiesGet({ ...link, userRef: 'leo' }))));
  await act(async () => pushPage({ name: 'PageOrganizationStreamMain', props: link }));
  // No scroll is fired before this, so whatever had to be loaded to reach this post was asked for
  // by the page itself.
  expect(await screen.findByText(/The shelf on the first floor takes books/)).toBeTruthy();
  await act(async () => Dimensions.set({ screen: device, window }));
});

test('two quick taps on a like send nothing, and one that fails is taken back', async () => {
  // The three that stay real let promises and queued work go on, while timers stand still until
  // the test advances them.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  const { fetchFromService } = await renderScreen('PageOrganizationStreamMain', link, { as: 'nora' });
  await screen.findByText('6 likes');
  const sent = jest.fn();
  globalThis.fetch = async (input, init) => {
    sent(init?.method);
    throw new TypeError(String(input));
  };
  // The buttons are looked up anew at each press, because the one pressed before may have been
  // drawn again since.
  const like = () => fireEvent.press(screen.getAllByRole('button', { name: 'Like' })[0] as never);
  like();
  expect(screen.getByText('7 likes')).toBeTruthy();
  like();
  // The count changes at once but the request waits: going from 6 to 7 and back within the wait
  // leaves nothing to tell the service.
  await act(async () => jest.advanceTimersByTime(200));
  expect(sent).not.toHaveBeenCalled();

  // A single tap is sent once the 200 milliseconds have passed. As fetch throws, the count goes
  // from 7 back to 6.
  like();
  await act(async () => jest.advanceTimersByTime(200));
  expect(sent).toHaveBeenCalledWith('POST');
  expect(await screen.findByText('6 likes')).toBeTruthy();

  globalThis.fetch = fetchFromService as typeof fetch;
  like();
  await act(async () => jest.advanceTimersByTime(200));
  // Asked of the service, because the screen shows 7 as soon as the button is tapped, whether or
  // not the like arrives.
  const { activity } = await (await fetchFromService('/activities/v1.0/oranges')).json();
  expect(activity.reactionCounts.like).toBe(7);
});

// The first preview has a title but no url, and the title is still to be shown. The second has an
// object where a text belongs, which React refuses to draw, so there it is the text of the post
// itself that must remain.
test.each([
  ['lacks its address', { title: 'The Yard' }, 'The Yard'],
  ['can’t be drawn', { title: { text: 'The Yard' } }, /There’s breakfast/],
])('a post whose link preview %s doesn’t stop the stream', async (_, og, text) => {
  // React reports a failed drawing through console.error, which would otherwise fill the output of
  // the test.
  jest.spyOn(console, 'error').mockImplementation();
  const { store } = await renderScreen('PageOrganizationStreamMain', link, { as: 'leo' });
  await screen.findByText(/There’s breakfast/);
  const known = store
    .getState()
    .activitiesReducers.activities.find(({ text }) => text?.startsWith('There’s breakfast'));
  // The attachments are replaced as a whole, so the preview under test is the only one the post
  // has.
  const activity = { ...known, attachments: { og } } as Activity;
  const update = { meta: { activity }, payload: { activity } };
  await act(async () => store.dispatch({ type: 'FETCH_ACTIVITY_UPDATE_SUCCESS', ...update }));
  expect(screen.getByText(text)).toBeTruthy();
});

test('a post waits for the page that it links to, and one that is edited keeps what it had of it', async () => {
  const { fetchFromService, store } = await renderScreen('PageOrganizationStreamMain', link, { as: 'leo' });
  // Takes the activity from the body of each request that isn't a GET, in order: first the new
  // post, then the edited one.
  const sent: ActivityDraft[] = [];
  let answer = () => {};
  // A promise that is resolved stays so: the first preview waits for answer, and later ones pass
  // at once.
  const isRead = new Promise<void>((resolve) => {
    answer = resolve;
  });
  globalThis.fetch = async (input, init) => {
    const url = String(input);
    if (url.includes('/og?')) await isRead;
    if (init?.method !== 'GET') sent.push(JSON.parse(String(init?.body)).activity);
    return (await fetchFromService(url, init)) as Response;
  };
  await tap('Create Post');
  fireEvent.changeText(await screen.findByLabelText("What's on your mind?"), 'Look: https://fernhill.example/yard');
  await tap('Post');
  expect(sent).toEqual([]);
  await act(async () => answer());
  await waitFor(() => expect(sent[0]?.attachments?.og).toMatchObject({ title: 'yard' }));

  const created = store.getState().activitiesReducers.activities.find(({ text }) => text?.startsWith('Look'));
  if (!created) throw new Error('The post isn’t there.');
  // The service was led to another address.
  const og = { title: 'The Yard', url: 'https://www.fernhill.example/the-yard' };
  const activity = { ...created, attachments: { og } };
  // Goes straight to the service and so isn't recorded, which leaves sent[1] for the edit below.
  await fetchFromService(`/activities/v1.1/${created.id}`, {
    body: JSON.stringify({ activity }),
    headers: { 'Content-Type': 'application/json' },
    method: 'PUT',
  });
  // The changed activity is handed over as a prop, since the store still holds the post as it was
  // before the PUT.
  await act(async () => showModal({ name: 'ModalOrganizationStreamActivityEdit', openers: [], props: { activity } }));
  fireEvent.changeText(await screen.findByDisplayValue(/^Look/), 'Look there: https://fernhill.example/yard');
  await tap('Save');
  // The link in the text is the same as before, though the preview holds another url. The preview
  // must come back whole and not be replaced by one read anew.
  await waitFor(() =>
    expect(sent[1]).toMatchObject({ attachments: { media: [], og }, text: expect.stringMatching(/^Look there/) }),
  );
});
