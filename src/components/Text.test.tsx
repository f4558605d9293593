/*
 * Checks how `Text` works out its style: the font setting is added to the size, and a nested text
 * adds nothing of its own. The setting lives in the shared `myConfig`, and mounted texts learn of
 * a change through the event bus.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { myConfig } from '@/app/config';
import { eventBus } from '@/app/eventBus';

import { FontIncrementProvider } from './FontIncrement';
import { Text } from './Text';

const look = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

/**
 * The value must be stored before the event, so that listeners read the new one.
 */
function setIncrement(points: number): void {
  myConfig.ADD_FONT_SISE = points;
  eventBus.emit('CHANGE_FONT_SIZE');
}

// Puts the shared setting back, or the next test would start with larger texts.
afterEach(() => act(() => setIncrement(0)));

test('every text grows with the font setting, by its last given size', () => {
  render(
    <FontIncrementProvider>
      <Text style={{ fontSize: 14 }}>single</Text>
      <Text style={[{ fontSize: 20 }, [{ fontSize: 16 }, false]]}>list</Text>
    </FontIncrementProvider>,
  );
  expect(look('single').fontSize).toBe(14);
  act(() => setIncrement(2));
  expect(look('single').fontSize).toBe(16);
  // The last size in the nested list counts, and `false` is skipped: 16 + 2 = 18, not 20 + 2.
  expect(look('list').fontSize).toBe(18);
});

test('a text within a text keeps the look of the outer one', () => {
  render(
    <Text style={{ fontSize: 30, color: 'red' }}>
      outer <Text style={{ fontWeight: 'bold' }}>inner</Text>
    </Text>,
  );
  // An added size or colour here would override what the inner text inherits from the outer one.
  expect(look('inner')).toEqual({ fontWeight: 'bold' });
});
