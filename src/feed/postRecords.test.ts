/*
 * Tests the shared records of posts together with likes and votes, against a backend whose answers
 * each test controls. Posts enter through expectPosts, which is called when a page is asked for
 * and returns the function that takes the page in. toggleLike and performVoteAction then change
 * the records before an answer arrives, and the tests read them back through postOf while requests
 * are pending and after they have succeeded or failed.
 */
import { hasBeenTo, isFollowed, isSaved } from '@/core/marks/marks';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';

import { performVoteAction } from './performVoteAction';
import { changePost, expectPosts, postOf, removePost } from './postRecords';
import { toggleLike } from './toggleLike';

/**
 * dosa and idli both get id 4, the length of the slug, so it is the slug that tells the records
 * apart.
 */
const post = (slug: string, more: object = {}): FeedPost =>
  readFeedPost({ id: slug.length, slug, post_type: 'simple_post', body: slug, ...more })!;

const restaurant = (id: number, votes: number, own: 0 | 1 = 0) => ({
  id: `r${id}`,
  restaurant_id: id,
  total_upvotes: votes,
  user_has_upvoted: own,
});

/**
 * Asks for a page and receives it at once, so no change falls in between.
 */
const keep = (...posts: FeedPost[]) => expectPosts()(posts);

/** Answers each request when the test says so, in the order in which they arrived. */
function holdReplies() {
  // The resolvers of unanswered requests, oldest first.
  const waiting: ((answer: Answer) => void)[] = [];
  const requests = answerRequests(() => new Promise((resolve) => waiting.push(resolve)));
  const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
  return {
    settle,
    paths: () => requests.map(({ path }) => path),
    async reply(answer: Answer = { status: 200, body: {} }) {
      // The request has to arrive before shift can find it, and the second wait lets the code
      // under test react to the answer.
      await settle();
      waiting.shift()!(answer);
      await settle();
    },
  };
}

// The records outlive a test, as they belong to the module.
beforeEach(endSession);

describe('records of posts', () => {
  it('keeps what changed after the posts were asked for, and what a shorter record lacks', () => {
    keep(post('dosa', { total_likes: 3, share_message_content: 'Dosa!' }), post('idli'));
    // Asked for before the two changes below, so its page is older than both.
    const late = expectPosts();
    changePost('dosa', { total_comments: 8 });
    removePost('idli');

    // idli was removed after the page was asked for, so its slug is dropped.
    expect(late([post('dosa', { total_likes: 9 }), post('idli')])).toEqual(['dosa']);
    expect(postOf('dosa')).toMatchObject({ total_likes: 9, total_comments: 8 });

    keep(post('dosa', { total_likes: 10 }));
    expect(postOf('dosa')).toMatchObject({ total_likes: 10, share_message_content: 'Dosa!' });
    expect(postOf('idli')).toBeUndefined();

    changePost('idli', { total_comments: 1 });
    expect(postOf('idli')).toBeUndefined();
  });

  it('tell who is followed, and which of their restaurants are saved', () => {
    const named = { id: 30, merchant_id: 7, is_saved: 1 };
    const recommended = { ...restaurant(31, 3), merchant_id: 8, is_been_to: 1 };
    keep(
      post('dosa', { user: { id: '7' }, poster_followed: 1 }),
      post('idli', { mentions_data: { Restaurant: { 30: named } } }),
      post('where', { post_type: 'question', merchants: [recommended] }),
    );
    expect(isFollowed(7)).toBe(true);
    expect([isSaved({ restaurant_id: 30 }), isSaved({ merchant_id: 7 })]).toEqual([true, true]);
    expect([hasBeenTo({ restaurant_id: 31 }), hasBeenTo({ merchant_id: 8 })]).toEqual([true, true]);
  });
});

