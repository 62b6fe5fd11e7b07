import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { COACHMARK_HEIGHT, CoachmarkItem } from '@/lists/trackSearch/CoachmarkItem';
import { COACHMARK_SLIDES } from '@/lists/trackSearch/coachmarkSlides';
import { PaginationDots } from '@/lists/trackSearch/PaginationDots';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Pager } from '@/ui/carousel/Pager';

const NEXT_AFTER_MS = 10_000;

/** What tracking restaurants is good for, and where it begins. */
export function ZeroStateBeenTo() {
  const navigation = useNavigation<AppNavigation>();
  const [activeIndex, setActiveIndex] = useState(0);

  // Goes on whatever fingers do.
  useEffect(() => {
    const timer = setInterval(
      () => setActiveIndex((index) => (index + 1) % COACHMARK_SLIDES.length),
      NEXT_AFTER_MS,
    );
    return () => clearInterval(timer);
  }, []);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.slides}>
        <Pager
          width={percentOfWidth(94)}
          height={COACHMARK_HEIGHT}
          index={activeIndex}
          onIndexChange={setActiveIndex}
        >
          {COACHMARK_SLIDES.map((slide) => (
            <CoachmarkItem key={slide.id} item={slide} />
          ))}
        </Pager>
        <PaginationDots itemLength={COACHMARK_SLIDES.length} activeIndex={activeIndex} />
      </View>
      <PrimaryButton
        next
        label="LET'S START TRACKING"
        onPress={() => navigation.navigate('TrackRestaurant')}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    gap: percentOfHeight(3),
    paddingVertical: percentOfHeight(4),
  },
  slides: { width: percentOfWidth(94), minHeight: percentOfHeight(60), gap: 10 },
});
