/*
 * Fills the page when there are no places: slides about tracking, and a button that opens
 * TrackRestaurant. It scrolls, since the slides alone take at least 60 percent by percentOfHeight.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { CoachmarkSlides } from '@/lists/trackSearch/CoachmarkSlides';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

/** What tracking restaurants is good for, and where it begins. */
export function ZeroStateBeenTo() {
  const navigation = useNavigation<AppNavigation>();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.slides}>
        <CoachmarkSlides width={WIDTH} />
      </View>
      <PrimaryButton
        next
        label="LET'S START TRACKING"
        onPress={() => navigation.navigate('TrackRestaurant')}
      />
    </ScrollView>
  );
}

/**
 * Shared by the slides and the box around them, so that the two stay equally wide. It must stand
 * above the styles, which read it at once, while the component reads it only when it renders.
 */
const WIDTH = percentOfWidth(94);

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    gap: percentOfHeight(3),
    paddingVertical: percentOfHeight(4),
  },
  slides: { width: WIDTH, minHeight: percentOfHeight(60), gap: 10 },
});
