import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
import { Pager } from '@/ui/carousel/Pager';
import { ModalLayer } from '@/ui/popups/ModalLayer';

import { COACHMARK_HEIGHT, CoachmarkItem } from './CoachmarkItem';
import { COACHMARK_SLIDES } from './coachmarkSlides';
import { NavigationButton } from './NavigationButton';
import { PaginationDots } from './PaginationDots';

const NEXT_AFTER_MS = 10_000;

/** Says what tracking restaurants is good for. Only its button closes it: nobody misses it by chance. */
export function TrackRestaurantCoachMark({ closeCoachmark }: { closeCoachmark: () => void }) {
  const [activeIndex, setActiveIndex] = useState(0);

  // Each slide has its time, however it came.
  useEffect(() => {
    const timer = setTimeout(
      () => setActiveIndex((activeIndex + 1) % COACHMARK_SLIDES.length),
      NEXT_AFTER_MS,
    );
    return () => clearTimeout(timer);
  }, [activeIndex]);

  return (
    <ModalLayer animationType="fade" onClose={() => {}}>
      <View style={styles.backdrop}>
        <View style={styles.sheet}>
          <LinearGradient
            colors={[colorPalette.newYellow, colorPalette.white]}
            locations={[0, 0.5]}
            style={[StyleSheet.absoluteFill, styles.ground]}
          />
          {/* Before the slides, so that a browser gives it the focus. */}
          <IconButton
            label="Close"
            icon={imageRegistry.imgRoundClose}
            size={CLOSE}
            style={styles.close}
            onPress={closeCoachmark}
          />
          <View style={styles.button}>
            <NavigationButton
              showNewTag
              next={false}
              image={imageRegistry.trackRestaurantIcon}
              label={strings.trackRestaurants}
            />
          </View>
          <Pager
            width={percentOfWidth(100)}
            height={COACHMARK_HEIGHT}
            index={activeIndex}
            onIndexChange={setActiveIndex}
          >
            {COACHMARK_SLIDES.map((slide) => (
              <CoachmarkItem key={slide.id} withFullWidth item={slide} />
            ))}
          </Pager>
          <View style={styles.dots}>
            <PaginationDots itemLength={COACHMARK_SLIDES.length} activeIndex={activeIndex} />
          </View>
        </View>
      </View>
    </ModalLayer>
  );
}

const CLOSE = 30;

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: { alignItems: 'center', height: percentOfHeight(75), paddingTop: percentOfHeight(5) },
  ground: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  button: { marginBottom: percentOfHeight(3) },
  dots: { flex: 1, justifyContent: 'center' },
  close: {
    position: 'absolute',
    top: -CLOSE / 2,
    right: percentOfWidth(5),
    borderRadius: CLOSE / 2,
    backgroundColor: colorPalette.pureWhite,
  },
});
