/*
 * Plays through the page of a single post: answering, deleting, editing, pinning and selecting
 * comments, as author, member, administrator and visitor. Requests go to a test service through
 * `fetchFromService`. Tests replace `globalThis.fetch` with versions that delay, refuse or lose
 * certain requests, and put the working one back where the connection should return. Results are
 * read from the screen, and from the service where the screen could hide a mistake.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BackHandler, Platform } from 'react-native';
import { resetOpenGuard } from '@/navigation/open-guard';
import { answerAlert } from '@/test/answerAlert';
import { changeOrganizationElsewhere, getSavedOrganization } from '@/test/organizationElsewhere';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createFetch } from '../../../service/fetch';

const link = { activityId: 'oranges', organizationId: 'old-brewery' };

/**
 * Looks the field up anew at each use, so it also works after the page has replaced it.
 */
const field = () => screen.getByLabelText('Add a comment...');
const type = (text: string) => fireEvent.changeText(field(), text);

test('a member answers a comment, and what they type meanwhile stays', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationStreamActivityMain', link, { as: 'leo' });
  await screen.findByText(/Where are the oranges from/);
  type('Sevilla!');
  const [toAmir, toClara] = screen.getAllByRole('button', { name: 'Reply' });
  await act(async () => fireEvent.press(toClara as never));
  // Choosing a second comment to reply to must swap the mention, not add one, and keep what was
  // typed before.
  await act(async () => fireEvent.press(toAmir as never));
  expect(field()).toHaveTextContent('@Amir-Haddad Sevilla!');
  // Takes the `resolve` of the held POST once that request is made. Until it is called the comment
  // counts as being sent, which gives the test time to type the next one.
  let answer = () => {};
  globalThis.fetch = async (input, init) => {
    if (init?.method === 'POST') {
      await new Promise<void>((resolve) => {
        answer = resolve;
      });
    }
    return fetchFromService(String(input), init) as never;
  };
  await tap('Send');
  // Typed while the first comment is on its way; its success must clear only what was sent.
  type('Or Valencia');
  await act(async () => answer());
  expect(await screen.findByText(/^Leo Brandt Amir Haddad Sevilla!$/)).toBeTruthy();
  expect(field()).toHaveTextContent('Or Valencia');
  expect(screen.getByText('5 comments')).toBeTruthy();

  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Send');
  expect(await screen.findByText(/^Leo Brandt Or Valencia$/)).toBeTruthy();

  // The last two reactions are the comments just sent, the reply first.
  const { reactions } = await (await fetchFromService('/activities/v1.0/oranges/reactions?type=comment')).json();
  expect(reactions.at(-2)).toMatchObject({
    data: { text: '@amir Sevilla!' },
    parentReactionRef: 'oranges-comment-1',
  });
  // The reply's target is let go after sending, so the second comment stands on its own.
  expect(reactions.at(-1).parentReactionRef).toBeUndefined();
});

test('a visitor who doesn’t want to sign in isn’t asked again when the field gets the focus back', async () => {
  const { fetchFromService, service, store } = await renderScreen('PageOrganizationStreamActivityMain', link);
  // A visitor can't change the organization, so this goes through a second fetch that acts as an
  // administrator.
  await changeOrganizationElsewhere(createFetch(service, { userRef: 'nora' }), link.organizationId, {
    streamCommentPermissionType: 'public',
    streamCommentsVisibilityType: 'public',
    streamVisibilityType: 'public',
  });
  const payload = { organization: await getSavedOrganization(fetchFromService, link.organizationId) };
  // The page read the organization before it became public. Dispatching the saved one as a
  // successful update brings the store up to date without another visit.
  act(() => void store.dispatch({ type: 'FETCH_ORGANIZATION_UPDATE_SUCCESS', meta: undefined, payload } as never));
  await screen.findByLabelText('Add a comment...');
  await act(async () => fireEvent(field(), 'focus'));
  await tap('Cancel');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull());
  // Without the reset, the guard against opening twice could be what keeps the question away, and
  // the last line would prove nothing.
  resetOpenGuard();
  await act(async () => fireEvent(field(), 'focus'));
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull();
});

test('comments that couldn’t be loaded are asked for again', async () => {
  // The stream is opened first, so the post itself is known by the time its comments fail to load.
  const { fetchFromService } = await renderScreen('PageOrganizationStreamMain', link, { as: 'leo' });
  await screen.findByText('Pinned Post');
  globalThis.fetch = async (input, init) => {
    // Only requests for reactions fail; the others still reach the service.
    if (String(input).includes('/reactions')) throw new TypeError('offline');
    return fetchFromService(String(input), init) as never;
  };
  await act(async () => fireEvent.press(screen.getByText('4 comments')));
  expect(await screen.findByText("The comments couldn't be loaded.")).toBeTruthy();
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Retry');
  expect(await screen.findByText(/Saved me this morning/)).toBeTruthy();
});

test('a post that couldn’t be deleted is there again, with the comment that was being written', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationStreamActivityMain', link, { as: 'nora' });
  await screen.findByText(/Where are the oranges from/);
  type('I’ll bring honey');
  // The post can still be read, and only its deletion fails.
  globalThis.fetch = async (input, init) => {
    if (init?.method === 'DELETE') throw new TypeError('offline');
    return fetchFromService(String(input), init) as never;
  };
  await tapInMenu('Delete');
  await answerAlert('OK');
  // The first alert asked for confirmation. This one reports the failure, and polling is needed
  // because it appears only after the request is refused.
  await waitFor(async () => expect((await answerAlert('OK')).text).toBe('No internet connection.'));
  expect(field()).toHaveTextContent('I’ll bring honey');
});

