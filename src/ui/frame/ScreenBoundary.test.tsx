/*
 * Makes a child throw while drawing, then mends it and presses the button that draws it again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';

import { ScreenBoundary } from './ScreenBoundary';

test('a screen that fails to draw can be tried again', () => {
  // React reports errors caught by a boundary to the console, which would clutter the test's
  // output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // Lives outside the component, so the next attempt to draw sees the change.
  let isBroken = true;
  function Menu() {
    if (isBroken) throw new Error('A dish without a name');
    return <Text>Dosa</Text>;
  }
  render(
    <Provider store={store}>
      <ScreenBoundary>
        <Menu />
      </ScreenBoundary>
    </Provider>,
  );
  expect(screen.queryByText('Dosa')).toBeNull();
  isBroken = false;
  fireEvent.press(screen.getByRole('button', { name: 'Refresh' }));
  expect(screen.getByText('Dosa')).toBeTruthy();
});
