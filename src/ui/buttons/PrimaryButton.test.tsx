/*
 * Checks when a press of `PrimaryButton` turns into a run of its action: after the pause, at once
 * with `noDebounce`, or by the return key of the form around it. Presses and clock steps
 * alternate, so the order of the calls within each test matters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { CustomInput } from '@/ui/inputs/CustomInput';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';

import { PrimaryButton } from './PrimaryButton';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = () => fireEvent.press(screen.getByRole('button'));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

// The presses fall at 0, 200 and 400 ms, and each one starts the pause again, so the action is due
// at 900. `last` is drawn before the third press and `later` after it: the action is the one the
// button held when it was pressed.
test('a burst of presses runs the action of its last press once, half a second after it', () => {
  const early = jest.fn();
  const last = jest.fn();
  const later = jest.fn();
  render(<PrimaryButton label="PAY" onPress={early} />);
  press();
  pass(200);
  press();
  screen.rerender(<PrimaryButton label="PAY" onPress={last} />);
  pass(200);
  press();
  screen.rerender(<PrimaryButton label="PAY" onPress={later} />);

  pass(499);
  expect(last).not.toHaveBeenCalled();
  pass(1);
  expect(last).toHaveBeenCalledTimes(1);
  pass(2000);
  expect([early, last, later].map((action) => action.mock.calls.length)).toEqual([0, 1, 0]);
});

// Each change comes 100 ms into the pause, and 400 ms more complete the half second. The first two
// also drop `onPress`, so the action must have been kept from the press itself.
test.each([
  ['has begun to load', () => screen.rerender(<PrimaryButton label="PAY" loading />)],
  ['has been disabled', () => screen.rerender(<PrimaryButton label="PAY" disabled />)],
  ['has gone with its screen', () => screen.unmount()],
])('a press still counts when the button %s meanwhile', (_case, change) => {
  const onPress = jest.fn();
  render(<PrimaryButton label="PAY" onPress={onPress} />);
  press();
  pass(100);
  change();
  pass(400);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('without the pause every press counts at once, and none while disabled or loading', () => {
  const onPress = jest.fn();
  render(<PrimaryButton label="COPY CODE" noDebounce onPress={onPress} />);
  press();
  press();
  expect(onPress).toHaveBeenCalledTimes(2);

  screen.rerender(<PrimaryButton label="COPY CODE" noDebounce onPress={onPress} disabled />);
  press();
  screen.rerender(<PrimaryButton label="COPY CODE" noDebounce onPress={onPress} loading />);
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
  // The spinner has replaced the words, not the name.
  expect(screen.getByRole('button', { name: 'COPY CODE', busy: true })).toBeDisabled();
});

test('the return key presses the button of its form, which turns and counts once while its action runs', async () => {
  let finish = (): void => {};
  const save = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  const form = (disabled: boolean) => (
    <KeyboardAvoidingView>
      <CustomInput accessibilityLabel="Name" />
      <PrimaryButton label="SAVE" disabled={disabled} onPress={save} />
    </KeyboardAvoidingView>
  );
  const pressReturn = () => fireEvent(screen.getByLabelText('Name'), 'submitEditing');
  // The return key reaches the button through the channel of the form, not through `Press`, so the
  // button has to check `disabled` for itself.
  render(form(true));
  pressReturn();
  pass(600);
  expect(save).not.toHaveBeenCalled();

  screen.rerender(form(false));
  // The key and the tap share one pause, so together they count as one press.
  pressReturn();
  press();
  pass(600);
  expect(save).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'SAVE', busy: true })).toBeDisabled();
  // Presses made during the run are dropped, not saved up: even 600 ms after it has ended, the
  // count is still one.
  pressReturn();
  press();
  finish();
  await act(async () => undefined);
  expect(screen.getByText('SAVE')).toBeOnTheScreen();
  pass(600);
  expect(save).toHaveBeenCalledTimes(1);

  pressReturn();
  pass(600);
  expect(save).toHaveBeenCalledTimes(2);
});
