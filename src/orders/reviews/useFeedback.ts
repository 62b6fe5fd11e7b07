import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { meetUnsaved } from '@/core/session/meetUnsaved';
import type { Id } from '@/core/store/types';
import { AlertType, EVENT_KEYS } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { eventBus } from '@/core/util/eventBus';
import { showToastMessage } from '@/core/util/toast';
import { isStringNonEmpty } from '@/core/util/values';
import { backUnasked, useUnsaved } from '@/ui/frame/unsaved';
import type { MediaFile } from '@/ui/media/mediaFile';
import type { Verdict } from '@/ui/rating/ratings';

import { readSubmittedReview } from '../reviewTypes';
import { useReview } from './useReview';
import type { DishRating, OrderReviewData } from './visit';

interface Options extends OrderReviewData {
  initialRatingId: Verdict;
  sourceScreen: string;
}

/** Only who loved it, and has something to show or tell, is asked to post it. */
const isFeedbackEligibleForPost = ({
  ratingId,
  mediaFiles,
  comment,
}: {
  ratingId: Verdict;
  mediaFiles: readonly unknown[];
  comment: string;
}): boolean => ratingId === 'liked' && (mediaFiles.length > 0 || isStringNonEmpty(comment));

/** The review of an order as a form, and what follows from it. */
export function useFeedback({ initialRatingId, visitId, items, merchant, sourceScreen }: Options) {
  const navigation = useNavigation<NativeStackNavigationProp<RouteParamList>>();
  const isFocused = useIsFocused();
  const review = useReview({ visitId, items });
  const { comment, dishRatings, files, change } = review;
  const [ratingId, setRatingId] = useState(initialRatingId);
  /** Shown while the form waits. */
  const [loadingStatus, setLoadingStatus] = useState('');
  const stays = useUnsaved(review.isUnsaved, review.drop);
  /** How the form ends: with the draft of a post, or with the page below. */
  const [end, setEnd] = useState<{ draftFrom?: Id } | null>(null);

  // Something else may lie over the form by then: it closes when it is in front again.
  useEffect(() => {
    if (!end || !isFocused) return;
    if (end.draftFrom === undefined) navigation.dispatch(backUnasked);
    else navigation.replace('PostFromFeedback', { orderReviewId: end.draftFrom, ratingId });
  }, [end, isFocused, navigation, ratingId]);

  function report(): void {
    const liked = dishRatings.filter(({ rating }) => rating === 'liked');
    void combinedEvents('feedback_submitted', {
      Notes: comment,
      Rating: ratingId,
      Source: sourceScreen,
      'Merchant ID': merchant.id,
      'Merchant Name': merchant.name,
      'Media count': files.length,
      'Liked items': liked.map(({ name }) => name).join(','),
    });
    eventBus.emit(EVENT_KEYS.ORDER_REVIEW_SUBMITTED, visitId);
  }

  /** After a refusal the form closes all the same. It stays when another try can help. */
  async function submit(): Promise<void> {
    if (files.length > 0) setLoadingStatus('Uploading media');
    const media = await review.uploadFiles();
    if (!media || !(await stays())) return setLoadingStatus('');

    setLoadingStatus('Submitting review');
    const sent = await review.send({
      comment,
      rating: ratingId,
      visit_id: visitId,
      media_data: media,
      order_item_reviews: dishRatings.map(({ id, rating }) => ({ item_id: id, rating })),
    });
    if (sent.state !== 'arrived') {
      setLoadingStatus('');
      // Whose form has gone hears where the review waits.
      if (!(await stays())) return;
      meetUnsaved(navigation, { title: strings.lblError, message: sent.message });
      if (sent.state === 'refused') {
        review.drop();
        setEnd({});
      }
      return;
    }
    showToastMessage({
      type: AlertType.Success,
      title: 'Success',
      message: sent.isOlder
        ? 'Your review had arrived already, as you sent it before.'
        : 'Review submitted successfully!',
    });
    report();
    // Only the reply to the review itself names it.
    const { order_review_id: reviewId } = readSubmittedReview(sent.data) ?? {};
    const makesPost = isFeedbackEligibleForPost({ ratingId, mediaFiles: files, comment });
    setEnd({ draftFrom: makesPost ? reviewId : undefined });
  }

  return {
    submit,
    isLoading: loadingStatus !== '',
    loadingStatus,
    ratingId,
    setRatingId,
    dishRatings,
    setDishRatings: (ratings: DishRating[]) => change({ dishRatings: ratings }),
    comment,
    setComment: (text: string) => change({ comment: text }),
    mediaFiles: files,
    setMediaFiles: (media: MediaFile[]) => change({ files: media }),
  };
}
