import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View, type ColorValue } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { CardStrip } from '@/listings/CardStrip';
import { SmallPicture } from '@/ui/images/SmallPicture';

import type { CuratedCard, CuratedList, CuratedRestaurant } from '../curatedCard';
import { CuratedListCard, LIST_WIDTH } from './CuratedListCard';
import { CuratedRestaurantCard, RESTAURANT_WIDTH } from './CuratedRestaurantCard';
import { unPinCuratedList } from './unPinCuratedList';

interface Props<Cell> {
  itemObj: CuratedCard;
  /** Its lists, or its restaurants. */
  arrData: readonly Cell[];
  onClickItem: (cell: Cell) => void;
  /** The person has closed the card for good. */
  onClickClose: () => void;
  backgroundColor: ColorValue;
}

/** Lists or restaurants that the platform picked. */
export function CuratedComponent<Cell extends CuratedList | CuratedRestaurant>({
  itemObj,
  arrData,
  onClickItem,
  onClickClose,
  backgroundColor,
}: Props<Cell>) {
  const { id, title, sub_title: subTitle } = itemObj;
  const isClosing = useRef(false);
  const areLists = id === 'curated_lists';

  const close = async () => {
    if (isClosing.current) return;
    isClosing.current = true;
    if (await unPinCuratedList(itemObj)) onClickClose();
    isClosing.current = false;
  };

  return (
    <View style={[styles.card, { backgroundColor }, arrData.length <= 2 && styles.withoutSlider]}>
      <View style={styles.header}>
        <SmallPicture source={imageRegistry.imgStartCurated} style={styles.icon} />
        <View style={styles.titles}>
          <Text accessibilityRole="header" style={textStyles.heading}>
            {title}
          </Text>
          {subTitle !== '' && <Text style={styles.subTitle}>{subTitle}</Text>}
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Close ${title}`}
          hitSlop={12}
          onPress={close}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <SmallPicture source={imageRegistry.imgRoundClose} style={styles.icon} />
        </Pressable>
      </View>
      <CardStrip
        data={arrData}
        keyOf={(_, index) => index}
        itemWidth={areLists ? LIST_WIDTH : RESTAURANT_WIDTH}
        gap={percentOfWidth(5)}
        renderItem={(cell) =>
          areLists ? (
            <CuratedListCard item={cell as CuratedList} onClickItem={() => onClickItem(cell)} />
          ) : (
            <CuratedRestaurantCard
              item={cell as CuratedRestaurant}
              onClickItem={() => onClickItem(cell)}
            />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: percentOfHeight(2) },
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
  pressed: { opacity: 0.7 },
});
