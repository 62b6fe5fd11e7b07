/*
 * Shows a skeleton while banners load, nothing when there are none, and otherwise a strip that
 * scrolls itself. A timer asks `nextOffset` for the next place, based on the last offset that
 * `onScroll` has stored, so it carries on from wherever a drag has ended. The slider below and the
 * strip move each other through `useStripSlider`. Presses go to `useBannerPress`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { useReducedMotion } from '@/platform/reducedMotion';
import { Press } from '@/ui/buttons/Press';
import { CustomSlider } from '@/ui/carousel/CustomSlider';
import { useStripSlider } from '@/ui/carousel/useStripSlider';
import { useTouchHold } from '@/ui/carousel/useTouchHold';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { HomeScreenBanners } from '@/ui/skeletons/HomeScreenBanners';

import { nextOffset, type HomeBanner } from './banner';
import { useBannerPress } from './useBannerPress';

/**
 * The interval starts after this wait and fires first one step later, so the first move comes 3000
 * + 5000 = 8000 ms after the strip is free to move.
 */
const STARTS_AFTER_MS = 3000;
const STEP_MS = 5000;

interface Props {
  /** Of `useBanners`. Undefined while they are on their way. */
  banners: readonly HomeBanner[] | undefined;
  orderType: OrderingType;
}

/** Banners that pass by one after another, and lead to a restaurant or a filtered list. */
export const HomeBanners = memo(function HomeBanners({ banners, orderType }: Props) {
  if (!banners) {
    return (
      <View style={[styles.section, styles.skeleton]}>
        <HomeScreenBanners />
      </View>
    );
  }
  // An empty list draws nothing, and the height kept by the skeleton is given up.
  return banners.length > 0 && <Strip banners={banners} orderType={orderType} />;
});

/**
 * Apart from `HomeBanners`, so that its hooks and timer exist only while there are banners to
 * move.
 */
function Strip({ banners, orderType }: Props & { banners: readonly HomeBanner[] }) {
  const isFocused = useIsFocused();
  const strip = useRef<ScrollView>(null);
  // A ref, because it changes with each scroll event and nothing that is drawn depends on it.
  const offset = useRef(0);
  const [isHeld, holdHandlers] = useTouchHold();
  const isStill = useReducedMotion();
  const press = useBannerPress(orderType);
  // Without animation, so that the strip keeps up with the finger on the slider.
  const { stripProps, sliderProps } = useStripSlider((x) =>
    strip.current?.scrollTo({ x, animated: false }),
  );

  // An effect event sees the current number of banners without being a dependency: a new list
  // doesn't start the wait again.
  const step = useEffectEvent(() =>
    strip.current?.scrollTo({ x: nextOffset(offset.current, banners.length), animated: true }),
  );
  useEffect(() => {
    // The strip stands still on a screen out of focus, under a finger, and for those who want
    // reduced motion. When the last of these ends, the effect runs again with the full wait.
    if (!isFocused || isHeld || isStill) return;
    let timer = setTimeout(() => {
      timer = setInterval(() => step(), STEP_MS);
    }, STARTS_AFTER_MS);
    // `timer` holds first the timeout and then the interval; `clearInterval` stops either, so none
    // is left running.
    return () => clearInterval(timer);
  }, [isFocused, isHeld, isStill]);

  return (
    <View {...holdHandlers} style={styles.section}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
        {...stripProps}
        onScroll={(event) => {
          // This handler replaces the one spread from `stripProps`, so it has to pass the event
          // on, or the slider would no longer follow the strip.
          offset.current = event.nativeEvent.contentOffset.x;
          stripProps.onScroll(event);
        }}
      >
        {banners.map((banner, index) => (
          <Press
            key={banner.id}
            accessibilityRole={banner.is_clickable ? 'button' : 'image'}
            accessibilityLabel={
              [banner.title, banner.description].filter(Boolean).join(', ') || `Banner ${index + 1}`
            }
            onPress={() => press(banner, index + 1)}
            // Some lead nowhere: none fades under a finger.
            style={() => undefined}
          >
            <GumletScaledImage
              source={{ uri: banner.image_url }}
              style={styles.banner}
              contentFit="cover"
            />
            {Boolean(banner.title || banner.description) && (
              <View style={styles.band}>
                <Text numberOfLines={1} style={styles.title}>
                  {banner.title}
                </Text>
                {Boolean(banner.description) && (
                  <Text numberOfLines={1} style={styles.description}>
                    {banner.description}
                  </Text>
                )}
              </View>
            )}
          </Press>
        ))}
      </ScrollView>
      <View style={styles.slider}>
        <CustomSlider {...sliderProps} />
      </View>
    </View>
  );
}

/**
 * Banner and gap together are 80 + 5 = 85 percent of the width, the same as `BANNER_STEP`. Change
 * one without the other and the strip stops beside the banners.
 */
const WIDTH = percentOfWidth(80);
const HEIGHT = (WIDTH * 9) / 16;
const EDGE = percentOfWidth(5);
const SPACE = fontRatio(8);

const styles = StyleSheet.create({
  // As high before they come as after.
  section: { height: HEIGHT + SPACE + percentOfHeight(3) },
  skeleton: { paddingHorizontal: EDGE },
  strip: { paddingHorizontal: EDGE, gap: EDGE },
  banner: {
    width: WIDTH,
    height: HEIGHT,
    borderRadius: 10,
    backgroundColor: colorPalette.newLightGrey,
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: fontRatio(12),
    paddingVertical: fontRatio(6),
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: '#00000080',
  },
  title: { ...textStyles.label, color: colorPalette.pureWhite },
  description: { ...textStyles.detail, color: colorPalette.pureWhite },
  slider: { alignItems: 'center', marginTop: SPACE },
});
