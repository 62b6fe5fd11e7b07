/*
 * Loads the picked restaurants and the ones ordered from before, and keeps the selected tab for
 * the section that draws them. Both requests share one query and one session check, and are
 * retried and refreshed together. Previous restaurants are handed out only when there are enough
 * of them, which is also what decides between the tabbed and the plain form.
 */
import { useEffect, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { apiEndpoints } from '@/core/net/endpoints';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import { useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { fetchPicked } from '@/listings/api';
import type { ListingMerchant } from '@/listings/merchantTypes';
import { useSection } from '@/listings/pages/useSection';

/** Fewer restaurants than this are no list to order from again. */
const LEAST_PREVIOUS = 4;

export type RecommendTab = 'Recommended' | 'Order Again';

const reportShown = (component: string) =>
  void combinedEvents('listing_page_component_shown', {
    Component_name: component,
    Page: 'Listing page',
  });

/** The restaurants that are picked for a person, and those where they have ordered before. */
export function useRecommended(orderType: OrderingType) {
  const place = useAppSelector(({ addressReducer }) => addressReducer.placeChanges);
  const [tab, setTab] = useState<RecommendTab>('Recommended');
  // Both requests depend on the mode and the place, so a change of either, such as 'delivery' to
  // 'take_away', makes a new query.
  const query = `${orderType} ${place}`;
  // Without an active session nothing is requested and the answer is an empty list.
  const ask = async (path: 'TOP_PICKS' | 'LAST_ORDERS', signal: AbortSignal) =>
    (await isUserSessionActive())
      ? fetchPicked(apiEndpoints[path], { order_type: orderType }, signal)
      : [];

  const picks = useSection((signal) => ask('TOP_PICKS', signal), {
    query,
    isRefreshed: true,
    canWait: true,
  });
  // A null reply becomes an empty list here, while for the picks it is passed on as it is. Missing
  // orders then just mean no tabs.
  const previous = useSection(async (signal) => (await ask('LAST_ORDERS', signal)) ?? [], {
    query,
    isRefreshed: true,
    canWait: true,
  });

  // Three previous restaurants give false and four give true; a list that hasn't come counts as 0.
  const hasPrevious = (previous.value?.length ?? 0) >= LEAST_PREVIOUS;
  // Reports on mount and again whenever hasPrevious flips, since the section then goes by another
  // name.
  useEffect(
    () => reportShown(hasPrevious ? strings.RECOMMENDED : strings.TOP_PICKS),
    [hasPrevious],
  );

  // Only the picks decide whether the section is answered; it doesn't wait for the previous
  // orders.
  return {
    isAnswered: picks.isAnswered,
    retry() {
      picks.retry();
      previous.retry();
    },
    refresh() {
      picks.refresh();
      previous.refresh();
    },
    picks: picks.value ?? NONE,
    previous: hasPrevious ? previous.value! : NONE,
    tab,
    selectTab(next: RecommendTab) {
      // A tap on the tab that is already selected is not reported as another showing.
      if (next === tab) return;
      setTab(next);
      reportShown(next === 'Recommended' ? strings.RECOMMENDED : strings.REPEAT_ORDER);
    },
  };
}

/**
 * One shared array keeps the same identity from draw to draw, which a fresh [] would not.
 */
const NONE: readonly ListingMerchant[] = [];
