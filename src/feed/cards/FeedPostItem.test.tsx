/*
 * Tests where presses on a simple post's card lead, by drawing it on a feed screen and reading the
 * current route afterwards. An ordinary post must open at the part that was pressed; a rejected
 * one must stay on the feed.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { readFeedPost } from '@/core/store/socialTypes';

import type { PostActions } from '../types';
import { FeedPostItem } from './FeedPostItem';

const photo = (name: string) => ({
  media_type: 'image',
  media_url: `https://example.com/${name}.jpg`,
});

/** The card, alone on the feed's screen. */
function showCard(sent: object) {
  // Fields in `sent` come last, so a test can add to or override the basic post.
  const post = readFeedPost({ id: 4, slug: 'dosa', post_type: 'simple_post', ...sent })!;
  renderScreen({
    Feed: () => (
      <FeedPostItem
        post={post}
        index={3}
        host={{ screenName: 'Social feed' }}
        actions={{} as PostActions}
      />
    ),
    HorizontalFeed: null,
  });
}

test.each([
  ['text', 'Crisp!', { postSection: 'content', index: 0 }],
  ['second photo', 'Photo 2 of 2', { postSection: 'media', index: 1 }],
])('a press on the %s opens the post there', async (_, name, place) => {
  // Fake timers let the wait for the second photo pass without real time; they are switched back
  // before the press.
  jest.useFakeTimers();
  showCard({ body: 'Crisp!', media_data: [photo('dosa'), photo('vada')] });
  // The second photo comes once the first is looked at.
  await screen.findByLabelText('Photo 2 of 2', { includeHiddenElements: true });
  jest.useRealTimers();

  // Hidden elements are included because the second photo lies on a page that isn't the current
  // one.
  const query = { includeHiddenElements: true };
  // The photo is found by its label. The text has no such label, so the first query gives `null`
  // and the search by text takes over.
  fireEvent.press(screen.queryByLabelText(name, query) ?? screen.getByText(name));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'HorizontalFeed',
    params: { type: 'simple_post', slug: 'dosa', ...place },
  });
});

test('what the moderators took down opens nowhere', () => {
  showCard({
    body: 'Buy pills',
    media_data: [photo('pills')],
    status: 'rejected',
    format_created_at: '3 March',
  });
  // Checks the notice first, then presses both the text and the photo, since each has its own
  // handler to switch off.
  expect(screen.getByText('Removed by moderators on 3 March.')).toBeTruthy();
  fireEvent.press(screen.getByText('Buy pills'));
  fireEvent.press(screen.getByLabelText('Photo'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Feed');
});
