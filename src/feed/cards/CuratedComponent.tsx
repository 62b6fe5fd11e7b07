/*
 * Draws a card with a heading, a close button and a strip of either lists or restaurants. The
 * card's `id` decides which strip, which background and which array is counted. Closing asks the
 * backend first and tells the parent once that has worked; the parent is the one to take the card
 * away.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
import { SmallPicture } from '@/ui/images/SmallPicture';

import type { CuratedCard } from '../curatedCard';
import { CuratedListStrip, CuratedRestaurantStrip } from './CuratedStrip';
import { unPinCuratedList } from './unPinCuratedList';

interface Props {
  itemObj: CuratedCard;
  /** The person has closed the card for good. */
  onClickClose: () => void;
}

/** Lists or restaurants that the platform picked, among the posts. */
export function CuratedComponent({ itemObj, onClickClose }: Props) {
  // A card carries one of the two arrays, as a rule; the defaults let the other be missing without
  // a check further down.
  const { id, title, sub_title: subTitle, lists = [], restaurants = [] } = itemObj;
  // A ref and not state, because a second press can come before React renders again and must see
  // the new value at once.
  const isClosing = useRef(false);
  const areLists = id === 'curated_lists';
  // Counts what came with the card. With 2 or fewer the bottom padding is 4 percent of the
  // window's height in place of 2.
  const count = areLists ? lists.length : restaurants.length;

  const close = async () => {
    if (isClosing.current) return;
    isClosing.current = true;
    // A false result leaves the card where it is, and the flag is cleared below so that another
    // press can try again. Presses made during the wait return early and send nothing.
    if (await unPinCuratedList(itemObj)) onClickClose();
    isClosing.current = false;
  };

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
        <CuratedListStrip lists={lists} />
      ) : (
        <CuratedRestaurantStrip restaurants={restaurants} />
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
