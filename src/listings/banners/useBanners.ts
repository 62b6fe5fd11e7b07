import { useAppSelector } from '@/core/store/hooks';

import { fetchBanners } from '../api';
import { useSection, type Section } from '../pages/useSection';
import type { HomeBanner } from './banner';

/** The banners for the active location, for `HomeBanners`: none when they could not be had. */
export function useBanners(): Section<HomeBanner[]> {
  const place = useAppSelector(({ addressReducer }) => addressReducer.placeChanges);
  const section = useSection(fetchBanners, { query: String(place), canWait: true });
  return { ...section, value: section.value ?? (section.isAnswered ? [] : undefined) };
}
