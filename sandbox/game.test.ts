/*
 * Plays the daily game as one person and checks that tokens are paid once, that the balance agrees
 * in both places, and that the next day brings another game.
 */
import type { GameReccosResponse } from '@/rewards/game/types';

import { openSandbox } from './testing';

const PRIYA = '9876543210';

test('each day has its own game, which pays once for a vote and for each mention', async () => {
  const { call, get, signIn } = await openSandbox();
  const token = await signIn(PRIYA);
  const today = () => get<GameReccosResponse>('/v1/game/reccos', token);
  const slugs = ({ reccos }: GameReccosResponse) => reccos.map(({ slug }) => slug);
  const { reccos, user } = await today();
  // The vote and the comments all go to the first post of the day's game.
  const [{ slug, restaurant_details: cards }] = reccos as [GameReccosResponse['reccos'][0]];
  expect(cards.length).toBeGreaterThanOrEqual(3);

  const send = async (path: string, form: object) =>
    (await call<{ tokens_earned: number }>('POST', path, form, token)).body.tokens_earned;
  const vote = (index: number) =>
    send('/v1/game/reccos', {
      post_slug: slug,
      restaurant_id: cards[index]!.restaurant_id,
      skip: false,
      award_token: true,
    });
  const mention = (body: string) =>
    send('/v1/feed/comments', { slug, entity: 'Post', entity_id: slug, body });
  // Awaited one after another, as each payment depends on those before. The first vote pays 2 and
  // the second nothing. The first comment names two different restaurants, one of them twice, and
  // pays 10; the last repeats one already named and pays 0.
  const earned = [
    await vote(0),
    await vote(1),
    await mention('<!Restaurant-71002> or <!Restaurant-71003>, no, <!Restaurant-71002>'),
    await mention('<!Restaurant-71003>'),
  ];
  expect(earned).toEqual([2, 0, 10, 0]);

  const again = await today();
  expect(slugs(again)).toEqual(reccos.map((one) => one.slug));
  // 2 for the vote and 10 for the mentions make 12.
  expect(again.user.total_tokens).toBe(user.total_tokens + 12);
  const total = await get<{ total_tokens: number }>('/v1/token_transactions/total', token);
  expect(total.total_tokens).toBe(again.user.total_tokens);

  // 1440 minutes are exactly one day.
  await call('POST', '/sandbox/clock', { advance_minutes: 1440 });
  expect(slugs(await today())).not.toEqual(slugs(again));
});
