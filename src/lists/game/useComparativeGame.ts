import { useEffect, useEffectEvent, useReducer } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { apiEndpoints } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import type { Id } from '@/core/store/types';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

import { readComparativeRound } from '../types';
import { newGame, play } from './rounds';

/** The restaurant that is to get a score. */
export interface RatedRestaurant {
  id: Id;
  name: string;
  location?: string;
}

interface Options {
  merchant: RatedRestaurant;
  /** Takes away the chosen pair, then calls `ask`. */
  onNextCard: (ask: () => void) => void;
  /** Puts the cards back in their places, for the next pair or for the same. */
  onResetCards: () => void;
  onGameCompletion: (score?: number) => void;
}

/** Asks which of two restaurants somebody prefers, until that gives a score. */
export function useComparativeGame({
  merchant,
  onNextCard,
  onResetCards,
  onGameCompletion,
}: Options) {
  const [game, turn] = useReducer(play, merchant, ({ id, name }) =>
    newGame({ restaurant_id: id, restaurant_name: name, location: '' }),
  );
  const { phase, isLoaded, selected, score } = game;

  const ask = useEffectEvent(async (isWanted: () => boolean) => {
    const { data } = await requestCall(
      apiEndpoints.COMPARATIVE_GAME,
      { current_restaurant: merchant.id, selected_restaurant: selected },
      'v2/',
      { read: readComparativeRound },
    );
    // What was chosen counts. Who has left the game hears no more of it.
    if (!isWanted()) return;
    // With neither a score nor a restaurant there is nothing to go on with.
    const round = data && (data.score_generated || data.left) ? data : null;
    if (!round) {
      showToastMessage({
        type: AlertType.Error,
        title: strings.lblError,
        message: strings.somethingWentWrong,
      });
    }
    if (selected !== null && !round?.score_generated) onResetCards();
    turn(round ? { type: 'answered', round } : { type: 'failed' });
  });

  const enter = useEffectEvent((isWanted: () => boolean) => {
    if (phase === 'asking') void ask(isWanted);
    if (phase === 'changing') onNextCard(() => turn({ type: 'changed' }));
    if (phase === 'over') {
      void combinedEvents('restaurant_scoring_game_played', {
        Restaurant_id: merchant.id,
        Restaurant_name: merchant.name,
        Score_generated: true,
        Score: score,
      });
      onGameCompletion(score);
    }
  });
  useEffect(() => {
    let isOver = false;
    enter(() => !isOver);
    return () => {
      isOver = true;
    };
  }, [phase]);

  const reportFirstPair = useEffectEvent(() => {
    void combinedEvents('restaurant_scoring_game_viewed', {
      'Restaurant id': merchant.id,
      'Restaurant name': merchant.name,
    });
  });
  useEffect(() => {
    if (isLoaded) reportFirstPair();
  }, [isLoaded]);

  return {
    roundInfo: game,
    isLoading: phase === 'asking',
    isGameLoaded: isLoaded,
    selectCard: (isLeft: boolean) => turn({ type: 'chosen', side: isLeft ? 'left' : 'right' }),
  };
}
