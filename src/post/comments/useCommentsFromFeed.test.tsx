/*
 * Uses the comments under a post as a reader would, by buttons and the field, and checks three
 * things: what the backend was sent, what the page shows, and how many comments the post counts.
 * Every test starts from the state that `begin` sets up, with 40 comments counted and comments 1
 * and 2 on the first page. Where the moment matters, a test holds an answer back as a promise and
 * looks at the page before it resolves.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { settle } from '@/core/net/settle';
import type { Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { readFeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { expectPosts, postOf } from '@/feed/postRecords';

import {
  begin,
  comment,
  field,
  navigation,
  news,
  openThread,
  press,
  shown,
  write,
} from './testThread';

beforeEach(begin);

test('a comment is sent once, and counts; what fails comes back with its aim', async () => {
  // Used up in order: the first sending fails, the second succeeds, and whatever comes after, here
  // the reply, is refused with 422.
  const answers: Answer[] = [{ status: 500 }, { status: 200, body: comment(100) }];
  const { written } = await openThread(
    () => answers.shift() ?? { status: 422, body: { message: 'No' } },
  );

  write('Comment 100');
  const post = screen.getByRole('button', { name: 'POST' });
  fireEvent.press(post);
  // Nothing has settled yet, but the first press has already taken the text out of the field, so
  // this one finds nothing to send.
  fireEvent.press(post);
  await settle();
  expect(written()).toHaveLength(1);
  expect(field()).toHaveTextContent('Comment 100');
  expect(postOf('dosa')!.total_comments).toBe(40);

  await press('POST');
  expect(written()[1]).toEqual([
    'post',
    'v1/feed/comments',
    { slug: 'dosa', entity: 'Post', entity_id: 'dosa', body: 'Comment 100 ' },
  ]);
  expect(field()).toHaveTextContent('');
  expect(postOf('dosa')!.total_comments).toBe(41);
  // The next page brings it once more.
  await press('More comments');
  // Page 2 holds 3 and 100. The known 100 keeps its place, and only 3 is added.
  expect(shown()).toEqual(['Comment 1', 'Comment 2', 'Comment 100', 'Comment 3']);

  await press('Reply', 1);
  write('Me too');
  await press('POST');
  expect(written().at(-1)).toMatchObject([
    'post',
    'v1/feed/comments',
    { entity: 'Comment', entity_id: 2 },
  ]);
  expect(field()).toHaveTextContent('Me too');
  expect(screen.getByText('Replying to Asha')).toBeOnTheScreen();
  // The refused reply adds no news.
  expect(news).toEqual(['created 100']);
});

test('a comment counts once, also when the post is fetched before the reply comes', async () => {
  // Holds what resolves the latest request that reached `answer`, here the sending of the comment.
  let reply = (_: Answer): void => {};
  await openThread(() => new Promise((resolve) => (reply = resolve)));
  write('Comment 100');
  await press('POST');
  const post = { id: 4, slug: 'dosa', post_type: 'simple_post', total_comments: 41 };
  // The backend has counted the comment already, while the answer to its sending is still out. One
  // more on arrival would make 42.
  expectPosts()([readFeedPost(post)!]);
  reply({ status: 200, body: comment(100) });
  await settle();
  expect(postOf('dosa')!.total_comments).toBe(41);
});

test('what one has written carries the name that one has now', async () => {
  await openThread(() => ({ status: 500 }));
  expect(screen.getAllByText('Asha')).toHaveLength(2);
  const profile = { display_name: 'Asha Rao' };
  act(() => void store.dispatch(setUserProfile({ id: 7, profile } as never)));
  // Both comments name user 7, but only comment 1 has `commented_by_user` set, so only its name
  // follows the profile.
  expect(screen.getAllByText('Asha')).toHaveLength(1);
  expect(screen.getByText('Asha Rao')).toBeOnTheScreen();
});

test('an edit takes the place of the comment, and a deletion counts', async () => {
  const { written } = await openThread(({ method }) =>
    method === 'put'
      ? { status: 200, body: comment(1, { body: 'Comment one' }) }
      : { status: 200, body: { message: 'Gone' } },
  );
  await press('Edit');
  expect(field()).toHaveTextContent('Comment 1');
  write('Comment one');
  await press('UPDATE');
  expect(shown()).toEqual(['Comment one', 'Comment 2']);

  await press('Reply');
  write('Half a reply');
  await press('Delete');
  // Lets the 600 ms pass without waiting. The button is pressed directly, because `press` would
  // call `settle` while the timers are fake.
  jest.useFakeTimers();
  fireEvent.press(screen.getByRole('button', { name: 'YES, DELETE COMMENT' }));
  await act(() => jest.advanceTimersByTimeAsync(600));
  jest.useRealTimers();
  expect(shown()).toEqual(['Comment 2']);
  expect(screen.queryByText(/^Replying to/)).toBeNull();
  // The reply was meant for the deleted comment. `forget` takes away its aim and leaves the text,
  // which now stands as a comment of its own.
  expect(field()).toHaveTextContent('Half a reply');
  // One less for the deletion; the edit before it doesn't count.
  expect(postOf('dosa')!.total_comments).toBe(39);
  expect(written().map(([method, path]) => `${method} ${path}`)).toEqual([
    'put v1/feed/comments/1',
    'delete v1/feed/comments/1',
  ]);
  expect(news).toEqual(['edited 1', 'deleted 1']);
});

test('a deletion that nobody answers may have counted: the page looks', async () => {
  // The 39 says that the deletion did reach the backend, although its answer got lost.
  const post = { id: 4, slug: 'dosa', post_type: 'simple_post', total_comments: 39 };
  const { requests } = await openThread(({ method }) =>
    method === 'delete' ? 'offline' : { status: 200, body: post },
  );
  await press('Delete');
  await press('YES, DELETE COMMENT');
  expect(postOf('dosa')!.total_comments).toBe(39);
  const lists = requests.filter(({ path }) => path === 'v1/feed/posts/dosa/comments');
  // One from opening the page, one from `onFailure`, which looks again instead of counting by
  // itself.
  expect(lists).toHaveLength(2);
});

test('replies come page by page, also after a failure and after one was written', async () => {
  const failures = new Set([2]);
  const { requests } = await openThread(({ method, query }) => {
    if (method === 'post') return { status: 200, body: comment(200, { body: 'Reply 200' }) };
    const page = Number(query.get('page_no'));
    // `delete` returns true only the first time, so page 2 fails once and then works.
    if (failures.delete(page)) return { status: 500 };
    const replies = [comment(page * 10, { body: `Reply ${page * 10}` })];
    return { status: 200, body: { comments: replies, has_next_page: page < 3 } };
  });
  await press('Show replies');
  await press('Load more replies...');
  await press('Try again');
  expect(shown()).toEqual(['Comment 1', 'Reply 10', 'Reply 20', 'Comment 2']);

  await press('Reply');
  write('Reply 200');
  await press('POST');
  // Writing a reply loads the first page anew, so Reply 20 is gone for now. Reply 200 isn't on
  // that page and is put at its end.
  expect(shown()).toEqual(['Comment 1', 'Reply 10', 'Reply 200', 'Comment 2']);
  await press('Load more replies...');
  expect(shown()).toEqual(['Comment 1', 'Reply 10', 'Reply 200', 'Reply 20', 'Comment 2']);
  const pages = requests.filter(({ path }) => path.endsWith('replies'));
  // Page 1 on opening, page 2 failed and tried again, then page 1 after the reply and page 2 once
  // more.
  expect(pages.map(({ query }) => query.get('page_no'))).toEqual(['1', '2', '2', '1', '2']);
  // A reply counts under its comment, not under the post.
  expect(postOf('dosa')!.total_comments).toBe(40);
});

test('a reply shows once it is sent, also under a comment whose replies were hidden', async () => {
  await openThread(({ method }) =>
    method === 'post'
      ? { status: 200, body: comment(200, { body: 'Reply 200' }) }
      : { status: 200, body: { comments: [comment(10, { body: 'Reply 10' })] } },
  );
  await press('Reply');
  write('Reply 200');
  await press('POST');
  // Nobody pressed "Show replies": sending the reply opened them and fetched Reply 10 as well.
  expect(shown()).toEqual(['Comment 1', 'Reply 10', 'Reply 200', 'Comment 2']);
});

test('likes show at once, go out one after the other, and are undone when refused', async () => {
  // One entry for each request, so that the test decides when and how each is answered.
  const replies: ((answer: Answer) => void)[] = [];
  const { written } = await openThread(() => new Promise((resolve) => replies.push(resolve)));
  await press('0 like');
  await press('1 like');
  await press('0 like');
  expect(written()).toHaveLength(1);
  replies[0]!({ status: 200, body: {} });
  await settle();
  // Like, unlike, like: the last wish is what the first request already asked for, so nothing more
  // goes out.
  expect(written()).toHaveLength(1);

  await press('1 like');
  replies[1]!({ status: 422, body: { message: 'No' } });
  await settle();
  expect(written().map(([, path]) => path)).toEqual([
    'v1/feed/comments/1/like',
    'v1/feed/comments/1/unlike',
  ]);
  // The refused unlike is taken back, from 0 to 1 again.
  expect(screen.getByRole('button', { name: '1 like' })).toBeOnTheScreen();

  await press('More comments');
  await press('3 likes');
  expect(screen.getByRole('button', { name: '2 likes' })).toBeOnTheScreen();
  expect(written().at(-1)![1]).toBe('v1/feed/comments/3/unlike');
});

test('a like or the end of a reply is the reply’s own; guests sign in first', async () => {
  const replies = [10, 20].map((id) => comment(id, { body: `Reply ${id}`, commented_by_user: 1 }));
  const { written } = await openThread(({ method }) => {
    // The list of replies is fetched again after the deletion and must then come without Reply 20.
    if (method === 'delete') replies.pop();
    return { status: 200, body: method === 'get' ? { comments: replies } : {} };
  });
  await press('Show replies');
  // From the top these are comment 1, Reply 10, Reply 20 and comment 2, so 2 means Reply 20.
  await press('0 like', 2);
  const likes = screen.getAllByRole('button', { name: /like$/ });
  expect(likes.map(({ props }) => props.accessibilityState?.selected)).toEqual([
    false,
    false,
    true,
    false,
  ]);

  // Comment 2 isn't the reader's own and has no such button; the third one is that of Reply 20.
  await press('Delete', 2);
  jest.useFakeTimers();
  fireEvent.press(screen.getByRole('button', { name: 'YES, DELETE COMMENT' }));
  await act(() => jest.advanceTimersByTimeAsync(600));
  jest.useRealTimers();
  await settle();
  expect(shown()).toEqual(['Comment 1', 'Reply 10', 'Comment 2']);
  expect(postOf('dosa')!.total_comments).toBe(40);
  // News is for top-level comments only.
  expect(news).toEqual([]);

  act(() => void store.dispatch(setUserProfile(null)));
  await press('0 like');
  expect(navigation.getCurrentRoute()?.name).toBe('Auth');
  // The guest's press led to the sign-in and sent nothing.
  expect(written().map(([method, path]) => `${method} ${path}`)).toEqual([
    'post v1/feed/comments/20/like',
    'delete v1/feed/comments/20',
  ]);
});

test('a comment whose reply makes no sense comes with the list, which is fetched again', async () => {
  // A success whose body holds no comment: it was stored, but can't be put into the list from
  // here.
  const { requests } = await openThread(() => ({ status: 200, body: [] }));
  write('Comment 3');
  await press('POST');
  const lists = requests.filter(({ path }) => path === 'v1/feed/posts/dosa/comments');
  expect(lists).toHaveLength(2);
  // It isn't taken for a failure, so the text doesn't come back to be sent twice.
  expect(field()).toHaveTextContent('');
});
