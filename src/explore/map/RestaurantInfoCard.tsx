/*
 * Keeps a sliding card on screen until its way out is finished, not just while a restaurant is
 * chosen. The outer component copies the given id into state and mounts a Card for it; when the id
 * turns null, the copy stays until the slide has ended and onGone clears it. Card loads the
 * restaurant and answers the arrow, a drag or the back button through the parent's callbacks.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { announceAnimation } from '@/core/afterInteractions';
import { EVENT_NAME_FOR_SCREEN_NAME } from '@/core/analytics/pageNames';
import type { Id, PageId } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { useRestaurantInfo } from '@/restaurant/rating/useRestaurantInfo';
import { IconButton } from '@/ui/buttons/IconButton';
import { panY } from '@/ui/carousel/panStyles';
import { useAxisDrag } from '@/ui/carousel/useAxisDrag';
import { OnBackPress } from '@/ui/frame/OnBackPress';

import { RestaurantRatingCard } from './RestaurantRatingCard';

const SLIDE_MS = 220;
/** So far a finger has to go for the card to open its restaurant, or to close. */
const SWIPE = 60;

interface Props {
  /** Null closes the card. */
  merchantId: PageId | null;
  /** As the map knows it. */
  name: string | undefined;
  onOpen: (merchantId: PageId) => void;
  onClose: () => void;
}

/** Slides over the foot of the map with the restaurant that was pressed there. */
export function RestaurantInfoCard({ merchantId, name, ...actions }: Props) {
  const isOpen = merchantId !== null;
  // It keeps its restaurant on the way out.
  const [shown, setShown] = useState<{ id: Id; name?: string } | null>(null);
  // Set while rendering, so a newly pressed restaurant takes over before the old one is painted
  // again. The name is copied only together with a new id; a later change of it alone doesn't
  // reach the card.
  if (isOpen && merchantId !== shown?.id) setShown({ id: merchantId, name });
  if (!shown) return null;
  // The key mounts a fresh Card for each new id, which then slides in from below. The same id
  // pressed again during the way out keeps its Card, and the slide just turns round.
  return (
    <Card
      key={shown.id}
      merchantId={shown.id}
      name={shown.name}
      isOpen={isOpen}
      onGone={() => setShown(null)}
      {...actions}
    />
  );
}

interface CardProps extends Props {
  /**
   * Never null here, as the outer component passes on the id it has kept.
   */
  merchantId: PageId;
  isOpen: boolean;
  onGone: () => void;
}

function Card({ merchantId, name, isOpen, onOpen, onClose, onGone }: CardProps) {
  const { bottom } = useSafeAreaInsets();
  const { data, isLoading, isNudgeOpened, toggleNudge } = useRestaurantInfo({ merchantId });
  const translateY = useSlide(isOpen, onGone);
  const open = () => onOpen(merchantId);
  const drag = useAxisDrag({
    horizontal: false,
    // The card doesn't follow the finger; only the distance on release counts.
    onDrag: () => undefined,
    onRelease(travel) {
      // Upward travel is negative: -80 opens the page, 80 closes the card, and 40 or exactly 60
      // does nothing.
      if (travel < -SWIPE) open();
      else if (travel > SWIPE) onClose();
    },
  });

  // On the way out the card takes no touches, so the map beneath can be used at once. The name
  // known to the map comes before the loaded data, which may replace it, and merchantId comes
  // last, so nothing in the data can.
  return (
    <Animated.View
      {...drag}
      style={[
        styles.card,
        panY,
        {
          pointerEvents: isOpen ? 'auto' : 'none',
          paddingBottom: Math.max(bottom, percentOfWidth(5)),
          transform: [{ translateY }],
        },
      ]}
    >
      <IconButton
        label="Open the restaurant’s page"
        icon={imageRegistry.upArrowBlack}
        size={fontRatio(12)}
        onPress={open}
        style={styles.arrow}
      />
      <RestaurantRatingCard
        data={{ name, ...data, merchantId }}
        // What is there stays while it is brought up to date.
        isLoading={isLoading && !data}
        isNudgeOpened={isNudgeOpened}
        toggleNudge={toggleNudge}
        source={EVENT_NAME_FOR_SCREEN_NAME.ExploreMapListScreen}
      />
      {isOpen && <OnBackPress goBack={onClose} />}
    </Animated.View>
  );
}

/**
 * Moves the card between 0, where it is open, and half the window's height further down. It starts
 * at the lower end, so the first run of the effect already slides it in.
 */
function useSlide(isOpen: boolean, onGone: () => void) {
  const [translateY] = useState(() => new Animated.Value(percentOfHeight(50)));
  const tellGone = useEffectEvent(onGone);
  useEffect(() => {
    announceAnimation(SLIDE_MS);
    const slide = Animated.timing(translateY, {
      toValue: isOpen ? 0 : percentOfHeight(50),
      duration: SLIDE_MS,
      useNativeDriver: hasNativeDriver,
    });
    // The cleanup stops a slide that is overtaken, and finished is then false. A card reopened on
    // its way out is therefore not reported as gone.
    slide.start(({ finished }) => finished && !isOpen && tellGone());
    return () => slide.stop();
  }, [isOpen, translateY]);
  return translateY;
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: fontRatio(10),
    paddingHorizontal: percentOfWidth(5),
    borderTopLeftRadius: fontRatio(16),
    borderTopRightRadius: fontRatio(16),
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.18)',
  },
  arrow: { alignSelf: 'center', marginBottom: fontRatio(8) },
});
