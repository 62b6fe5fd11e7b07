import { useEffect, useReducer, useState } from 'react';

import { sameId } from '@/core/sameId';
import { useViewerId } from '@/core/session/viewer';
import type { Id } from '@/core/store/types';
import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';

import { fetchRestaurant } from '../api';
import { transformRestaurantData } from '../rating/transformRestaurantData';
import { useRatingNudge } from '../rating/useRatingNudge';
import { gameScoreOf, withGameScore, type GameScore } from '../rating/withGameScore';
import type { RestaurantSocialDetails } from '../types';
import { useToldVisit } from '../useToldVisit';
import { withVisit } from './withVisit';

/** What is known of one restaurant. It goes as a whole when the page turns to another outlet. */
interface Shown {
  id: Id | null;
  details: RestaurantSocialDetails | null;
  /** They tell of a visit, and the backend hasn't said yet what rating follows from it. */
  isAhead: boolean;
  /** Why there is nothing to show. */
  trouble: 'gone' | 'failed' | null;
  /** Found since the details came. */
  gameScore: GameScore | null;
}

const nothingOf = (id: Id | null): Shown => ({
  id,
  details: null,
  isAhead: false,
  trouble: id === null ? 'failed' : null,
  gameScore: null,
});

const withReply = (before: Shown, fresh: Awaited<ReturnType<typeof fetchRestaurant>>): Shown =>
  fresh && fresh !== 'gone'
    ? {
        ...before,
        details: fresh,
        isAhead: false,
        trouble: null,
        gameScore: fresh.personalised_score ? null : before.gameScore,
      }
    : { ...before, trouble: before.details ? null : (fresh ?? 'failed') };

const ratingsOf = ({ details, gameScore }: Shown) => {
  const view = details && transformRestaurantData(details);
  return view && gameScore ? withGameScore(view, gameScore) : view;
};

/**
 * The restaurant that one page shows, up to date with what the person does elsewhere. Several pages are
 * alive at once, each with a restaurant of its own: neither the page nor its parts read it in the store.
 */
export function useRestaurantPage(openedWith: Id | null) {
  const [shown, setShown] = useState(() => nothingOf(openedWith));
  const { id, details, isAhead, trouble } = shown;

  const visit = useToldVisit(id);
  if (details && visit && details.list_type !== 'been_to') {
    setShown({ ...shown, details: withVisit(details, visit), isAhead: true });
  }

  const ratings = ratingsOf(shown);
  // Whether a visit leads to a game or has a rating already, only the backend knows.
  const isOpenQuestion = isAhead && ratings?.nudgeData.isForGame;
  const nudge = useRatingNudge(id, isOpenQuestion ? undefined : ratings?.nudgeData.openByDefault);

  const [round, reload] = useReducer((count: number) => count + 1, 0);
  const viewerId = useViewerId();
  // Who signs in on the way sees their own ratings afterwards, and so does who tells of a visit.
  useEffect(() => {
    if (id === null) return;
    const request = new AbortController();
    void fetchRestaurant(id, request.signal).then((fresh) => {
      if (!request.signal.aborted) setShown((before) => withReply(before, fresh));
    });
    return () => request.abort();
  }, [id, viewerId, visit, round]);

  useEffect(
    () =>
      eventBus.on(EVENT_KEYS.GAME_COMPLETION, (event) => {
        const gameScore = gameScoreOf(event);
        if (gameScore) setShown((now) => (sameId(event.id, now.id) ? { ...now, gameScore } : now));
      }),
    [],
  );

  return {
    restaurantId: id,
    /** Null until it has come, and after a failure. */
    restaurant:
      id !== null && details && ratings
        ? {
            restaurantId: id,
            details,
            ratings,
            reload,
            ...nudge,
          }
        : null,
    trouble,
    /** Fetches the restaurant again. What is there stays in place meanwhile. */
    reload,
    /** Fetches the restaurant again after a failure. */
    retry(): void {
      setShown((now) => ({ ...now, trouble: now.id === null ? 'failed' : null }));
      reload();
    },
    /** Turns the page to another outlet. */
    showOutlet(outletId: Id): void {
      if (!sameId(outletId, id)) setShown(nothingOf(outletId));
    },
  };
}

/** A restaurant with all that its page says of it. */
export type ShownRestaurant = NonNullable<ReturnType<typeof useRestaurantPage>['restaurant']>;
