/*
 * Takes one sheet from closed to open and back under fake timers, with a keyboard event from the
 * page before it has been opened.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';

import { renderOnScreen } from '@/core/navigation/renderScreen';

import { DraggedSheet } from './DraggedSheet';
import { useDraggedSheet } from './useDraggedSheet';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Outlets() {
  // With `open` equal to `full` the sheet has nowhere further to rise, so its handle is called
  // Close and closes it.
  const sheet = useDraggedSheet({ isVisible: true, open: 500, full: 500 });
  return (
    <>
      <Text onPress={() => sheet.moveTo('open')}>3 outlets</Text>
      <DraggedSheet sheet={sheet}>
        <Text>Juhu</Text>
      </DraggedSheet>
    </>
  );
}

test('a sheet as high as its content opens when it is asked for, and closes at its handle', () => {
  const pass = () => act(() => jest.advanceTimersByTime(400));
  renderOnScreen(<Outlets />);
  // Somebody writes on the page below.
  act(() => {
    DeviceEventEmitter.emit('keyboardWillChangeFrame', {
      duration: 0,
      endCoordinates: { screenX: 0, screenY: 400, width: 390, height: 336 },
    });
  });
  pass();
  expect(screen.queryByText('Juhu')).toBeNull();

  fireEvent.press(screen.getByText('3 outlets'));
  pass();
  expect(screen.getByText('Juhu')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  pass();
  // A closed sheet is `aria-hidden`, and the query passes over hidden content, so this holds even
  // while the sheet stays mounted.
  expect(screen.queryByText('Juhu')).toBeNull();
});
