/*
 * Checks that a picture in a guide's text appears after its size has come through the callback.
 */
import { render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Image } from 'react-native';
import { GuideDescriptionRich } from './GuideDescriptionRich';
import type { Guide } from './types';

test('a picture shows once it has told its size, also in browsers, which give no promise for it', async () => {
  // Returns nothing, so code that waited for a promise would fail here.
  jest.spyOn(Image, 'getSize').mockImplementation(((_url: string, onSize: (width: number, height: number) => void) => {
    onSize(200, 100);
  }) as typeof Image.getSize);
  // Empty `media` forces the picture to be measured.
  const guide = { description: '![Lever](https://space.example/lever.png)', media: [] } as unknown as Guide;
  render(
    <IntlProvider locale="en">
      <GuideDescriptionRich guide={guide} />
    </IntlProvider>,
  );
  expect(await screen.findByLabelText('Lever')).toBeOnTheScreen();
});
