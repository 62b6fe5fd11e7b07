import type { FeedPost } from '@/core/store/socialTypes';
import { getRestaurantIdsAndRestaurantNames } from '@/core/text/mentions';
import { getPostTitle } from '@/core/text/textRuns';

/** Where an event takes its properties from: reports rely on each as it is. */
interface Sources {
  tags: 'tags' | 'tag_names';
  /** "plainText" is the text with its mentions resolved. */
  title: 'title' | 'body' | 'plainText';
  time: 'created_date_and_time' | 'created_date' | 'format_created_at';
  /** The restaurants that the text names, those recommended for a question, empty texts, or no property. */
  restaurants: 'named' | 'recommended' | 'empty' | 'none';
}

const usual: Sources = {
  tags: 'tags',
  title: 'title',
  time: 'created_date_and_time',
  restaurants: 'named',
};

/** How each event differs from the usual. */
const differences = {
  /** A question or list was opened from its card. */
  cardOpened: { tags: 'tag_names', title: 'body', time: 'created_date' },
  simplePostOpened: { tags: 'tag_names', title: 'plainText', time: 'created_date' },
  /** Liked, shared and the like on its own page. */
  onOwnPage: { tags: 'tag_names', title: 'plainText', time: 'created_date' },
  questionTagPressed: { title: 'body', restaurants: 'empty' },
  listTagPressed: { title: 'body', time: 'format_created_at' },
  shared: { title: 'plainText' },
  liked: { tags: 'tag_names', title: 'plainText' },
  /** One of its restaurants was shown, pressed or voted for. */
  restaurant: { restaurants: 'none' },
  seenOnProfile: { time: 'format_created_at', restaurants: 'recommended' },
  scrolledPast: { restaurants: 'recommended' },
  stripCardViewed: {},
  stripCardPressed: { title: 'body', time: 'format_created_at' },
} satisfies Record<string, Partial<Sources>>;

export type PostOccasion = keyof typeof differences;

/** What every event about a post tells of it. A post that isn't known yet has no properties. */
interface PostEventProperties {
  Post_type?: string;
  Post_ID?: number;
  Post_tags?: string;
  Post_title?: string;
  Post_time?: string;
  Profile_ID?: number | string;
  Display_name?: string;
  Username?: string;
  Merchant_IDs?: string;
  Merchant_names?: string;
  Media_count?: number;
  Like_count?: number;
  Comment_count?: number;
}

export function postEventProperties(
  post: Partial<FeedPost> | null | undefined,
  occasion: PostOccasion,
): PostEventProperties {
  if (!post) return {};
  const sources: Sources = { ...usual, ...differences[occasion] };
  return {
    Post_type: post.post_type,
    Post_ID: post.id,
    Post_tags: post[sources.tags]?.join(', '),
    Post_title: sources.title === 'plainText' ? getPostTitle(post) : post[sources.title],
    Post_time: post[sources.time],
    Profile_ID: post.user_data?.id,
    Display_name: post.user_data?.name,
    Username: post.user_data?.username,
    ...restaurantsOf(post, sources.restaurants),
    Media_count: post.media_data?.length,
    Like_count: post.total_likes,
    Comment_count: post.total_comments,
  };
}

function restaurantsOf(
  post: Partial<FeedPost>,
  source: Sources['restaurants'],
): Pick<PostEventProperties, 'Merchant_IDs' | 'Merchant_names'> {
  if (source === 'none') return {};
  if (source === 'empty') return { Merchant_IDs: '', Merchant_names: '' };
  if (source === 'recommended') {
    return {
      Merchant_IDs: post.merchants?.map(({ restaurant_id: id }) => id).join(', '),
      Merchant_names: post.merchants?.map(({ name }) => name).join(', '),
    };
  }
  const { ids, names } = getRestaurantIdsAndRestaurantNames(post);
  return { Merchant_IDs: ids, Merchant_names: names };
}

/** Reports count a post without restaurants as one. */
export const merchantCount = (ids = ''): number => ids.split(',').length;
