/*
 * Renders text components, and two components that speak, and checks what is drawn or announced.
 * The markdown cases hand in their own Text, so the expectations can read the drawn words
 * directly. The last two cases share one mock of AccessibilityInfo, which is why the second clears
 * it before it counts.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { AccessibilityInfo, Text } from 'react-native';
import { InputCode } from '../inputs/InputCode';
import { ListItemStepper } from '../list-items/ListItemStepper';
import { SectionNoData } from '../sections/SectionNoData';
import MarkdownBlocks from './MarkdownBlocks';
import { TextMarkdown } from './TextMarkdown';
import { TextRich } from './TextRich';
import { TextRichTranslation } from './TextRichTranslation';

test('markdown links lead to pages and mails, and run nothing', () => {
  const text = '[page](https://space.example) [mail](mailto:a@space.example) [trap](javascript:alert(1))';
  render(<MarkdownBlocks Text={Text}>{text}</MarkdownBlocks>);
  expect(screen.getAllByRole('link').map((link) => link.props.children)).toHaveLength(2);
  // The count above would also hold if the wrong two became links, so the third is looked up by
  // name.
  expect(screen.queryByRole('link', { name: 'trap' })).toBeNull();
});

test('without links a text names the addresses that it leads to', () => {
  // A named address is expected in brackets after its text, without "mailto:"; a bare address is
  // its own text and isn't repeated.
  const text = '[our bank](https://bank.example/privacy), [write](mailto:a@space.example), https://space.example';
  render(
    <MarkdownBlocks hasLinks={false} Text={Text}>
      {text}
    </MarkdownBlocks>,
  );
  expect(screen.queryByRole('link')).toBeNull();
  expect(screen.root).toHaveTextContent(
    'our bank (https://bank.example/privacy), write (a@space.example), https://space.example',
  );
});

// Input this deep can exhaust the stack of a parser or renderer that calls itself for each level.
test.each([
  ['20,000 quotes in each other', '>'.repeat(20_000)],
  ['lists in each other', `${'- '.repeat(500)}>`],
  ['20,000 marks that nothing closes', '(_a'.repeat(20_000)],
])('%s show as they were typed, and take no page down', async (_, text) => {
  // React logs a render that threw even if a boundary catches it.
  jest.spyOn(console, 'error').mockImplementation();
  render(<TextMarkdown Text={Text}>{text}</TextMarkdown>);
  // The pattern admits the typed characters, and a bullet because a list may be drawn with one.
  await waitFor(() => expect(screen.root).toHaveTextContent(/^[>•\- (_a]+$/));
});

test('pictures stand on their own, and the text around them stays together', () => {
  const text = 'Lift ![](a) the **lever**, then\n![](b)\nwait.\n\n![](c)';
  render(
    <MarkdownBlocks
      renderPicture={({ url }) => <Text>{`(${url})`}</Text>}
      Text={({ children }) => <Text>[{children}]</Text>}
    >
      {text}
    </MarkdownBlocks>,
  );
  // Spaces beside a picture stay, line breaks beside it fall away. The inner brackets show that
  // the bold word goes through the same Text.
  expect(screen.root).toHaveTextContent('[Lift ](a)[ the [lever], then](b)[wait.](c)');
});

test('hashtags and mentions are drawn by the caller, addresses are left alone', () => {
  const text = '#café for @3f-9a and @unknown, see a@b.example or x.example/#top';
  render(
    <TextRich
      renderHashtag={({ hashtag }) => `<${hashtag}>`}
      renderMention={({ mention }) => (mention === 'unknown' ? undefined : `(${mention})`)}
    >
      {text}
    </TextRich>,
  );
  expect(screen.getByText('<café> for (3f-9a) and @unknown, see a@b.example or x.example/#top')).toBeTruthy();
});

test('a failed translation can be asked for again', async () => {
  // Fails once and then answers, so a component that kept the first failure would never show the
  // text.
  const fetchTranslationGet = jest
    .fn()
    .mockRejectedValueOnce(new Error())
    .mockResolvedValueOnce({ text: 'Quiet room' });
  render(
    <IntlProvider locale="en">
      <TextRichTranslation fetchTranslationGet={fetchTranslationGet} />
    </IntlProvider>,
  );
  // The async act lets the rejection settle before the button is pressed again.
  await act(async () => fireEvent.press(screen.getByText('See Translation')));
  await act(async () => fireEvent.press(screen.getByText('See Translation')));
  expect(await screen.findByText('Quiet room')).toBeTruthy();
});

test('an iPhone says aloud what is wrong, once', () => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  const code = { label: 'Code', onChange: jest.fn(), textError: 'The code is wrong.' };
  render(<InputCode {...code} value="111111" />);
  // The error text is there from the start, but isValid isn't false yet, so nothing may be said.
  expect(announce).not.toHaveBeenCalled();
  screen.rerender(<InputCode {...code} isValid={false} value="111111" />);
  // The value changes while the error stays the same, which mustn't repeat it.
  screen.rerender(<InputCode {...code} isValid={false} value="11111" />);
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['The code is wrong.']);
});

test('what somebody changes is said when it changes, and how something ended when it shows', () => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  // Without this, the calls of the case before would be counted here.
  announce.mockClear();
  const show = (quantity: number) => (
    <>
      <ListItemStepper label="Quantity" value={quantity} />
      {quantity > 1 && <SectionNoData isNews text="See you there." title="Good job!" />}
      <SectionNoData title="No Rooms" />
    </>
  );
  render(show(1));
  screen.rerender(show(2));
  // Sorted, because the order of the two announcements isn't what is tested. The first quantity
  // and the title without isNews must stay silent.
  expect(announce.mock.calls.map(([text]) => text).sort()).toEqual(['2', 'Good job!\nSee you there.']);
});
