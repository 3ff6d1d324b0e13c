/*
 * Plays the platform's part in laying out a card, because the test renderer measures nothing. Each
 * pass feeds the current height back as layout events, and the height must be right from the first
 * pass and not drift in the next three.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, ScrollView, StyleSheet, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useCardHeight } from '@/components/base/card-height';
import { ModalCard } from './ModalCard';

const BAR_HEIGHT = 64;
/**
 * The window's 768 less the card's backdrop padding of 24 at both ends.
 */
const WINDOW_ROOM = 720;

const metrics = { frame: { height: 768, width: 1024, x: 0, y: 0 }, insets: { bottom: 0, left: 0, right: 0, top: 0 } };

function Form() {
  const { listeners } = useCardHeight({});
  return <ScrollView {...listeners} testID="form" />;
}

/**
 * Climbs from the bar to the nearest ancestor whose style has a maxHeight, which is the card.
 */
function getMaxHeight(): number {
  let node = screen.getByText('Bar').parent;
  while (node && StyleSheet.flatten(node.props.style)?.maxHeight === undefined) node = node.parent;
  return StyleSheet.flatten(node?.props.style).maxHeight;
}

// The short form starts at 720, which leaves it 656 for 400 of content: 720 - 256 = 464, or 400 +
// 64.
test.each([
  ['a short form', 400, 464],
  ['a long form', 2000, WINDOW_ROOM],
])('a card takes the height of %s, and stays as it is', async (_, contentHeight, expected) => {
  // On iOS useIsCard is false and there would be no card to measure.
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  jest.useFakeTimers();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ModalCard>
        <Text>Bar</Text>
        <Form />
      </ModalCard>
    </SafeAreaProvider>,
  );
  const getHeight = () => Math.min(getMaxHeight(), WINDOW_ROOM);
  const layOut = async (height: number) => {
    // As platforms do it: what is inside comes first.
    const toEvent = (measured: number) => ({ nativeEvent: { layout: { height: measured } } });
    await act(async () => fireEvent(screen.getByTestId('form'), 'layout', toEvent(height - BAR_HEIGHT)));
    await act(async () => fireEvent(screen.getByText('Bar'), 'layout', toEvent(height)));
    // The card takes its new height in a timeout.
    await act(async () => jest.runAllTimers());
  };
  fireEvent(screen.getByTestId('form'), 'contentSizeChange', 640, contentHeight);
  const heights = [];
  for (let pass = 0; pass < 4; pass += 1) {
    await layOut(getHeight());
    heights.push(getHeight());
  }
  expect(heights).toEqual(Array(4).fill(expected));
  jest.useRealTimers();
  platform.restore();
});
