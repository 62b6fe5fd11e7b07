import type { NudgeStatus } from '@/core/store/types';

import { findDish } from '../data/kitchens';
import { coverPicture, dishPicture } from '../data/pictures';
import { posts, type Post } from '../data/posts';
import { findRestaurant } from '../data/restaurants';
import { placedAt } from '../rules/hits';
import type { Feature, Sandbox } from '../sandbox';
import type { Sent } from '../sent';
import type { FeedSnapshotPost, MentionedRestaurant } from '../types/feed';

function toSnapshot({ world }: Sandbox, post: Post): FeedSnapshotPost {
  const author = world.people.find(({ id }) => id === post.author)!;
  const viewers = world.people.filter(({ id, imageUrl }) => imageUrl && id !== post.author);
  const restaurants = post.restaurants.map((id): MentionedRestaurant => {
    const restaurant = findRestaurant(id)!;
    return { id, name: restaurant.name, image_url: coverPicture(restaurant) };
  });
  return {
    id: post.id,
    slug: post.slug,
    post_type: post.type,
    body: post.body,
    mentions_data: { Restaurant: Object.fromEntries(restaurants.map((one) => [one.id, one])) },
    media_data: post.pictures.map((dish) => {
      const address = dishPicture(findDish(dish));
      return { media_type: 'image', media_url: address, thumbnail_url: address };
    }),
    restaurant_details: restaurants,
    views: {
      count: post.views,
      profile_images: viewers.slice(post.id % 4, (post.id % 4) + 3).map((p) => p.imageUrl),
    },
    created_date_and_time: placedAt(post, world.clock.now).stamp,
    tag_names: [...post.tags],
    total_likes: post.likes,
    total_comments: post.comments,
    user_details: { id: author.id, username: author.username },
  };
}

export const feed: Feature = async (app, { sandbox }) => {
  app.get('/v1/feed/feeds/snapshot', async () => ({
    snapshot_data: posts.slice(0, 6).map((post) => toSnapshot(sandbox, post)),
  }));

  app.get('/v1/feed/feeds/nudges', async ({ person }): Promise<Sent<NudgeStatus>> => {
    const isNew = !person || person.following.length === 0;
    return { count: isNew ? 0 : 4, dot: false, new_user: isNew };
  });
};
