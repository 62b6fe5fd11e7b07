/*
 * Loads friends' restaurants page by page as rating views and patches the loaded rows when
 * something happens elsewhere. The paged list owns the rows: a finished game and new visits reach
 * them through its change function, while coming back to an empty list triggers a refresh. The
 * reason for an empty list is not kept here but handed to the caller.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { usePagedList } from '@/core/paging/usePagedList';
import { useAppSelector } from '@/core/store/hooks';
import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus, type GameCompletionEvent } from '@/core/util/eventBus';
import {
  transformRestaurantData,
  type RestaurantRatingView,
} from '@/restaurant/rating/transformRestaurantData';
import { gameScoreOf, withGameScore } from '@/restaurant/rating/withGameScore';
import { useReturn } from '@/ui/frame/useReturn';

import { fetchExploreList } from './api';
import { restaurantTypeOf, type ExploreFilterSelection } from './exploreSelection';
import type { ExploreZeroState } from './types';

interface Props {
  filters: ExploreFilterSelection;
  sortValue: string | undefined;
  setZeroStateData: (zeroState: ExploreZeroState) => void;
}

/** Somebody has just been there: the game has yet to find their score. */
const withoutScore = (view: RestaurantRatingView): RestaurantRatingView => ({
  ...view,
  tracked: true,
  ratingBadgeData: {
    ...view.ratingBadgeData,
    subtitle: 'unlock rating',
    isLocked: true,
    isInverted: false,
  },
});

/** Where friends have been or want to go, page by page, up to date with what the person does elsewhere. */
export function useExploreList({ filters, sortValue, setZeroStateData }: Props) {
  const { lat, lon } =
    useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]) ?? {};
  // A string, so that equal filters in a new array make the same query. The location is part of it
  // although load never passes it on: fetchExploreList gets its point from activePoint.
  const list = usePagedList<RestaurantRatingView>({
    query: JSON.stringify([filters, sortValue, lat, lon]),
    keyOf: ({ id }) => id,
    async load(page, signal) {
      const reply = await fetchExploreList({ selection: filters, sortBy: sortValue, page }, signal);
      // Has to come before setZeroStateData, or an outdated answer could overwrite the reason that
      // belongs to a newer query.
      if (signal.aborted || !reply) return null;
      // The empty record clears a reason left by an earlier answer.
      setZeroStateData(reply.zeroState ?? {});
      if (reply.zeroState) {
        // A refusal can come on a later page, so the rows already loaded have to go too. The await
        // above has let the render finish, so change, declared further down, is set by now.
        change(() => []);
        return { items: [], hasNextPage: false };
      }
      const { restaurants, hasNextPage } = reply.found;
      return { items: restaurants.map(transformRestaurantData), hasNextPage };
    },
  });
  const { change, refresh } = list;
  // Friends may have been pinned meanwhile.
  useReturn(useIsFocused(), () => {
    if (list.items.length === 0) void refresh();
  });

  const handleGameCompletion = useEffectEvent((event: GameCompletionEvent) => {
    const score = gameScoreOf(event);
    if (!score) return;
    change((items) =>
      items.map((item) => (item.id === Number(event.id) ? withGameScore(item, score) : item)),
    );
  });
  useEffect(
    () => eventBus.on(EVENT_KEYS.GAME_COMPLETION, (event) => handleGameCompletion(event)),
    [],
  );

  const visits = useAppSelector(({ homeReducer }) => homeReducer.restaurantAddedInBeenToList);
  // Starts with the visits present on mounting, so the first run of the effect finds nothing fresh
  // and locks no scores.
  const known = useRef(visits);
  const handleBeenToUpdate = useEffectEvent(() => {
    // Restaurants told of before may have their score by now.
    const fresh = visits.filter((visit) => !known.current.includes(visit));
    known.current = visits;
    // Ids of visits may be text, while those of the rows are numbers; without Number, includes
    // would not match '1' with 1.
    const ids = fresh.map(({ restaurant_id }) => Number(restaurant_id));
    if (ids.length > 0) {
      change((items) => items.map((item) => (ids.includes(item.id) ? withoutScore(item) : item)));
    }
  });
  useEffect(() => handleBeenToUpdate(), [visits]);

  return { ...list, status: restaurantTypeOf(filters) };
}
