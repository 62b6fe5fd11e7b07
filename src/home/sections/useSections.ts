import { createContext, use } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { useFeedSnapshots } from '@/feed/snapshots/useFeedSnapshots';
import { useBanners } from '@/listings/banners/useBanners';
import { useSection } from '@/listings/pages/useSection';

import { fetchCuisines, fetchExploreCards } from './sectionsApi';
import { useRecommended } from './useRecommended';
import { useSimilarMerchants } from './useSimilarMerchants';

/**
 * What the Home listing shows besides the restaurants. The rows come and go while it scrolls, so
 * their data are kept outside them.
 */
export function useSections(orderType: OrderingType) {
  const explore = useSection(fetchExploreCards);
  const cuisines = useSection(fetchCuisines);
  // An app with a hub shows none here.
  const hasHub = useAppSelector(({ cartReducer }) => cartReducer.favOnboarding.homeTabVisible);
  const snapshots = useFeedSnapshots(!hasHub);
  const banners = useBanners();
  const recommended = useRecommended(orderType);
  const similar = useSimilarMerchants(orderType);
  const retry = () =>
    [explore, cuisines, snapshots, banners, recommended].forEach((section) => section.retry());
  /** For what changes with the hour. */
  const renew = () => [banners, recommended].forEach((section) => section.refresh());
  return { explore, cuisines, snapshots, banners, recommended, similar, retry, renew };
}

/** Hands them to the rows: only those of sections are drawn anew when one arrives. */
export const SectionsContext = createContext<ReturnType<typeof useSections> | null>(null);

export function useSectionData() {
  const sections = use(SectionsContext);
  if (!sections) throw new Error('Sections stand within the Home listing');
  return sections;
}
