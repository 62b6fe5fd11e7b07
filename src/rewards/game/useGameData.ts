import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isSignedIn } from '@/auth/socialGate';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { room } from '@/core/tables/room';
import { strings } from '@/core/tables/strings';
import { tokenService } from '@/core/tokens/tokenService';
import { triggerCommentCreatedEvent } from '@/feed/events/triggerCommentCreatedEvent';
import { fetchPost } from '@/feed/fetchPost';
import { postOf } from '@/feed/postRecords';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { keyValueStore } from '@/platform/keyValueStore';
import { useReconnection } from '@/platform/reachability/useReconnection';
import { useWatched } from '@/platform/watched';
import type { CommentPiece } from '@/post/comments/composer';

import { fetchGame, postMentions, sendVote } from './api';
import { createTable } from './createTable';
import { reportDecision, reportQuestionLeft } from './gameEvents';
import { GameManager } from './GameManager';
import { cardsOf, type CardAction, type Game, type Turn } from './playGame';
import type { Player } from './types';

const NOBODY: Player = { name: '', total_tokens: 0 };

type Reply = Extract<Turn, { tokens: number }>;

const TOUR_KEY = 'show_game_coachmarks';

/** What follows from a turn beyond the screen. */
function follow(before: Game, after: Game): void {
  if (after.visibleQuestion !== before.visibleQuestion) {
    reportQuestionLeft(before.questions[before.visibleQuestion]!);
  }
  if (after.phase === before.phase) return;
  if (['pausing', 'thanking', 'over'].includes(after.phase)) dismissKeyboard();
  if (after.phase === 'over') void GameManager.playedToday();
}

/** The game of an opened screen: `isPlayed` when there is none left today. */
export function useGameData(isPlayed: boolean) {
  const navigation = useNavigation<AppNavigation>();
  const [table] = useState(() => createTable(follow));
  const game = useWatched(table);
  const [player, setPlayer] = useState<Player>(NOBODY);
  const [hasTour, setHasTour] = useState(false);
  /** Questions that the player has answered, by slug. */
  const [answered] = useState(() => new Set<string>());
  const isOpen = useRef(true);

  async function load(): Promise<void> {
    const toured = await keyValueStore.get(TOUR_KEY).catch(() => null);
    const reply = await fetchGame();
    if (!isOpen.current || !table.take({ type: 'loaded', reply }) || !reply) return;
    GameManager.launched();
    setPlayer(reply.user);
    void combinedEvents('game_launched', { Game_type: 'Reccos' });
    // It points at where things stand on an upright phone.
    setHasTour(!toured && !room.current().isTurned && table.current().phase === 'choosing');
  }

  const begin = useEffectEvent(load);
  useEffect(() => {
    isOpen.current = true;
    if (!isPlayed) void begin();
    return () => {
      isOpen.current = false;
      table.stop();
      void tokenService.fetchTokens();
      // The feed may show them, too.
      for (const slug of answered) if (postOf(slug)) void fetchPost(slug);
    };
  }, [isPlayed, table, answered]);

  /** Fetches a game that has failed. */
  function retry(): void {
    if (table.take({ type: 'retried' })) void load();
  }
  useReconnection(retry);

  function count(reply: Reply): void {
    if (isOpen.current) table.take(reply);
    // The balance was fetched as the game closed, and may lack these.
    else if (reply.tokens > 0) void tokenService.fetchTokens();
  }

  /** Nobody plays for nothing: a guest's press leads to the sign-in, and back to the game. */
  const take: typeof table.take = (turn) => isSignedIn(navigation) && table.take(turn);

  /** Up-votes or skips the restaurant on top. */
  async function decide(action: CardAction): Promise<void> {
    const { questions, visibleQuestion, visibleIndex, hasUpvoted } = table.current();
    if (!take({ type: 'decided', action })) return;
    const question = questions[visibleQuestion]!;
    const card = cardsOf(question)[visibleIndex]!;
    reportDecision(question, card, visibleIndex, action);
    if (action === 'upvote') answered.add(question.slug);
    const tokens = await sendVote({
      post_slug: question.slug,
      restaurant_id: card.restaurant_id,
      skip: action === 'skip',
      award_token: action === 'upvote' && !hasUpvoted,
    });
    count({ type: 'voted', question: visibleQuestion, tokens });
  }

  /** Answers the question with restaurants of the player's own. Tells why that has failed. */
  async function mention(piece: CommentPiece): Promise<string | null> {
    const { questions, visibleQuestion } = table.current();
    const { slug } = questions[visibleQuestion]!;
    answered.add(slug);
    const sent = await postMentions(slug, piece);
    if (!sent.ok) return sent.message || strings.somethingWentWrong;
    if (sent.comment) triggerCommentCreatedEvent(sent.comment, 'Game');
    count({ type: 'mentioned', question: visibleQuestion, tokens: sent.tokens });
    return null;
  }

  return {
    game,
    player,
    take,
    retry: () => void (isSignedIn(navigation) && retry()),
    decide,
    mention,
    hasTour,
    endTour() {
      setHasTour(false);
      void keyValueStore.set(TOUR_KEY, 'showed').catch(() => undefined);
    },
  };
}

export type GameData = ReturnType<typeof useGameData>;
