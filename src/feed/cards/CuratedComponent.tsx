import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { CardStrip } from '@/listings/cards/CardStrip';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { IconButton } from '@/ui/buttons/IconButton';
import { SmallPicture } from '@/ui/images/SmallPicture';

import type { CuratedCard, CuratedList, CuratedRestaurant } from '../curatedCard';
import { CuratedListCard, LIST_WIDTH } from './CuratedListCard';
import { CuratedRestaurantCard, RESTAURANT_WIDTH } from './CuratedRestaurantCard';
import { unPinCuratedList } from './unPinCuratedList';

interface Props {
  itemObj: CuratedCard;
  /** The person has closed the card for good. */
  onClickClose: () => void;
}

const GAP = percentOfWidth(5);

/** Lists or restaurants that the platform picked, among the posts. */
export function CuratedComponent({ itemObj, onClickClose }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const { id, title, sub_title: subTitle, lists = [], restaurants = [] } = itemObj;
  const isClosing = useRef(false);
  const areLists = id === 'curated_lists';
  const count = areLists ? lists.length : restaurants.length;

  const close = async () => {
    if (isClosing.current) return;
    isClosing.current = true;
    if (await unPinCuratedList(itemObj)) onClickClose();
    isClosing.current = false;
  };

  const openList = ({ slug }: CuratedList) =>
    navigation.navigate('HorizontalFeed', { type: 'list', slug, isCuratedList: true });
  const openRestaurant = (restaurant: CuratedRestaurant) =>
    navigateToRestaurantDetails(
      navigation,
      {
        restaurantId: restaurant.id,
        merchantData: { ...restaurant, restaurant_id: restaurant.id },
      },
      { id: restaurant.id, type: 'Feed::QuestionRecommendation' },
    );

  return (
    <View
      style={[
        styles.card,
        areLists ? styles.lists : styles.restaurants,
        count <= 2 && styles.withoutSlider,
      ]}
    >
      <View style={styles.header}>
        <SmallPicture source={imageRegistry.imgStartCurated} style={styles.icon} />
        <View style={styles.titles}>
          <Text accessibilityRole="header" style={textStyles.heading}>
            {title}
          </Text>
          {subTitle !== '' && <Text style={styles.subTitle}>{subTitle}</Text>}
        </View>
        <IconButton
          label={`Close ${title}`}
          icon={imageRegistry.imgRoundClose}
          size={fontRatio(23)}
          onPress={close}
        />
      </View>
      {areLists ? (
        <CardStrip
          data={lists}
          keyOf={(_, index) => index}
          itemWidth={LIST_WIDTH}
          gap={GAP}
          renderItem={(list) => <CuratedListCard item={list} onClickItem={() => openList(list)} />}
        />
      ) : (
        <CardStrip
          data={restaurants}
          keyOf={(_, index) => index}
          itemWidth={RESTAURANT_WIDTH}
          gap={GAP}
          renderItem={(restaurant) => (
            <CuratedRestaurantCard
              item={restaurant}
              onClickItem={() => openRestaurant(restaurant)}
            />
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: percentOfHeight(2) },
  lists: { backgroundColor: colorPalette.newLightYellow },
  restaurants: { backgroundColor: '#FFF2E8' },
  withoutSlider: { paddingBottom: percentOfHeight(4) },
  header: {
    flexDirection: 'row',
    gap: fontRatio(8),
    marginBottom: percentOfHeight(1.5),
    paddingHorizontal: percentOfWidth(5),
  },
  icon: { width: fontRatio(23), height: fontRatio(23) },
  titles: { flex: 1 },
  subTitle: { ...textStyles.body, color: colorPalette.slate },
});
