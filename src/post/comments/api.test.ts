/*
 * Checks how `sendComment` goes on when the answer to a first try was lost: it finds the comment,
 * sends it again, or changes the one that arrived. `sendTwice` plays this against a test backend,
 * and the tests vary what has arrived between the two tries.
 */
import { createPlaces } from '@/compose/mentions/places';
import { settle } from '@/core/net/settle';
import { answerRequests } from '@/core/net/testBackend';
import { takePiece } from '@/core/outbox/outbox';
import { setUserProfile } from '@/core/store/cartSlice';
import type { PostMediaItem } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';

import type { Comment } from '../types';
import { fetchOwnComments, sendComment } from './api';

const own = (id: number, more: object = {}) => ({
  id,
  body: 'Crisp!',
  commentable_type: 'Feed::Post',
  post_info: { slug: 'dosa' },
  ...more,
});
/**
 * Without `parent` the id of the comment above is undefined, which `fetchOwnTo` accepts as a
 * possible match.
 */
const reply = (id: number, parent?: number) =>
  own(id, { commentable_type: 'Feed::Comment', commentable_id: parent });

const toPost = { slug: 'dosa', entity: 'Post', entity_id: 'dosa' } as const;
const toComment5 = { slug: 'dosa', entity: 'Comment', entity_id: 5 } as const;

/** A comment that is sent again after its first answer was lost. Returns what went out. */
async function sendTwice(
  target: typeof toPost | typeof toComment5,
  arrived: object[],
  texts = ['Crisp! ', 'Crisp! '],
  media_data?: PostMediaItem[],
) {
  // `fetchOwnComments` gives null when there is no viewer.
  store.dispatch(setUserProfile({ id: 7 } as never));
  // Both say the same as the text to be sent, but were there before it: neither may be taken for
  // its arrival.
  const earlier = [own(1), reply(2, 5)];
  let comments: object[] = earlier;
  const sent: string[] = [];
  // Reads `comments` at each request, so the list can change between the tries. The first write
  // times out and later ones get id 10; a 9 in the outcome therefore means that the comment was
  // found.
  answerRequests(({ method, path }) => {
    if (method === 'get') return { status: 200, body: { comments } };
    return sent.push(`${method} ${path}`) === 1 ? 'timeout' : { status: 200, body: own(10) };
  });
  const piece = takePiece<string, Comment>('test', () => '', { isNew: true });
  const send = (text: string) =>
    sendComment(piece, { target, text, places: createPlaces(), media_data }, 'Unsent');
  piece.hold();
  // This list must be in before `comments` grows below, since it shows what was there earlier.
  piece.prepare(fetchOwnComments);
  await settle();
  expect(await send(texts[0]!)).toMatchObject({ ok: false });
  comments = [...arrived, ...earlier];
  return { outcome: await send(texts[1]!), sent };
}

test.each<[what: string, to: typeof toPost | typeof toComment5, arrived: object[], is: string]>([
  ['a comment that has arrived', toPost, [own(9)], 'there'],
  ['one that has not, though an older one says the same', toPost, [], 'sent'],
  ['the same words under another post', toPost, [own(9, { post_info: { slug: 'idli' } })], 'sent'],
  ['the same words in a reply', toPost, [reply(9, 5)], 'sent'],
  ['a reply that has arrived', toComment5, [reply(9, 5)], 'there'],
  ['a reply of which nobody says where it stands', toComment5, [reply(9)], 'there'],
  ['the same reply to another comment', toComment5, [reply(9, 6)], 'sent'],
])('after a lost answer: %s', async (_, target, arrived, is) => {
  // The texts end in a space and the stored body doesn't; they still have to match.
  const { outcome, sent } = await sendTwice(target, arrived);
  const id = is === 'there' ? 9 : 10;
  expect(outcome).toMatchObject({ ok: true, wasThere: is === 'there', comment: { id } });
  expect(sent).toHaveLength(is === 'there' ? 1 : 2);
});

test('a comment that was changed after a lost answer takes the place of what has arrived', async () => {
  // The words differ, so `amend` puts the new ones into comment 9 and no second comment is posted.
  const { outcome, sent } = await sendTwice(toPost, [own(9)], ['Crisp!', 'Crisp and warm!']);
  expect(outcome).toMatchObject({ ok: true, wasThere: true });
  expect(sent).toEqual(['post v1/feed/comments', 'put v1/feed/comments/9']);
});

test('one with photos stays as it is, since only its words could be changed', async () => {
  const photos = [{ media_name: 'a.jpg', media_type: 'image', media_url: 'https://store/a.jpg' }];
  const arrived = own(9, { media_data: photos });
  const texts = ['Crisp!', 'Crisp and warm!'];
  // With media `sendComment` offers no `amend`, so the second try ends in a message and only the
  // first post has gone out.
  const { outcome, sent } = await sendTwice(toPost, [arrived], texts, photos);
  expect(outcome).toMatchObject({ ok: false, message: expect.stringContaining('after all') });
  expect(sent).toHaveLength(1);
});
