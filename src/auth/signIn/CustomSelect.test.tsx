/*
 * Opens the select as a disabled and then as an enabled field, and chooses another option from its
 * list.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { CustomSelect } from './CustomSelect';

const codes = [
  { id: 1, label: '+91' },
  { id: 2, label: '+92' },
];

test('the list offers the options, and a disabled field no list', () => {
  const onChange = jest.fn();
  const field = (disabled: boolean) => (
    <CustomSelect
      name="Country code"
      options={codes}
      optionLabel="label"
      optionKey="id"
      value={1}
      disabled={disabled}
      onChange={onChange}
    />
  );
  render(field(true));
  fireEvent.press(screen.getByRole('button', { name: 'Country code +91' }));
  expect(screen.queryByText('+92')).toBeNull();

  screen.rerender(field(false));
  fireEvent.press(screen.getByRole('button', { name: 'Country code +91' }));
  fireEvent.press(screen.getByText('+92'));
  expect(onChange.mock.calls).toEqual([[2]]);
  // The old label is gone from both places: the list has closed, and the field now shows the
  // option that was chosen, although the value prop is still 1.
  expect(screen.queryByText('+91')).toBeNull();
  expect(screen.getByRole('button', { name: 'Country code +92' })).toBeTruthy();
});
