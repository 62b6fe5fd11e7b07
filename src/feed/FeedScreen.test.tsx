/*
 * Renders the whole feed with one post, removes that post from the records alone, without touching
 * the list, and expects the words for an empty feed.
 */
import { act, screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests } from '@/core/net/testBackend';

import FeedScreen from './FeedScreen';
import { removePost } from './postRecords';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a feed whose only post was deleted says that there is nothing', async () => {
  const post = { id: 4, slug: 'dosa', post_type: 'simple_post', body: 'Crisp!' };
  // No next page is announced, so nothing can fill the feed again after the removal.
  answerRequests(({ path }) => ({
    status: 200,
    body: path === 'v1/feed/feeds' ? { feeds: [post], has_next_page: false } : {},
  }));
  renderScreen({ Feed: FeedScreen });
  expect(await screen.findByText('Crisp!')).toBeOnTheScreen();
  act(() => removePost('dosa'));
  expect(screen.getByText(/^Oops! No questions/)).toBeOnTheScreen();
});
