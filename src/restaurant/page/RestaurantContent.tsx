/*
 * Puts together the page of a loaded restaurant: a header laid over a scrolling body, the order
 * bar below that, and a sheet with the other outlets on top. One animated value carries the scroll
 * position from the scroll view to the header and the name block, so they move together. Pressing
 * the outlets in the name block opens the sheet, and a pick there closes it before the parent is
 * asked for the other outlet.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { afterInteractions } from '@/core/afterInteractions';
import type { Id } from '@/core/store/types';
import { imageRegistry } from '@/core/tables/images';
import { Covered } from '@/platform/covered/Covered';
import { DraggedSheet } from '@/ui/popups/DraggedSheet';
import { useDraggedSheet } from '@/ui/popups/useDraggedSheet';

import { Contributions } from '../contributions/Contributions';
import { AllOutlets, topOfOutlets } from './AllOutlets';
import { HEADER_HEIGHT, scrollInto, Y_THRESHOLD } from './collapse';
import { NameBlock } from './NameBlock';
import { OrderBar } from './OrderBar';
import { CTA_OPTION_TYPE, RestaurantCta } from './RestaurantCta';
import { RestaurantHeader } from './RestaurantHeader';
import { RestaurantSections } from './RestaurantSections';
import type { ShownRestaurant } from './useRestaurantPage';

interface Props {
  restaurant: ShownRestaurant;
  onPressBack: () => void;
  onPickOutlet: (id: Id) => void;
}

/** The page of one restaurant, once its details are there. */
export function RestaurantContent({ restaurant, onPressBack, onPickOutlet }: Props) {
  const { restaurantId, details } = restaurant;
  const { all_outlet_location: outlets } = details;
  const { top, bottom } = useSafeAreaInsets();
  // Kept in state for its lazy initialiser: the value is created once and stays the same object,
  // so listeners and styles bound to it survive a render.
  const [yValue] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() => scrollInto(yValue));
  // However short a page is, its header turns white as a whole or not at all.
  const [height, setHeight] = useState(0);
  // Serves as both the open and the full position, so the sheet has a single height to rest at,
  // worked out from the number of outlets and the bottom inset.
  const sheetTop = topOfOutlets(outlets.length, bottom);
  const sheet = useDraggedSheet({ isVisible: useIsFocused(), open: sheetTop, full: sheetTop });

  // The sheet starts to close first and the outlet changes after the interactions. The screen keys
  // this component by restaurantId, so another outlet mounts it anew, and doing that at once would
  // cut the closing movement short.
  const pickOutlet = (id: Id) => {
    sheet.moveTo('closed');
    afterInteractions(() => onPickOutlet(id));
  };

  // The minHeight below lets even a short page scroll past the threshold. With a viewport of 700
  // and a threshold of 100 the content is at least 801 high, which leaves 101 to scroll. Until the
  // first layout height is 0. The top padding keeps the content clear of the header, which takes
  // no room of its own.
  return (
    <View style={styles.page}>
      <Covered isCovered={sheet.coversPage}>
        <View style={styles.below}>
          {/* Before the page, so that keys needn't pass all of it to get back. */}
          <RestaurantHeader
            name={details.name}
            offsetThreshold={Y_THRESHOLD}
            yValue={yValue}
            onPressBack={onPressBack}
          >
            <RestaurantCta
              onlyIcon
              restaurant={details}
              ctaType={CTA_OPTION_TYPE.MAP}
              image={imageRegistry.themeLocationPin}
            />
            <RestaurantCta
              onlyIcon
              restaurant={details}
              ctaType={CTA_OPTION_TYPE.CALL}
              image={imageRegistry.imgCallTheme}
            />
            <RestaurantCta
              onlyIcon
              restaurant={details}
              ctaType={CTA_OPTION_TYPE.SHARE}
              image={imageRegistry.shareIcon}
            />
          </RestaurantHeader>
          <Contributions onAdded={restaurant.reload}>
            <Animated.ScrollView
              onScroll={onScroll}
              scrollEventThrottle={16}
              onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
              style={styles.page}
              contentContainerStyle={{
                minHeight: height + Y_THRESHOLD + 1,
                paddingTop: top + HEADER_HEIGHT,
              }}
            >
              <NameBlock
                restaurant={restaurant}
                yValue={yValue}
                onPressOutlets={() => sheet.moveTo('open')}
              />
              <RestaurantSections restaurant={restaurant} />
            </Animated.ScrollView>
          </Contributions>
          <OrderBar restaurant={details} />
        </View>
      </Covered>
      <DraggedSheet sheet={sheet}>
        <AllOutlets
          arrOutlets={outlets}
          current={restaurantId}
          picture={details.image_url}
          onItemClick={pickOutlet}
        />
      </DraggedSheet>
    </View>
  );
}

/**
 * The zIndex of 0 matters: it keeps the header's zIndex of 1 within this view, where it can't
 * compete with the sheet.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  /** Whatever lies over what in here, the sheet lies over all of it. */
  below: { flex: 1, zIndex: 0 },
});
