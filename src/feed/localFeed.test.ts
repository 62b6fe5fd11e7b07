/*
 * Pins down how manageLocalFeed merges one changed post into a list, for each kind of change and
 * for a post that the list doesn't have.
 */
import { manageLocalFeed } from './localFeed';

/**
 * Frozen, so adding, removing or swapping entries in place would throw.
 */
const feed = Object.freeze([
  { id: 1, body: 'one', total_likes: 3, total_comments: 2, merchants: ['a'] },
  { id: 2, body: 'two', total_likes: 0, total_comments: 0, merchants: [] as string[] },
]);
const [one, two] = feed;

test('changes only the post that changed, and only what the change is about', () => {
  const changed = { id: 1, body: 'new', total_likes: 4, total_comments: 9, merchants: [] };
  // The change has no liked_by_user, so the field becomes undefined, while body and total_comments
  // keep their old values.
  expect(manageLocalFeed(feed, changed, 'liked')).toEqual([
    { ...one, total_likes: 4, liked_by_user: undefined },
    two,
  ]);
  expect(manageLocalFeed(feed, changed, 'comments')).toEqual([{ ...one, total_comments: 9 }, two]);
  expect(manageLocalFeed(feed, changed, 'update')).toEqual([changed, two]);
  // For a question the old merchants ['a'] win over the empty list in the change.
  expect(manageLocalFeed(feed, changed, 'update', 'question')).toEqual([
    { ...changed, merchants: ['a'] },
    two,
  ]);
  expect(manageLocalFeed(feed, { id: 1 }, 'remove')).toEqual([two]);
});

test('a post that is not in the list comes first when it was saved, and is ignored otherwise', () => {
  const other = { id: 3, body: 'three', total_likes: 1, total_comments: 0, merchants: [] };
  expect(manageLocalFeed(feed, other, 'update')).toEqual([other, one, two]);
  expect(manageLocalFeed(feed, other, 'liked')).toEqual(feed);
  expect(manageLocalFeed(feed, other, 'remove')).toEqual(feed);
});