/**
 * Opens the More menu and presses one of its entries. The entry is awaited, as it exists only once
 * the menu is open.
 */
async function tapInMenu(name: string) {
  await tap('More');
  await act(async () => fireEvent.press(await screen.findByRole('menuitem', { name })));
}

test('an author changes a post: its preview follows its links, and nobody waits for one', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationStreamActivityMain',
    { ...link, activityId: 'last-swim' },
    { as: 'leo' },
  );
  await tapInMenu('Edit');
  const text = await screen.findByLabelText("What's on your mind?");
  // The asterisks and the full stop touch the address, and neither may become part of the link
  // that is previewed.
  fireEvent.changeText(text, 'See **https://space.example/quiet-rooms**.');
  expect(await screen.findByText('quiet rooms')).toBeTruthy();

  // A preview request never settles from here on, so a save that waited for it would hang and the
  // test would time out.
  globalThis.fetch = (input, init) =>
    String(input).includes('/og?') ? new Promise(() => {}) : (fetchFromService(String(input), init) as never);
  fireEvent.changeText(text, 'See https://space.example/loud-rooms.');
  // The old preview goes when its link leaves the text, though the new one hasn't come.
  await waitFor(() => expect(screen.queryByText('quiet rooms')).toBeNull());
  await tap('Save');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
  const { activity } = await (await fetchFromService('/activities/v1.0/last-swim')).json();
  expect(activity).toMatchObject({ text: 'See https://space.example/loud-rooms.' });
  // The saved post must not keep the preview of the link that was removed.
  expect(activity.attachments.og).toBeUndefined();
});

test('an author takes back a change whose answer got lost', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationStreamActivityMain',
    { ...link, activityId: 'last-swim' },
    { as: 'leo' },
  );
  const fetchText = async () => (await (await fetchFromService('/activities/v1.0/last-swim')).json()).activity.text;
  // Read before editing, to be the text the author returns to.
  const former = await fetchText();
  await tapInMenu('Edit');
  const save = async (text: string) => {
    fireEvent.changeText(await screen.findByLabelText("What's on your mind?"), text);
    await tap('Save');
  };
  // The service carries out the PUT and only then is the answer thrown away, so the app sees a
  // failure although the change is saved.
  globalThis.fetch = (async (url: string, init?: RequestInit) => {
    const answer = await fetchFromService(url, init);
    if (init?.method === 'PUT') throw new TypeError('offline');
    return answer;
  }) as typeof fetch;
  await save('Said too much');
  await waitFor(async () => expect((await answerAlert('OK')).text).toBe('No internet connection.'));
  // Confirms the state this test is about: the alert spoke of no connection, but the new text is
  // at the service.
  expect(await fetchText()).toBe('Said too much');
  globalThis.fetch = fetchFromService as typeof fetch;
  // This equals the text the editor was opened with. If the editor took that for no change, the
  // unwanted text would stay at the service.
  await save(former);
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
  expect(await fetchText()).toBe(former);
});

// A member gets no menu at all for somebody else's post, and an administrator gets one without
// Edit.
test.each([
  ['leo', []],
  ['nora', ['Delete', 'Pin to Stream']],
])('%s finds no way to edit somebody else’s post', async (as, menu) => {
  await renderScreen('PageOrganizationStreamActivityMain', { ...link, activityId: 'soup-recipe' }, { as });
  // Share is there for everybody, so its appearance tells that the bar is ready and that a missing
  // More button means something.
  await screen.findByRole('button', { name: 'Share' });
  const more = screen.queryByRole('button', { name: 'More' });
  if (more) await act(async () => fireEvent.press(more));
  // The result keeps the order of this list, which the expected menus follow.
  const shown = ['Delete', 'Edit', 'Pin to Stream'].filter((name) => screen.queryAllByText(name).length > 0);
  expect(shown).toEqual(menu);
});

test('an administrator pins a post and takes it out, and nobody finds it any more', async () => {
  await renderScreen('PageOrganizationStreamActivityMain', { ...link, activityId: 'soup-recipe' }, { as: 'nora' });
  await tapInMenu('Pin to Stream');
  expect(await screen.findByText('Pinned Post')).toBeTruthy();
  await tapInMenu('Delete');
  expect((await answerAlert('OK')).title).toBe('Delete Post');
  // The mark was on screen a moment ago, so its absence shows that the post is gone.
  await waitFor(() => expect(screen.queryByText('Pinned Post')).toBeNull());
});

test('on Android a long press selects a comment, which the way back lets go and the bar deletes', async () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  // The spy gives access to the handler registered last, since a test has no hardware back button
  // to press.
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  await renderScreen('PageOrganizationStreamActivityMain', link, { as: 'nora' });
  const comment = await screen.findByText(/Saved me this morning/);
  await act(async () => fireEvent(comment, 'longPress'));
  // While a comment is selected, the bar for the selection stands in place of the post's own.
  expect(screen.queryByRole('button', { name: 'Share' })).toBeNull();
  const [, goBack] = listen.mock.lastCall ?? [];
  // Returning true tells Android that the press is dealt with. The selection ends and the page
  // stays open.
  act(() => expect(goBack?.(undefined as never)).toBe(true));
  expect(screen.getByRole('button', { name: 'Share' })).toBeTruthy();
  await act(async () => fireEvent(comment, 'longPress'));
  await tap('Delete');
  await waitFor(() => expect(screen.queryByText(/Saved me this morning/)).toBeNull());
  // One comment fewer than the 4 the post had.
  expect(screen.getByText('3 comments')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Share' })).toBeTruthy();
  // Puts the real platform back, which would otherwise stay 'android' for whatever runs later in
  // this environment.
  platform.restore();
});
