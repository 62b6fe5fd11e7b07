/*
 * Mounts the pager over faked answers, with one plain text component standing in for the page of
 * each post type, and checks when the post is fetched and when the screen is left. Each test ends
 * the session before it opens the pager, so that a post kept from an earlier test can't spare the
 * request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import type { ScreenProps } from '@/core/navigation/screens';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { removePost, usePost } from '@/feed/postRecords';

import { HorizontalFeedScreen } from './HorizontalFeedScreen';
import type { PostPageProps } from './types';

const PostPage = ({ slug }: PostPageProps) => <Text>{usePost(slug)?.body}</Text>;
const pages = { simple_post: PostPage, question: PostPage, list: PostPage };

const post = { id: 4, slug: 'dosa', post_type: 'simple_post', body: 'Crisp!' };

const openPager = () =>
  renderScreen(
    {
      Feed: null,
      HorizontalFeed: (props: ScreenProps<'HorizontalFeed'>) => (
        <HorizontalFeedScreen {...props} pages={pages} />
      ),
    },
    'HorizontalFeed',
    { type: 'simple_post', slug: 'dosa' },
  );

test('a post is fetched when only its slug is known, and again when the session has ended', async () => {
  const answers: Answer[] = [{ status: 500 }, { status: 200, body: post }];
  // Answers are used up in order: the first request for the post fails with 500, the retry gets
  // `Crisp!`, and later ones the fallback text. Other paths get an empty feed, so no second page
  // joins.
  const requests = answerRequests(({ path }) =>
    path === 'v1/feed/posts/dosa'
      ? (answers.shift() ?? { status: 200, body: { ...post, body: 'Crisp, they say' } })
      : { status: 200, body: { feeds: [] } },
  );
  endSession();
  openPager();
  fireEvent.press(await screen.findByRole('button', { name: /refresh/i }));
  expect(await screen.findByText('Crisp!')).toBeOnTheScreen();

  act(() => endSession());
  expect(await screen.findByText('Crisp, they say')).toBeOnTheScreen();
  // The failure, the retry and the fetch after the session's end make 3. Requests for further
  // posts don't count.
  expect(requests.filter(({ path }) => path.includes('dosa'))).toHaveLength(3);
});

test('who has deleted the post on another page does not come back to what is left of it', async () => {
  answerRequests(({ path }) => ({
    status: 200,
    body: path === 'v1/feed/posts/dosa' ? post : { feeds: [] },
  }));
  endSession();
  openPager();
  await screen.findByText('Crisp!');
  act(() => removePost('dosa'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Feed'));
});
