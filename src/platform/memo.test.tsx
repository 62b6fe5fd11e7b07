/*
 * Draws a component through the app's `memo` with equal and then new properties, and notes what it
 * drew and what its effect event read.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect, useEffectEvent } from 'react';
import { Text } from 'react-native';

import { memo } from './memo';

test('a memoised component draws for new properties only, and its effects read the latest', () => {
  const drawn: number[] = [];
  const read: number[] = [];
  let ask = () => {};
  const Count = memo(function Count({ value }: { value: number }) {
    drawn.push(value);
    const report = useEffectEvent(() => void read.push(value));
    useEffect(() => {
      // Set once, by the first drawing's effect, yet it must report 2.
      ask = () => report();
    }, []);
    return <Text>{value}</Text>;
  });

  render(<Count value={1} />);
  screen.rerender(<Count value={1} />);
  screen.rerender(<Count value={2} />);
  act(() => ask());
  expect([drawn, read]).toEqual([[1, 2], [2]]);
});
