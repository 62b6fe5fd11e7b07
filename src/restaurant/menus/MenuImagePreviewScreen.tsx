/*
 * Shows the pictures of one menu, with a panel below them for turning pages and naming the
 * restaurant. `index` is the state that everything shares: a swipe reports its new page through
 * `onIndexChange`, the arrows set it directly, and the counter and the arrows' limits are derived
 * from it. A change of `index` also reports that the page was viewed. All that is drawn comes from
 * the route's params.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
import { Page } from '@/ui/frame/Page';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { CloseMedia } from '@/ui/media/CloseMedia';
import { MediaPages } from '@/ui/media/MediaPages';

import { triggerRestaurantMenuImageViewEvent } from '../restaurantEvents';
import { MENU_FRAME } from './MenuImages';

/** The pages of a menu as pictures, to swipe or to turn with arrows. */
export default function MenuImagePreviewScreen({
  navigation,
  route,
}: ScreenProps<'MenuImagePreview'>) {
  // `arrMediaFiles` is a single menu, not an array; its pages are in `images`.
  const { arrMediaFiles: menu, restaurantId, restaurantName, restaurantPicture } = route.params;
  const { name, images } = menu;
  const { height } = useRoom();
  const { bottom } = useSafeAreaInsets();
  // Counted from 0, whereas the counter in the panel begins at 1.
  const [index, setIndex] = useState(0);
  // As an effect event it reads the latest menu and restaurant without making the effect depend on
  // them. As ordinary dependencies, new objects in the params would report the same page again. A
  // menu without pictures reports nothing.
  const report = useEffectEvent((position: number) => {
    if (images.length > 0) triggerRestaurantMenuImageViewEvent(menu, restaurantId, position);
  });
  // It also runs after the first render, so opening the screen counts as a view of page 0.
  useEffect(() => report(index), [index]);

  // The inset is added to the panel and thereby taken from the pictures: with an inset of 34 the
  // panel grows by 34, and its contents, which start at the top, stay clear of the lower edge.
  const panel = PANEL + bottom;
  // The arrows don't clamp `index` themselves; being disabled at either end keeps it in range.
  // With 3 pages and `index` 2 the counter reads 3/3 and "Next page" is off. Without pages
  // `Math.min(1, 0)` makes it 0/0, and both arrows are off, since 0 <= 0 and 0 >= -1.
  return (
    <Page color={colorPalette.darkBlack} clearOf={[]}>
      <MediaPages
        media={images.map(({ link }) => ({ uri: link }))}
        index={index}
        onIndexChange={setIndex}
        seenAt={MENU_FRAME}
        height={height - panel}
      />
      <View style={[styles.panel, { height: panel }]}>
        <View style={styles.turns}>
          <IconButton
            label="Previous page"
            icon={imageRegistry.imgLeftArrow}
            size={fontRatio(15)}
            isWhite
            disabled={index <= 0}
            style={index <= 0 && styles.faint}
            onPress={() => setIndex(index - 1)}
          />
          <Text style={styles.counter}>
            {Math.min(index + 1, images.length)}/{images.length}
          </Text>
          <IconButton
            label="Next page"
            icon={imageRegistry.imgRightArrow}
            size={fontRatio(15)}
            isWhite
            disabled={index >= images.length - 1}
            style={index >= images.length - 1 && styles.faint}
            onPress={() => setIndex(index + 1)}
          />
        </View>
        <View style={styles.restaurant}>
          <GumletScaledImage
            source={{ uri: restaurantPicture }}
            contentFit="cover"
            style={styles.picture}
          />
          <View style={styles.names}>
            <Text numberOfLines={1} style={styles.menuName}>
              {name}
            </Text>
            <Text numberOfLines={1} style={styles.restaurantName}>
              {restaurantName}
            </Text>
          </View>
        </View>
      </View>
      <CloseMedia onPress={navigation.goBack} />
    </Page>
  );
}

/**
 * The panel's height without the bottom inset. It may stand below the component, which reads it
 * when rendering, after the module has been evaluated.
 */
const PANEL = fontRatio(115);

/**
 * The row of arrows and the restaurant's row have to fit into `PANEL`, as the panel's height is
 * fixed and does not grow with them.
 */
const styles = StyleSheet.create({
  panel: { backgroundColor: colorPalette.darkBlack },
  turns: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: percentOfWidth(15),
    height: fontRatio(30),
    marginTop: fontRatio(7),
  },
  faint: { opacity: 0.3 },
  counter: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(15),
    lineHeight: fontRatio(20),
    color: colorPalette.white,
  },
  restaurant: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    marginTop: percentOfHeight(2),
    marginHorizontal: percentOfWidth(5),
  },
  picture: { width: fontRatio(36), height: fontRatio(36), borderRadius: fontRatio(4) },
  names: { flex: 1 },
  menuName: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.white,
    textTransform: 'capitalize',
  },
  restaurantName: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(15),
    color: colorPalette.white,
    textTransform: 'capitalize',
  },
});
