/*
 * Checks what analytics events carry: a post's properties on several occasions, where a restaurant
 * takes orders, and what is sent for restaurants and rows in view and for a new comment. The
 * sample post goes through the real reader and holds a different value in each field that a
 * property may come from, so a wrong source shows. The later tests call a trigger and then read
 * what the listener caught.
 */
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';
import { listenToServices } from '@/platform/services/testCalls';

import { postEventProperties, type PostOccasion } from './postEventProperties';
import { postShownEventsOnItemChanged } from './restaurantEvents';
import { triggerCommentCreatedEvent } from './triggerCommentCreatedEvent';
import { triggerEventsForViewableItems } from './triggerEventsForViewableItems';
import { getOrderingAvailabilitySource } from './voteEvents';

const heard = listenToServices();
/**
 * Keeps the product events alone, as pairs of name and properties, so calls to other services
 * don't disturb the order or the number expected.
 */
const productEvents = async () =>
  (await heard())
    .filter(([service]) => service === 'Mixpanel track')
    .map(([, name, properties]) => [name, properties as Record<string, unknown>] as const);

/**
 * What a test passes in is spread last and so replaces the defaults. Restaurant 12 is written
 * after 30 but comes first, because integer keys are walked in ascending order.
 */
const post = (more: object = {}): FeedPost =>
  readFeedPost({
    id: 4,
    slug: 'dosa',
    post_type: 'simple_post',
    title: 'Title',
    body: 'Eat at <!Restaurant-12>, *now*',
    tags: ['dosa', 'south'],
    tag_names: ['Dosa'],
    created_date: 'Today',
    created_date_and_time: '1 Jan, 10:00',
    format_created_at: '1 Jan',
    media_data: [],
    mentions_data: {
      Restaurant: { 30: { id: 30, name: 'Zaika' }, 12: { id: 12, name: 'Annam', merchant_id: 7 } },
    },
    merchants: [{ id: 'r1', restaurant_id: 80, name: 'Udupi' }],
    ...more,
  })!;

// The titles show the difference best: the raw body keeps its mention code and asterisks, while
// the plain text reads "Eat at Annam, now". A row without a fifth value expects no restaurant
// properties.
test.each<[PostOccasion, tags: string, title: string, time: string, restaurants?: string]>([
  ['cardOpened', 'Dosa', 'Eat at <!Restaurant-12>, *now*', 'Today', '12, 30'],
  ['simplePostOpened', 'Dosa', 'Eat at Annam, now', 'Today', '12, 30'],
  ['questionTagPressed', 'dosa, south', 'Eat at <!Restaurant-12>, *now*', '1 Jan, 10:00', ''],
  ['listTagPressed', 'dosa, south', 'Eat at <!Restaurant-12>, *now*', '1 Jan', '12, 30'],
  ['shared', 'dosa, south', 'Eat at Annam, now', '1 Jan, 10:00', '12, 30'],
  ['liked', 'Dosa', 'Eat at Annam, now', '1 Jan, 10:00', '12, 30'],
  ['restaurant', 'dosa, south', 'Title', '1 Jan, 10:00', undefined],
  ['scrolledPast', 'dosa, south', 'Title', '1 Jan, 10:00', '80'],
])('%s takes its properties from its own fields', (occasion, tags, title, time, restaurants) => {
  expect(postEventProperties(post(), occasion)).toMatchObject({
    Post_tags: tags,
    Post_title: title,
    Post_time: time,
    Media_count: 0,
    ...(restaurants !== undefined && { Merchant_IDs: restaurants }),
  });
  // An empty text still counts as a property, so questionTagPressed must have the key and
  // restaurant must not. The match above can't prove that a key is absent.
  expect('Merchant_IDs' in postEventProperties(post(), occasion)).toBe(restaurants !== undefined);
});

test('whether a restaurant takes orders here', () => {
  // True, false and a missing flag give three different answers. No restaurant at all is answered
  // like a missing flag.
  const asked = [{ available_on_consumer_app: true }, { available_on_consumer_app: false }, {}];
  expect(asked.map(getOrderingAvailabilitySource)).toEqual(['App', 'Web', 'None']);
  expect(getOrderingAvailabilitySource()).toBe('None');
});

describe('restaurants that came into view', () => {
  const on = (route: string) => ({ getState: () => ({ routes: [{ name: route, key: route }] }) });

  it('are told for each simple post, not for questions and lists', async () => {
    postShownEventsOnItemChanged(
      [
        { item: post(), index: 3 },
        { item: post({ post_type: 'question' }), index: 4 },
      ],
      on('Feed'),
    );
    // The post at index 3 mentions two restaurants and gives two events. Matching an array checks
    // its length too, so this also proves that the question sent nothing. The position 4 is index
    // 3 counted from one.
    expect((await productEvents()).map(([, sent]) => sent)).toMatchObject([
      { Merchant_Name: 'Annam', Merchant_ID: 7, Post_ID: 4, Post_source: 'Feed page' },
      { Merchant_Name: 'Zaika', Restaurant_card_position: 4, Restaurant_feed_type: 'Feed page' },
    ]);
  });

  it('are told with the post that they or their comments stand under', async () => {
    const restaurant = { name: 'Udupi', merchant_info: { chain_id: 2 } };
    // Neither the restaurant nor the comment below holds a post's id, so the expected Post_ID can
    // only come from the post given as the third argument.
    postShownEventsOnItemChanged([{ item: restaurant, index: 0 }], on('Other'), post(), 'card');
    const comment = { body: '', mentions_data: { Restaurant: { 5: { id: 5, name: 'Swad' } } } };
    postShownEventsOnItemChanged([{ item: comment, index: 1 }], on('Other'), post(), 'all');
    expect((await productEvents()).map(([, sent]) => sent)).toMatchObject([
      { Merchant_Name: 'Udupi', Chain_ID: 2, Post_ID: 4 },
      { Merchant_Name: 'Swad', Post_ID: 4, Restaurant_card_position: 2 },
    ]);
  });
});

test('scrolling is told by the row before the last one in view', async () => {
  // Indexes 3, 4 and 5 get the ids 30, 40 and 50. The row before the last is the one at index 4,
  // hence id 40. The position here is the index itself, not one more.
  const rows = [3, 4, 5].map((index) => ({ item: post({ id: index * 10 }), index }));
  triggerEventsForViewableItems(rows, 'new', ['Indian', 'Adyar']);
  // With a single row there is none before the last, yet both events are still expected. An empty
  // list of filters becomes an empty text.
  triggerEventsForViewableItems(rows.slice(0, 1), 'new', []);
  expect(await productEvents()).toMatchObject([
    ['Social Feed Scrolled', { Social_card_position: 4, Quick_filter_name: 'Indian,Adyar' }],
    ['Post Card Viewed', { Post_ID: 40, Post_card_position: 4, Merchant_names: 'Udupi' }],
    ['Social Feed Scrolled', { Algo: 'new', Quick_filter_name: '' }],
    ['Post Card Viewed', { Algo: 'new' }],
  ]);
});

test('a comment without restaurants counts one', async () => {
  // The count of 1 beside empty IDs agrees with merchantCount: splitting an empty text at commas
  // leaves one empty part. The comparison is exact, so an additional property with a value would
  // fail it.
  triggerCommentCreatedEvent({ body: '*Lovely*', feed_post_id: 4, media_data: [] });
  expect(await productEvents()).toEqual([
    [
      'Comment Created',
      {
        Comment_text: 'Lovely',
        Post_ID: 4,
        Merchant_IDs: '',
        Merchant_names: '',
        Merchant_count: 1,
        Media_count: 0,
      },
    ],
  ]);
});
