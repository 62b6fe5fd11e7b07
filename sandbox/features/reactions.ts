/*
 * Records likes, votes and follows. Each handler demands a signed-in person, finds the target, and
 * replaces a list of ids with what toggled returns for it, the last argument saying whether the id
 * should be in. Likes and follows also become news for the person concerned, while taking them
 * back tells nobody. The paired routes come from loops, so the action's name alone decides the
 * direction.
 */
import { notFound, Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import { tellOfFollower, tellOfLike } from '../rules/people/news';
import { votesOf } from '../rules/restaurants/eateries';
import { findPost } from '../rules/social/postAccess';
import { untag } from '../rules/social/recommendations';
import { toggled } from '../rules/social/toggled';
import type { Feature } from '../sandbox';

/** Likes, votes and follows. */
export const reactions: Feature = async (app, { sandbox }) => {
  for (const kind of ['posts', 'questions']) {
    for (const action of ['like', 'unlike']) {
      app.post<{ Params: { slug: string } }>(
        `/v1/feed/${kind}/:slug/${action}`,
        async (request) => {
          const person = signedIn(request);
          // Posts and questions are looked up alike, by slug.
          const post = findPost(sandbox.world, request.params.slug, person);
          post.likedBy = toggled(post.likedBy, person.id, action === 'like');
          if (action === 'like') tellOfLike(sandbox.world, post, person);
          return { message: action === 'like' ? 'Liked' : 'Unliked' };
        },
      );
    }
  }

  for (const action of ['upvote_restaurant', 'downvote_restaurant']) {
    app.post<{ Params: { slug: string }; Body: { restaurant_id?: unknown } }>(
      `/v1/feed/questions/:slug/${action}`,
      async (request) => {
        const person = signedIn(request);
        const post = findPost(sandbox.world, request.params.slug, person);
        // A missing or unreadable id becomes NaN, which equals nothing, so it ends in the refusal
        // below.
        const wanted = Number(request.body.restaurant_id);
        const voted = post.recommendations.find(({ restaurantId }) => restaurantId === wanted);
        if (!voted) throw new Refusal(422, 'Nobody has recommended this restaurant.');
        // A downvote only takes back the person's own vote. It never counts against the
        // restaurant.
        voted.votedBy = toggled(voted.votedBy, person.id, action === 'upvote_restaurant');
        // Without a vote it is no recommendation any more.
        post.recommendations = post.recommendations.filter((one) => votesOf(one) > 0);
        // The recommendation has left the list by now, but voted still points to it, so its votes
        // can be counted. When the only voter withdraws, the restaurant is untagged and the answer
        // is 0.
        if (votesOf(voted) === 0) untag(sandbox.world, post, wanted);
        return { total_upvotes: votesOf(voted) };
      },
    );
  }

  for (const action of ['follow', 'unfollow']) {
    app.post<{ Params: { id: string }; Body: { follow_type?: string } | null }>(
      `/v1/feed/profiles/:id(^\\d+$)/${action}`,
      async (request) => {
        const person = signedIn(request);
        const other = sandbox.world.personWithId(Number(request.params.id));
        if (!other) throw notFound('This profile');
        // Compares objects, which works because both come from the same world.
        if (other === person) throw new Refusal(422, 'You can’t follow yourself.');
        person.following = toggled(person.following, other.id, action === 'follow');
        if (action === 'follow') tellOfFollower(sandbox.world, other, person);
        // Who is followed where friends are found shows on the map, too.
        const isPinned = action === 'follow' && request.body?.follow_type !== undefined;
        // Following without a follow_type leaves the pins as they are. Unfollowing always removes
        // the pin, as isPinned is false then. The body may be null, hence the careful access
        // above.
        if (isPinned || action === 'unfollow') {
          person.pinned = toggled(person.pinned, other.id, isPinned);
        }
        return { total_following: person.following.length };
      },
    );
  }
};
