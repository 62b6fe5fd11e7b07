/*
 * Walks through the picker by pressing rows, to show that a wished day survives months too short
 * for it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { strings } from '@/core/tables/strings';

import { DatePicker } from './DatePicker';

afterEach(() => jest.useRealTimers());

test('who is born on 29 February can say so, with the day pressed first', () => {
  jest.useFakeTimers();
  const onPick = jest.fn();
  // Months count from 0 here, so this is 3 February 2027.
  const latest = new Date(2027, 1, 3);
  render(<DatePicker heading="Birthday" latest={latest} onPick={onPick} onClose={jest.fn()} />);
  const press = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
  const isShown = (name: string) => screen.queryByRole('radio', { name, checked: true }) !== null;

  // This month has 28 days.
  press('29');
  expect(isShown('28')).toBe(true);
  press('January');
  // The wish for 29 was kept while 28 was shown, so a longer month brings it back.
  expect(isShown('29')).toBe(true);
  press('February');
  press('2004');
  expect(isShown('29')).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: strings.btnConfirm }));
  act(() => jest.runAllTimers());
  // Picked dates stand at noon, hence the 12.
  expect(onPick).toHaveBeenCalledWith(new Date(2004, 1, 29, 12));
});
