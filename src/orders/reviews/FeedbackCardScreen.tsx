import { Image } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import type { Verdict } from '@/ui/rating/ratings';
import { RatingSelector } from '@/ui/rating/RatingSelector';

import { setReviewClosed } from './closedReviews';

/** Asks how the last order was, over whatever the person looks at. */
export default function FeedbackCardScreen({ navigation, route }: ScreenProps<'FeedbackCard'>) {
  const { bottom } = useSafeAreaInsets();
  const { visitId, merchant, sourceScreen } = route.params;

  const rate = (ratingId: Verdict) => {
    if (!navigation.isFocused()) return;
    void combinedEvents('feedback_initiated', {
      'Merchant ID': merchant.id,
      'Merchant Name': merchant.name,
      Source: sourceScreen,
    });
    navigation.replace('RestaurantFeedback', { ...route.params, ratingId });
  };

  const close = () => {
    if (!navigation.isFocused()) return;
    void setReviewClosed(visitId);
    navigation.goBack();
  };

  return (
    <View accessibilityViewIsModal style={styles.page}>
      <View style={[styles.card, { paddingBottom: bottom || percentOfWidth(5) }]}>
        <RatingSelector merchantName={merchant.name} onChange={rate} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={10}
          onPress={close}
          style={styles.close}
        >
          <Image source={imageRegistry.imgRoundClose} style={StyleSheet.absoluteFill} />
        </Pressable>
      </View>
    </View>
  );
}

const CLOSE = fontRatio(30);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', backgroundColor: colorPalette.modalBackground },
  card: {
    paddingTop: fontRatio(28),
    paddingHorizontal: percentOfWidth(5),
    borderTopLeftRadius: fontRatio(16),
    borderTopRightRadius: fontRatio(16),
    backgroundColor: colorPalette.pureWhite,
  },
  close: {
    position: 'absolute',
    top: -CLOSE / 2,
    right: percentOfWidth(5),
    width: CLOSE,
    height: CLOSE,
  },
});
