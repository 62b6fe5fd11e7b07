/*
 * Puts curated lists and restaurants into horizontal strips and decides where a press on each
 * leads. Restaurants are shown as they came. Lists are first compared with the shared post
 * records, so that the viewer's own edits show without loading the card again.
 */
import { useNavigation } from '@react-navigation/native';

import type { AppNavigation } from '@/core/navigation/screens';
import { isViewer } from '@/core/session/viewer';
import { percentOfWidth } from '@/core/tables/windowShare';
import { CardStrip } from '@/listings/cards/CardStrip';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';

import type { CuratedList, CuratedRestaurant } from '../curatedCard';
import { usePosts, useWithoutRemoved } from '../postRecords';
import { CuratedListCard, LIST_WIDTH } from './CuratedListCard';
import { CuratedRestaurantCard, RESTAURANT_WIDTH } from './CuratedRestaurantCard';

const GAP = percentOfWidth(5);

/** Those of the person who looks go by what they have made of them since. */
function useAsChanged(lists: readonly CuratedList[]): CuratedList[] {
  // Looks up the records by slug and keeps those whose author is the viewer; a list by somebody
  // else stays as the card brought it.
  const own = usePosts(lists.map(({ slug }) => slug)).filter(({ user_data }) =>
    isViewer(user_data?.id),
  );
  // Removed lists drop out first. After that `flatMap` lets one callback either replace a list or,
  // by returning an empty array, leave it out.
  return useWithoutRemoved(lists).flatMap((list) => {
    const now = own.find(({ slug }) => slug === list.slug);
    if (!now) return list;
    // A record that doesn't say whether it is public counts as public. A renamed list takes its
    // new body and author but keeps its other fields, such as the cover; a hidden one disappears.
    const { body, is_public = true, user_data } = now;
    return is_public ? { ...list, body, user_name: user_data?.name, user_data } : [];
  });
}

/** Lists that the platform picked. They open in the pager of lists. */
export function CuratedListStrip({ lists }: { lists: readonly CuratedList[] }) {
  const navigation = useNavigation<AppNavigation>();
  const open = ({ slug }: CuratedList) =>
    navigation.navigate('HorizontalFeed', { type: 'list', slug, isCuratedList: true });
  return (
    <CardStrip
      data={useAsChanged(lists)}
      keyOf={(_, index) => index}
      itemWidth={LIST_WIDTH}
      gap={GAP}
      renderItem={(list) => <CuratedListCard item={list} onClickItem={() => open(list)} />}
    />
  );
}

/** Restaurants that the platform picked. They open their social page. */
export function CuratedRestaurantStrip({
  restaurants,
}: {
  restaurants: readonly CuratedRestaurant[];
}) {
  const navigation = useNavigation<AppNavigation>();
  // The id is handed over under the names that the restaurant page's parameters use, with the
  // card's own data alongside.
  const open = (restaurant: CuratedRestaurant) =>
    navigateToRestaurantDetails(
      navigation,
      {
        restaurantId: restaurant.id,
        merchantData: { ...restaurant, restaurant_id: restaurant.id },
      },
      { id: restaurant.id, type: 'Feed::QuestionRecommendation' },
    );
  return (
    <CardStrip
      data={restaurants}
      keyOf={(_, index) => index}
      itemWidth={RESTAURANT_WIDTH}
      gap={GAP}
      renderItem={(restaurant) => (
        <CuratedRestaurantCard item={restaurant} onClickItem={() => open(restaurant)} />
      )}
    />
  );
}