describe('a like', () => {
  const liked = () => {
    const {
      liked_by_user,
      total_likes,
      user_likes_to_show_on_feed_post_image: by,
    } = postOf('dosa')!;
    return [liked_by_user, total_likes, by?.content];
  };
  // Nandini and 6 others make 7; with the viewer's like the others are 7 and the total 8. The
  // backend sends the total as a string here, and the record holds a number.
  const before = [0, 7, 'Liked by Nandini and 6 foodies'];
  const after = [1, 8, 'Liked by Nandini and 7 foodies'];

  beforeEach(() =>
    keep(
      post('dosa', {
        total_likes: '7',
        user_likes_to_show_on_feed_post_image: { users: [], content: before[2] },
      }),
    ),
  );

  it('shows at once and is undone exactly when the backend refuses', async () => {
    const backend = holdReplies();
    const onRefused = jest.fn();
    const running = toggleLike('dosa', { onRefused });
    expect(liked()).toEqual(after);
    // A page that arrives meanwhile doesn't know of it, but of all else.
    keep(post('dosa', { total_likes: 7, body: 'Dosa, edited elsewhere' }));
    // The page says 7, and the like that is still pending is put on top.
    expect(liked()).toEqual(after);
    expect(postOf('dosa')!.body).toBe('Dosa, edited elsewhere');

    await backend.reply({ status: 422, body: { message: 'Not now' } });
    await running;
    expect(liked()).toEqual(before);
    expect(onRefused).toHaveBeenCalledWith('Not now');
  });

  it('that was the only one leaves nobody under the post', async () => {
    const by = { users: [{ user_id: 7 }], content: 'Liked by you' };
    // Already liked, so toggleLike takes it back: 1 becomes 0 and the text goes empty.
    const own = { liked_by_user: 1, total_likes: 1, user_likes_to_show_on_feed_post_image: by };
    keep(post('idli', own));
    answerRequests(() => ({ status: 200, body: {} }));
    await toggleLike('idli');
    expect(postOf('idli')).toMatchObject({
      total_likes: 0,
      user_likes_to_show_on_feed_post_image: { users: [], content: '' },
    });
  });

  it('that is refused because the post is gone takes it out of sight until it comes back', async () => {
    answerRequests(() => ({ status: 404 }));
    await toggleLike('dosa');
    // Gives the work that goes on after toggleLike has settled time to finish.
    await new Promise((resolve) => setTimeout(resolve, 5));
    expect(postOf('dosa')).toBeUndefined();
    expect(keep(post('dosa'))).toEqual(['dosa']);
  });

  it('sends one request after the other, and only what is wanted in the end', async () => {
    const backend = holdReplies();
    const told: string[] = [];
    const press = async () => {
      void toggleLike('dosa', {
        onLiked: () => told.push('liked'),
        onUnliked: () => told.push('unliked'),
      });
      await backend.settle();
    };
    // Only this first like is sent; the next three presses wait for its answer, and as the last of
    // them wants no like, a single unlike follows.
    await press();
    await press();
    expect(liked()).toEqual(before);
    await press();
    expect(liked()).toEqual(after);
    await press();
    await backend.reply();
    await backend.reply();
    expect(backend.paths()).toEqual(['v1/feed/posts/dosa/like', 'v1/feed/posts/dosa/unlike']);
    expect(liked()).toEqual(before);
    expect(told).toEqual(['liked', 'unliked']);
  });

  it('that its session hasn’t outlived changes nothing for the next one', async () => {
    const backend = holdReplies();
    const onRefused = jest.fn();
    const running = toggleLike('dosa', { onRefused });
    await backend.settle();
    endSession();
    keep(post('dosa', { total_likes: 20 }));
    void toggleLike('dosa');
    // Answers the older request, from the session that has ended: 20 + 1 stays 21. The 422 below
    // belongs to the new session's like and undoes it.
    await backend.reply({ status: 500 });
    await running;
    expect(liked().slice(0, 2)).toEqual([1, 21]);
    await backend.reply({ status: 422 });
    expect(liked().slice(0, 2)).toEqual([0, 20]);
    expect(onRefused).not.toHaveBeenCalled();
  });
});

describe('a vote', () => {
  const ranking = () =>
    postOf('where')!.merchants!.map(({ restaurant_id: id, total_upvotes: votes }) => [id, votes]);

  beforeEach(() =>
    keep(
      post('where', {
        post_type: 'question',
        total_recommendations: 9,
        merchants: [restaurant(1, 3), restaurant(2, 3), restaurant(3, 1, 1)],
      }),
    ),
  );

  it('ranks at once, and a refused one leaves the others as they are', async () => {
    const backend = holdReplies();
    const first = performVoteAction('where', restaurant(2, 3));
    const second = performVoteAction('where', restaurant(3, 1, 1));
    // Restaurant 2 goes from 3 to 4 and to the top; restaurant 3 loses its only vote and with it
    // its place.
    expect(ranking()).toEqual([
      [2, 4],
      [1, 3],
    ]);
    await backend.reply({ status: 422 });
    expect(ranking()).toEqual([
      [1, 3],
      [2, 3],
    ]);
    await backend.reply();
    expect(await Promise.all([first, second])).toEqual([false, true]);
    // Only the withdrawal that went through counts: 9 - 1, since restaurant 3 had no vote but the
    // viewer's.
    expect(postOf('where')!.total_recommendations).toBe(8);
    expect(backend.paths()).toEqual([
      'v1/feed/questions/where/upvote_restaurant',
      'v1/feed/questions/where/downvote_restaurant',
      // Something may have changed there.
      'v1/feed/posts/where',
    ]);
  });
});
