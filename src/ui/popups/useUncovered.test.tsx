/*
 * Checks that a pop-up wrapped in `useUncovered` waits while another layer is open, and that a
 * layer opened later doesn't take it away again.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ModalLayer } from './ModalLayer';
import { useUncovered } from './useUncovered';

const Popup = ({ text }: { text: string }) => (
  <ModalLayer onClose={() => undefined}>
    <Text>{text}</Text>
  </ModalLayer>
);
const News = ({ isThere }: { isThere: boolean }) =>
  useUncovered(isThere) && <Popup text="You’ve saved ₹40" />;
/**
 * `isTyping` puts a second pop-up on the screen, whose layer holds the news back. Both flags
 * change by rerender, so that `News` stays mounted and the hook keeps its state.
 */
const App = ({ isTyping = false, hasNews = true }) => (
  <>
    {isTyping && <Popup text="Your note" />}
    <News isThere={hasNews} />
  </>
);
const news = () => screen.queryByText('You’ve saved ₹40');

test('what comes unasked waits for a sheet to be closed, and then stays', () => {
  render(<App isTyping hasNews={false} />);
  screen.rerender(<App isTyping />);
  expect(news()).toBeNull();
  screen.rerender(<App />);
  expect(news()).toBeOnTheScreen();
  screen.rerender(<App isTyping />);
  expect(news()).toBeOnTheScreen();
});
