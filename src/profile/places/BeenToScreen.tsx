/*
 * Joins the list of visited places to the shared page and draws each as a BeenToCard.
 */
import type { ScreenProps } from '@/core/navigation/screens';

import { BeenToCard } from './BeenToCard';
import { PlacesPage } from './PlacesPage';
import { useBeenTo } from './useBeenTo';

/** The places where somebody has been. */
export default function BeenToScreen({ route }: ScreenProps<'BeenTo'>) {
  // A route that doesn't say whose profile it is counts as somebody else's.
  const { userId, isSelfProfile = false } = route.params;
  const list = useBeenTo({ userId, isSelfProfile });
  return (
    <PlacesPage
      title="Been to"
      list={list}
      renderPlace={(item) => (
        <BeenToCard item={item} isSelfProfile={isSelfProfile} place="Been To Page" />
      )}
    />
  );
}
