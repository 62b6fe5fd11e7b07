/*
 * Checks which pictures each kind of post yields, and that one unknown kind empties the result.
 * Posts go through the reader first, as an answer of the backend does.
 */
import { readSnapshots, toSnapshots } from './snapshot';

const dosa = { id: 4, name: 'Dosa Corner', image_url: 'dosa.webp' };

/**
 * Fills in what a post must have, with its place as the id. Fields given by a test come last and
 * win.
 */
const snapshotsOf = (...posts: object[]) =>
  toSnapshots(
    readSnapshots({ snapshot_data: posts.map((post, id) => ({ id, slug: 's', ...post })) })!
      .snapshot_data,
  );

// An image keeps its full address despite a thumbnail; a video without a still falls back to its
// own.
test.each([
  [
    'the pictures of a post, for a video its still',
    {
      post_type: 'simple_post',
      media_data: [
        { media_type: 'image', media_url: 'a.webp', thumbnail_url: 'small.webp' },
        { media_type: 'video', media_url: 'b.mp4', thumbnail_url: 'b.webp' },
        { media_type: 'video', media_url: 'c.mp4' },
      ],
    },
    ['a.webp', 'b.webp', 'c.mp4'],
  ],
  [
    'the restaurants of a list, also when they come as text',
    { post_type: 'list', mentions_data: JSON.stringify({ Restaurant: { 4: dosa } }) },
    ['dosa.webp'],
  ],
  [
    'the answers to a question',
    { post_type: 'question', restaurant_details: [dosa] },
    ['dosa.webp'],
  ],
  ['nothing where mentions make no sense', { post_type: 'list', mentions_data: '{"Rest' }, []],
])('a snapshot shows %s', (_, post, pictures) => {
  const [snapshot] = snapshotsOf(post);
  expect(snapshot!.assets.map(({ url }) => url)).toEqual(pictures);
});

// The first post alone would have passed.
test('with a kind that this version does not know there are none', () => {
  expect(snapshotsOf({ post_type: 'simple_post' }, { post_type: 'poll' })).toEqual([]);
});
