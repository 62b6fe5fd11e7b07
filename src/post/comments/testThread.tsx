/*
 * Renders the comments of the post `dosa` in a tab navigator with the app's store, and answers the
 * requests that the page sends. A test calls `begin` first, which resets the state that all tests
 * share, then `openThread`, and only then the helpers that look things up on the screen. The list
 * of comments is answered here; what else is asked goes to the test's own `answer`.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button, ScrollView } from 'react-native';
import { Provider } from 'react-redux';

import { settle } from '@/core/net/settle';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { readFeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { expectPosts } from '@/feed/postRecords';

import { AddComment } from './AddComment';
import { DeleteCommentModel } from './DeleteCommentModel';
import { FeedComment } from './FeedComment';
import { useCommentsFromFeed } from './useCommentsFromFeed';

/** For tests: a page with the comments under a post, and the field where more are written. */

export const comment = (id: number, more: object = {}) => ({
  id,
  body: `Comment ${id}`,
  user_data: { id: 7, name: 'Asha' },
  ...more,
});

/** What the page has heard of. */
export const news: string[] = [];

/** What Asha has said so far, wherever that was. */
export const said: object[] = [];

function Page() {
  const thread = useCommentsFromFeed({
    slug: 'dosa',
    type: 'simple_post',
    // Gives entries such as `created 100`, in the order in which they came.
    onNews: (what, { id }) => news.push(`${what} ${id}`),
  });
  return (
    <>
      <ScrollView>
        {thread.comments.items.map((item, index) => (
          <FeedComment key={item.id} comment={item} index={index} actions={thread.actions} />
        ))}
        <Button title="More comments" onPress={() => void thread.comments.loadNext()} />
      </ScrollView>
      <AddComment writing={thread.writing} placeholder="Add a comment" />
      <DeleteCommentModel {...thread.deletion} />
    </>
  );
}

const Tabs = createBottomTabNavigator();
/**
 * Stands outside the page, so that a test can ask for the current route without a hook.
 */
export const navigation = createNavigationContainerRef<Record<string, undefined>>();

export const field = () => screen.getByLabelText('Add a comment');
export const write = (text: string) => fireEvent.changeText(field(), text);
/**
 * `position` counts from 0 among the buttons of that name, from the top of the page:
 * `press('Reply', 1)` answers the second comment.
 */
export const press = async (name: string | RegExp, position = 0) => {
  fireEvent.press(screen.getAllByRole('button', { name })[position]!);
  await settle();
};
/**
 * Finds only texts that begin with one of these words and a space, so bodies in tests have to as
 * well. "Replying to Asha" stays out.
 */
export const shown = () =>
  screen.queryAllByText(/^(Comment|Reply) /).map(({ props }) => props.children);

/** Opens the post with its first comments. `answer` speaks for everything else. */
export async function openThread(answer: (request: SentRequest) => Answer | Promise<Answer>) {
  const requests = answerRequests((request) => {
    if (request.path === 'v1/feed/profiles/7/comments') {
      // A copy, so that what is added to `said` later doesn't change an answer already given.
      return { status: 200, body: { comments: [...said] } };
    }
    if (request.path !== 'v1/feed/posts/dosa/comments') return answer(request);
    const page = Number(request.query.get('page_no'));
    // Page 2 also brings 100, the id that tests give to a comment just written. So it can arrive a
    // second time.
    const ids = page === 1 ? [1, 2] : [3, 100];
    const own = { commented_by_user: 1, total_replies: 9 };
    const liked = { liked_by_user: 1, total_likes: 3 };
    // For 2 and 100 the lookup gives undefined, and `comment` falls back to its empty default.
    const comments = ids.map((id) => comment(id, { 1: own, 3: liked }[id]));
    return { status: 200, body: { comments, has_next_page: page === 1 } };
  });
  const view = render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Tabs.Navigator>
          <Tabs.Screen name="Post" component={Page} />
          <Tabs.Screen name="Same post" component={Page} />
          <Tabs.Screen name="Auth">{() => null}</Tabs.Screen>
        </Tabs.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle();
  // A function, because `requests` goes on growing: each call shows what has been sent by then,
  // without the reads.
  const written = () =>
    requests
      .filter(({ method }) => method !== 'get')
      .map(({ method, path, body }) => [method, path, body]);
  return { view, requests, written };
}

/** Signs Asha in, who reads a post with 40 comments. */
export function begin(): void {
  endSession();
  // Emptied in place, since the tests and the page hold these same arrays.
  news.length = 0;
  said.length = 0;
  store.dispatch(setUserProfile({ id: 7, profile_completed: true } as never));
  expectPosts()([
    readFeedPost({ id: 4, slug: 'dosa', post_type: 'simple_post', total_comments: 40 })!,
  ]);
}
