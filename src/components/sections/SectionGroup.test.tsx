/*
 * Checks two things about a group: how its footer is split into paragraphs, and how far its rows
 * are indented when an icon is present. The indent cases switch the platform to Android first,
 * since they concern the Android layout, and put it back at the end.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { ActionLinkBlue } from '../buttons/ActionLinkBlue';
import { INDENT } from '../layout/sizes';
import { ListItemLabelValue } from '../list-items/ListItemLabelValue';
import { TimeRangeWrapper } from '../list-items/TimeRangeWrapper';
import { SectionGroup } from './SectionGroup';

const learnMore = 'Learn More';

/**
 * Climbs from the text to the nearest ancestor that sets paddingStart and returns that value. Even
 * 0 ends the climb; past the root the result is null.
 */
function getTextStart(element: ReactTestInstance | null): unknown {
  return element && (StyleSheet.flatten(element.props.style)?.paddingStart ?? getTextStart(element.parent));
}

// Each case gives a footer and the texts that must be found whole. The false between two texts
// must vanish without joining them, whereas the pieces around a link must stay one sentence.
test.each([
  ['a text', 'Tax is included.', ['Tax is included.']],
  ['a paragraph for each text', ['Tax is included.', false, 'No refunds.'], ['Tax is included.', 'No refunds.']],
  [
    'a link within its sentence',
    [
      'Copy the key. ',
      <ActionLinkBlue href="https://example.com" key="link">
        {learnMore}
      </ActionLinkBlue>,
    ],
    ['Copy the key. Learn More'],
  ],
])('a footer shows %s', (_, footer, paragraphs) => {
  render(<SectionGroup footer={footer} />);
  for (const paragraph of paragraphs) expect(screen.getByText(paragraph)).toBeTruthy();
});

// The row being measured has no icon itself; only its neighbour's icon changes, so the start moves
// from 16 to INDENT because of the other row.
test.each([
  ['where another row has one', 'event', INDENT],
  ['nowhere else', undefined, 16],
] as const)('rows leave room for an icon %s', (_, icon, start) => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  render(
    <SectionGroup>
      <ListItemLabelValue iconLeftNameAndroid={icon} label="Date" />
      <ListItemLabelValue isPaddingLeftAndroid label="Place" />
    </SectionGroup>,
  );
  expect(getTextStart(screen.getByText('Place'))).toBe(start);
  platform.restore();
});

// Here the icon is given to the wrapper and neither row names one, yet the first row must be
// indented.
test('the one icon of a start and an end makes room for itself', () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  render(
    <SectionGroup>
      <TimeRangeWrapper
        childEnds={<ListItemLabelValue isPaddingLeftAndroid label="Ends" />}
        childStarts={<ListItemLabelValue isPaddingLeftAndroid label="Starts" />}
        iconLeftNameAndroid="access-time"
      />
    </SectionGroup>,
  );
  expect(getTextStart(screen.getByText('Starts'))).toBe(INDENT);
  platform.restore();
});
