/*
 * Renders seven posts above an existing HorizontalFeed route, pages through them to the end, then
 * opens the last one and checks the navigation state.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { readFeedPost } from '@/core/store/socialTypes';

import { FeatureInInfo } from './FeatureInInfo';

test('shows three more posts at a time, and opens one on top of the restaurant', () => {
  const posts = Array.from({ length: 7 }, (_, id) =>
    readFeedPost({ id, slug: `post-${id}`, post_type: 'list', body: `Post ${id}` })!,
  );
  renderScreen({ HorizontalFeed: null, Home: () => <FeatureInInfo posts={posts} /> }, 'Home');
  // Each round counts first and presses afterwards, so a press shows in the next count. The last
  // round doesn't press, as the button is gone by then.
  const counts = [3, 6, 7].map((expected) => {
    const shown = screen.getAllByText(/^Post \d$/).length;
    if (expected < 7) fireEvent.press(screen.getByText('SEE MORE'));
    return shown;
  });
  expect(counts).toEqual([3, 6, 7]);
  expect(screen.queryByText('SEE MORE')).toBeNull();

  fireEvent.press(screen.getByText('Post 6'));
  // The first HorizontalFeed must survive: the post opens as a second one above Home.
  expect(navigationRef.getRootState()!.routes.map(({ name }) => name)).toEqual([
    'HorizontalFeed',
    'Home',
    'HorizontalFeed',
  ]);
  expect(navigationRef.getCurrentRoute()!.params).toEqual({ type: 'list', slug: 'post-6' });
});
