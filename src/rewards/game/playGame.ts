import type { GameQuestion, GameReccosResponse, GameRestaurant } from './types';

/**
 * - `failed`: the questions could not be fetched
 * - `empty`: there are none
 * - `arriving`: the next question slides into view
 * - `choosing`: the card on top waits for its player
 * - `flying`: it leaves, up-voted or skipped
 * - `mentioning`: the player may name a restaurant of their own
 * - `counting`: all is done but for the tokens of the last votes
 * - `pausing`, `thanking`: the question is left, without or with tokens
 */
export type Phase =
  | 'loading'
  | 'failed'
  | 'empty'
  | 'arriving'
  | 'choosing'
  | 'flying'
  | 'mentioning'
  | 'counting'
  | 'pausing'
  | 'thanking'
  | 'over';

export type CardAction = 'skip' | 'upvote';

/** The question on the table, and what was done about it. */
interface Round {
  /** Of the card on top: the pile is counted from the bottom, and -1 is none. */
  visibleIndex: number;
  /** What happens to the card that flies. */
  actionType?: CardAction;
  hasUpvoted: boolean;
  continuousSkipCount: number;
  /** The player went back to the cards: nothing more is asked after the last one. */
  isMentionContainerShown: boolean;
  /** Votes without a reply. */
  votesUnderway: number;
}

export interface Game extends Round {
  phase: Phase;
  questions: readonly GameQuestion[];
  visibleQuestion: number;
  /** Earned, and not yet in the balance. */
  questionPts: number;
  /** The balance; -1 until it is known. */
  userTokens: number;
  /** The balance before the game. */
  initialTokens: number;
}

/** What happens to a game. Replies name the question that they are about: it may have been left. */
export type Turn =
  | { type: 'loaded'; reply: GameReccosResponse | null }
  /** The questions are asked for once more. */
  | { type: 'retried' }
  | { type: 'decided'; action: CardAction }
  | { type: 'voted'; question: number; tokens: number }
  | { type: 'mentioned'; question: number; tokens: number }
  | { type: 'boxClosed' }
  | { type: 'left' }
  /** The phase has lasted as long as `PHASE_MS` says. */
  | { type: 'waited' };

export const PHASE_MS: Partial<Record<Phase, number>> = {
  arriving: 700,
  flying: 700,
  // A reply that takes longer is counted when it comes.
  counting: 3000,
  pausing: 300,
  thanking: 3000,
};

const MOST_CARDS = 5;
const SKIPS_IN_A_ROW = 3;

/** The pile of a question, from the bottom: the first recommendation lies on top. */
export const cardsOf = (question: GameQuestion | undefined): GameRestaurant[] =>
  (question?.restaurant_details ?? []).slice(0, MOST_CARDS).reverse();

const begin = (question: GameQuestion | undefined): Round => ({
  visibleIndex: cardsOf(question).length - 1,
  actionType: undefined,
  hasUpvoted: false,
  continuousSkipCount: 0,
  isMentionContainerShown: false,
  votesUnderway: 0,
});

export const newGame: Game = {
  ...begin(undefined),
  phase: 'loading',
  questions: [],
  visibleQuestion: 0,
  questionPts: 0,
  userTokens: -1,
  initialTokens: 0,
};

/** A turn that comes at the wrong moment, such as a second press, changes nothing. */
export function play(game: Game, turn: Turn): Game {
  const isOnTable = 'question' in turn && turn.question === game.visibleQuestion;
  switch (turn.type) {
    case 'loaded':
      return game.phase === 'loading' ? deal(game, turn.reply) : game;
    case 'retried':
      return game.phase === 'failed' ? { ...game, phase: 'loading' } : game;
    case 'decided':
      return game.phase === 'choosing' && game.visibleIndex >= 0 ? decide(game, turn.action) : game;
    case 'voted': {
      const votesUnderway = game.votesUnderway - (isOnTable ? 1 : 0);
      const counted = { ...earn(game, turn.tokens), votesUnderway };
      return game.phase === 'counting' ? finishQuestion(counted) : counted;
    }
    case 'mentioned': {
      const counted = earn(game, turn.tokens);
      return isOnTable && game.phase === 'mentioning' ? leave(counted) : counted;
    }
    case 'boxClosed':
      if (game.phase !== 'mentioning') return game;
      return showCards({ ...game, isMentionContainerShown: true, continuousSkipCount: 0 });
    case 'left':
      return ['choosing', 'flying', 'mentioning', 'counting'].includes(game.phase)
        ? leave(game)
        : game;
    case 'waited':
      return goOn(game);
  }
}

function deal(game: Game, reply: GameReccosResponse | null): Game {
  if (!reply) return { ...game, phase: 'failed' };
  const { reccos: questions, user } = reply;
  return {
    ...game,
    ...begin(questions[0]),
    phase: questions.length > 0 ? 'choosing' : 'empty',
    questions,
    userTokens: user.total_tokens,
    initialTokens: user.total_tokens,
  };
}

const decide = (game: Game, actionType: CardAction): Game => ({
  ...game,
  phase: 'flying',
  actionType,
  hasUpvoted: game.hasUpvoted || actionType === 'upvote',
  continuousSkipCount: actionType === 'skip' ? game.continuousSkipCount + 1 : 0,
  votesUnderway: game.votesUnderway + 1,
});

/** After the end nothing moves tokens into the balance any more: they go there at once. */
const earn = (game: Game, tokens: number): Game =>
  game.phase === 'over'
    ? { ...game, userTokens: game.userTokens + tokens }
    : { ...game, questionPts: game.questionPts + tokens };

function goOn(game: Game): Game {
  switch (game.phase) {
    case 'arriving':
      return { ...game, phase: 'choosing' };
    case 'flying':
      return showCards({ ...game, visibleIndex: game.visibleIndex - 1, actionType: undefined });
    case 'counting':
      return leave(game);
    case 'pausing':
    case 'thanking': {
      const visibleQuestion = game.visibleQuestion + 1;
      const round = begin(game.questions[visibleQuestion]);
      return { ...game, ...round, phase: 'arriving', visibleQuestion };
    }
    default:
      return game;
  }
}

/** The next card, or what comes in its place. */
function showCards(game: Game): Game {
  const hasCards = game.visibleIndex >= 0;
  const asksForMention =
    game.continuousSkipCount === SKIPS_IN_A_ROW || (!hasCards && !game.isMentionContainerShown);
  if (asksForMention) return { ...game, phase: 'mentioning' };
  return hasCards ? { ...game, phase: 'choosing' } : finishQuestion(game);
}

const finishQuestion = (game: Game): Game =>
  game.votesUnderway > 0 ? { ...game, phase: 'counting' } : leave(game);

/** What was earned so far moves into the balance; what comes later will with the next question. */
function leave(game: Game): Game {
  const isLast = game.visibleQuestion === game.questions.length - 1;
  const inSum = game.questionPts > 0 ? 'thanking' : 'pausing';
  return {
    ...game,
    phase: isLast ? 'over' : inSum,
    userTokens: game.userTokens + game.questionPts,
    questionPts: 0,
  };
}
