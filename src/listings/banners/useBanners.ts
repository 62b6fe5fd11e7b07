import { useAppSelector } from '@/core/store/hooks';

import { fetchBanners } from '../api';
import type { HomeBanner } from './banner';
import { useSection, type Section } from '../pages/useSection';

/** The banners for the active location, for `HomeBanners`. */
export function useBanners(): Section<HomeBanner[]> {
  const place = useAppSelector(({ addressReducer }) => addressReducer.placeChanges);
  return useSection(fetchBanners, { query: String(place), canWait: true });
}
