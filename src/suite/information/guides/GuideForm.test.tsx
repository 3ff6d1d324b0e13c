/*
 * Holds back the storage service's answer to a picked picture, to check what becomes of a guide
 * that is saved or given up in the meantime. createGuide drives the modal up to a pressed Create
 * that still waits, and returns the means to release the answer. The tests differ in what comes
 * first: the answer, or a press on Cancel. Whether a guide was published is read through
 * fetchFromService, not from the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Alert } from 'react-native';
import { renderScreen } from '@/test/renderScreen';

const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

/** Creates a guide whose picture is still on its way. */
async function createGuide() {
  // The spy outlives a test, so its calls are reset; otherwise an alert from an earlier test would
  // break the check that none was shown.
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  const picture = { height: 10, mimeType: 'image/png', uri: 'file:///a.png', width: 20 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets: [picture], canceled: false });
  const onCreated = jest.fn();
  const { fetchFromService } = await renderScreen(
    'ModalOrganizationGuideCreate',
    { onCreated, organizationId: 'old-brewery' },
    { as: 'nora' },
  );
  // Does nothing until the storage request is made and puts the real resolver here. The returned
  // wrapper reads the variable only when it is called, so it gets that resolver.
  let answer = (_status: number) => {};
  // Only addresses that end in '/storage' hang; the guide's own requests still get their answers.
  globalThis.fetch = (input, init) =>
    String(input).endsWith('/storage')
      ? new Promise((resolve) => {
          answer = (status) => resolve(new Response(null, { status }));
        })
      : (fetchFromService(String(input), init) as Promise<Response>);

  const description = screen.getByLabelText('Description');
  fireEvent.changeText(screen.getByPlaceholderText('Title'), 'Bicycles');
  fireEvent.changeText(description, 'Into the yard.');
  fireEvent(description, 'focus');
  await press('Choose Photo');
  // The link shows that the upload has its address and is under way. Pressing Create before that
  // would test a guide without a picture.
  await screen.findByDisplayValue(/^!\[\]\(.+\)Into the yard\.$/);
  await press('Create');
  expect(screen.getByRole('button', { name: 'Create' })).toBeDisabled();
  const fetchGuides = async () =>
    (await (await fetchFromService('/guides/v1.0?organizationRef=old-brewery')).json()).guides;
  return { alert, answer: (status: number) => act(async () => answer(status)), fetchGuides, onCreated };
}

test('a guide isn’t published without a picture that couldn’t be stored', async () => {
  const { alert, answer, fetchGuides, onCreated } = await createGuide();
  await answer(403);
  expect(await screen.findByDisplayValue('Into the yard.')).toBeEnabled();
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(['Error', 'Something went wrong. Try again.']);
  expect(onCreated).not.toHaveBeenCalled();

  // The link and its media entry have been taken back by now, so the second attempt publishes the
  // text alone, with an empty `media`.
  await press('Create');
  expect(await fetchGuides()).toContainEqual(
    expect.objectContaining({ description: 'Into the yard.', media: [], title: 'Bicycles' }),
  );
});

test.each([204, 403])(
  'a guide that was given up meanwhile isn’t published, and nobody hears of its picture (%i)',
  async (status) => {
    const { alert, answer, fetchGuides } = await createGuide();
    // Cancelling comes before the answer, so the upload ends after its form was given up. Both
    // outcomes, 204 and 403, have to stay silent.
    await press('Cancel');
    await answer(status);
    expect(await fetchGuides()).not.toContainEqual(expect.objectContaining({ title: 'Bicycles' }));
    expect(alert).not.toHaveBeenCalled();
  },
);
