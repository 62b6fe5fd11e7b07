/*
 * Renders a card of curated lists or restaurants and decides where a press on one of its items
 * leads: a list opens in HorizontalFeed, a restaurant on its details page. Both kinds share the
 * card itself and the close handler, which hands the whole card back to onClose.
 */
import { useNavigation } from '@react-navigation/native';

import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { navigateToRestaurantDetails } from '@/listings/restaurantPage';

import { CuratedComponent } from '../cards/CuratedComponent';
import type { CuratedCard, CuratedList, CuratedRestaurant } from '../curatedCard';

interface Props {
  card: CuratedCard;
  onClose: (card: CuratedCard) => void;
}

/** Lists or restaurants that the platform picked, among the posts. */
export function CuratedRow({ card, onClose }: Props) {
  const navigation = useNavigation<AppNavigation>();

  const openList = ({ slug }: CuratedList) =>
    navigation.navigate('HorizontalFeed', { type: 'list', slug, isCuratedList: true });
  const openRestaurant = (restaurant: CuratedRestaurant) => {
    const { id } = restaurant;
    navigateToRestaurantDetails(
      navigation,
      { restaurantId: id, merchantData: { ...restaurant, restaurant_id: id } },
      { id, type: 'Feed::QuestionRecommendation' },
    );
  };

  const shared = { itemObj: card, onClickClose: () => onClose(card) };
  // Any other id is taken for a card of restaurants; a missing array is passed on as an empty one.
  return card.id === 'curated_lists' ? (
    <CuratedComponent
      {...shared}
      arrData={card.lists ?? []}
      onClickItem={openList}
      backgroundColor={colorPalette.newLightYellow}
    />
  ) : (
    <CuratedComponent
      {...shared}
      arrData={card.restaurants ?? []}
      onClickItem={openRestaurant}
      backgroundColor="#FFF2E8"
    />
  );
}
