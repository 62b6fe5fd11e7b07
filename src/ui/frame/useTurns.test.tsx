/*
 * Checks when the signal from `turns.next()` gets aborted, in one long run on a single page. Page
 * hands the newest signal and a way to open a layer without a press out to the test. The steps
 * build on one another, so layers are closed again and `turn` carries over from one step to the
 * next.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { renderOnScreen } from '@/core/navigation/renderScreen';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ModalLayer } from '@/ui/popups/ModalLayer';

import { useTurns } from './useTurns';

/**
 * A string has to match the whole text, so 'Pay' doesn't find 'Pay at leisure'.
 */
const press = (name: string) => fireEvent.press(screen.getByText(name));

test('a turn ends with the next one, with the page and with what the person opens, not with what else comes up', () => {
  let turn!: AbortSignal;
  let showUnasked!: () => void;
  const Page = () => {
    const turns = useTurns();
    const [layer, setLayer] = useState('');
    showUnasked = () => setLayer('nudge');
    const begin = () => {
      turn = turns.next();
    };
    // Begins the turn and opens a layer in one press: that layer belongs to the turn and leaves it
    // running.
    const beginCovered = () => {
      begin();
      setLayer('waiting');
    };
    return (
      <>
        <Press onPress={begin}>
          <Text>Order</Text>
        </Press>
        <Press onPress={beginCovered}>
          <Text>Pay</Text>
        </Press>
        <PrimaryButton label="Pay at leisure" onPress={begin} />
        <Press onPress={() => setLayer('clock')}>
          <Text>Clock</Text>
        </Press>
        <Press onPress={() => setLayer('')}>
          <Text>Close</Text>
        </Press>
        {layer !== '' && (
          <ModalLayer key={layer} animationType="none" onClose={() => setLayer('')}>
            <Text>{layer}</Text>
          </ModalLayer>
        )}
      </>
    );
  };
  const { cover, uncover } = renderOnScreen(<Page />);

  press('Order');
  // Kept apart, since the second press overwrites `turn`.
  const first = turn;
  press('Order');
  expect([first.aborted, turn.aborted]).toEqual([true, false]);

  cover();
  uncover();
  // Coming back into view doesn't revive a turn.
  expect(turn.aborted).toBe(true);

  press('Order');
  press('Clock');
  expect(turn.aborted).toBe(true);
  press('Close');

  press('Pay');
  expect(turn.aborted).toBe(false);
  press('Close');
  act(showUnasked);
  // Somebody pressed a button since: what comes up now may be theirs, and nothing opens below it.
  expect(turn.aborted).toBe(true);
  press('Close');

  press('Order');
  act(showUnasked);
  // The same layer as before, but with no press since “Order”, so the turn goes on.
  expect(turn.aborted).toBe(false);
  press('Close');

  // A main button acts half a second after its press.
  jest.useFakeTimers();
  press('Pay at leisure');
  press('Close');
  act(() => jest.advanceTimersByTime(500));
  act(showUnasked);
  expect(turn.aborted).toBe(false);
  press('Close');
  press('Pay at leisure');
  press('Order');
  const order = turn;
  act(() => jest.advanceTimersByTime(500));
  // The main button was pressed before “Order” and acts after it: its turn gets a signal that is
  // aborted from the outset, and the newer one is left alone.
  expect([order.aborted, turn.aborted]).toEqual([false, true]);
  // Opening a layer or covering the page within the 500 ms ends the late turn as well. That the
  // signal is a new one proves that the button did act. `cover` comes last, as nothing uncovers
  // the page afterwards.
  for (const goOn of [() => press('Clock'), cover]) {
    const before = turn;
    press('Pay at leisure');
    goOn();
    act(() => jest.advanceTimersByTime(500));
    expect(turn).not.toBe(before);
    expect(turn.aborted).toBe(true);
  }
  jest.useRealTimers();
});
