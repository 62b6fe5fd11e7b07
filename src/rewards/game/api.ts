import { apiEndpoints } from '@/core/net/endpoints';
import { asSent, number, or, record, type Read } from '@/core/net/records';
import { getRequestCall, requestCall } from '@/core/net/requests';
import { globalSession } from '@/core/session/globalSession';
import { isPersonAway, untilBack } from '@/core/session/person';
import type { Id } from '@/core/store/types';
import { sendComment } from '@/post/comments/api';
import type { CommentPiece } from '@/post/comments/composer';
import type { Comment } from '@/post/types';

import { readGame, type GameReccosResponse } from './types';

/** Today's questions; null when they can't be had. */
export async function fetchGame(): Promise<GameReccosResponse | null> {
  const { data } = await getRequestCall(apiEndpoints.GAME_RECCOS, {}, 'v1/', { read: readGame });
  return data;
}

/** Whether there is a game today. Null when the backend doesn't say. */
export async function checkGame(): Promise<boolean | null> {
  const { latitude: lat, longitude: lon } = globalSession;
  const { data } = await getRequestCall(
    apiEndpoints.GAME_RECCOS,
    { check: true, lat, lon },
    'v1/',
    // The questions themselves or a mere yes: both count.
    { read: record({ reccos: asSent }) },
  );
  return data && Boolean(data.reccos);
}

export interface GameVote {
  post_slug: string;
  restaurant_id: Id;
  skip: boolean;
  /** Only the first vote for a restaurant earns something. */
  award_token: boolean;
}

const readEarned = record({ tokens_earned: or(number, 0) });
const earnedBy = ({ tokens_earned: tokens }: Read<typeof readEarned>) => Math.max(0, tokens);

/** The tokens that the decision earned. One that gets lost earns none; after a refused token it waits. */
export async function sendVote(vote: GameVote): Promise<number> {
  const { data } = await requestCall(apiEndpoints.GAME_RECCOS, vote, 'v1/', { read: readEarned });
  if (data) return earnedBy(data);
  if (!isPersonAway()) return 0;
  await untilBack();
  return sendVote(vote);
}

type Answered = { ok: true; tokens: number; comment?: Comment } | { ok: false; message: string };

/** Answers a question with restaurants of the player's own. */
export async function postMentions(slug: string, piece: CommentPiece): Promise<Answered> {
  const { text, places } = piece.current().content;
  const target = { slug, entity: 'Post', entity_id: slug } as const;
  const sent = await sendComment(
    piece,
    { target, text, places, media_data: [] },
    'Your answer could not be sent. It is still there when you open the question.',
  );
  // Nobody tells what an answer has earned whose reply got lost.
  return sent.ok
    ? { ...sent, tokens: earnedBy(readEarned(sent.reply) ?? { tokens_earned: 0 }) }
    : sent;
}
