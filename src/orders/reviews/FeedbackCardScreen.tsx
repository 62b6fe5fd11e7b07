/*
 * Shows a rating card over the page below and ends in one of two ways. A rating is reported and
 * swaps the card for the full form; closing it stores the order as closed and goes back.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { CardOverPage } from '@/ui/popups/CardOverPage';
import type { Verdict } from '@/ui/rating/ratings';
import { RatingSelector } from '@/ui/rating/RatingSelector';

import { setReviewClosed } from './closedReviews';

/** Asks how the last order was, over whatever the person looks at. */
export default function FeedbackCardScreen({ navigation, route }: ScreenProps<'FeedbackCard'>) {
  const { visitId, merchant, sourceScreen } = route.params;

  const rate = (ratingId: Verdict) => {
    // A second tap while the card is already leaving would otherwise report and navigate twice.
    if (!navigation.isFocused()) return;
    void combinedEvents('feedback_initiated', {
      'Merchant ID': merchant.id,
      'Merchant Name': merchant.name,
      Source: sourceScreen,
    });
    // Replaced, not pushed: going back from the form leads to the page below, not to this card.
    navigation.replace('RestaurantFeedback', { ...route.params, ratingId });
  };

  const close = () => {
    if (!navigation.isFocused()) return;
    void setReviewClosed(visitId);
    navigation.goBack();
  };

  return (
    <CardOverPage onClose={close}>
      <RatingSelector merchantName={merchant.name} onChange={rate} />
    </CardOverPage>
  );
}
