/*
 * Puts a list into a pop-up that itself stands in a row of another list, and checks that the inner
 * one keeps its own scrolling.
 */
import { render, screen } from '@testing-library/react-native';
import { FlatList, ScrollView, Text } from 'react-native';

import { WindowLayer } from './WindowLayer';

test('a list in a pop-up scrolls by itself, also when the pop-up stands in a row of another list', () => {
  render(
    <FlatList
      data={['restaurant']}
      renderItem={() => (
        <WindowLayer onRequestClose={() => undefined}>
          <FlatList data={['dish']} renderItem={({ item }) => <Text>{item}</Text>} />
        </WindowLayer>
      )}
    />,
  );
  expect(screen.getByText('dish')).toBeVisible();
  // One for each list; an inner list that joined the outer one's scrolling would leave 1.
  expect(screen.UNSAFE_getAllByType(ScrollView)).toHaveLength(2);
});
