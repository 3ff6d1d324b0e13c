import { act, fireEvent, screen } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Alert } from 'react-native';
import { renderScreen } from '@/test/renderScreen';

test('a guide isn’t published without a picture that couldn’t be stored', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const picture = { height: 10, mimeType: 'image/png', uri: 'file:///a.png', width: 20 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets: [picture], canceled: false });
  const onCreated = jest.fn();
  const { fetchFromService } = await renderScreen(
    'ModalOrganizationGuideCreate',
    { onCreated, organizationId: 'old-brewery' },
    { as: 'nora' },
  );
  let refuse = () => {};
  globalThis.fetch = (input, init) =>
    String(input).endsWith('/storage')
      ? new Promise((resolve) => {
          refuse = () => resolve(new Response(null, { status: 403 }));
        })
      : (fetchFromService(String(input), init) as Promise<Response>);

  const description = screen.getByLabelText('Description');
  fireEvent.changeText(screen.getByPlaceholderText('Title'), 'Bicycles');
  fireEvent.changeText(description, 'Into the yard.');
  fireEvent(description, 'focus');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Choose Photo' })));
  await screen.findByDisplayValue(/^!\[\]\(.+\)Into the yard\.$/);

  const create = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Create' })));
  await create();
  expect(screen.getByRole('button', { name: 'Create' })).toBeDisabled();
  await act(async () => refuse());
  expect(await screen.findByDisplayValue('Into the yard.')).toBeEnabled();
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(['Error', 'Something went wrong. Try again.']);
  expect(onCreated).not.toHaveBeenCalled();

  await create();
  const { guides } = await (await fetchFromService('/guides/v1.0?organizationRef=old-brewery')).json();
  expect(guides).toContainEqual(
    expect.objectContaining({ description: 'Into the yard.', media: [], title: 'Bicycles' }),
  );
});
