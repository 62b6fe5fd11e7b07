import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

import { useMediaUploader } from '@/compose/useMediaUploader';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { RouteParamList } from '@/core/navigation/routeParams';
import type { Id } from '@/core/store/types';
import { AlertType, EVENT_KEYS } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { eventBus } from '@/core/util/eventBus';
import { showToastMessage } from '@/core/util/toast';
import { isStringNonEmpty } from '@/core/util/values';
import { useUnsaved } from '@/ui/frame/unsaved';
import type { Verdict } from '@/ui/rating/ratings';

import { sendReview } from './api';
import type { DishRating, OrderReviewData } from './visit';

interface Options extends OrderReviewData {
  initialRatingId: Verdict;
  sourceScreen: string;
}

const SUBMITTING = 'Submitting review';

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

/** What somebody says about an order, and how it is sent. */
export function useFeedback({ initialRatingId, visitId, items, merchant, sourceScreen }: Options) {
  const navigation = useNavigation<NativeStackNavigationProp<RouteParamList>>();
  const isFocused = useIsFocused();
  const { mediaFiles, setMediaFiles, uploadFiles } = useMediaUploader();
  const [ratingId, setRatingId] = useState(initialRatingId);
  const [comment, setComment] = useState('');
  const [dishRatings, setDishRatings] = useState<DishRating[]>(() =>
    items.map(({ id, name }) => ({ id, name, rating: null })),
  );
  /** Shown while the form waits. */
  const [loadingStatus, setLoadingStatus] = useState('');
  const isWritten =
    comment.trim() !== '' ||
    mediaFiles.length > 0 ||
    dishRatings.some(({ rating }) => rating !== null);
  useUnsaved(isWritten && loadingStatus !== SUBMITTING);
  /** How the form ends: with the draft of a post, or with the page below. */
  const [end, setEnd] = useState<{ draftFrom?: Id } | null>(null);

  // Something else may lie over the form by then: it closes when it is in front again.
  useEffect(() => {
    if (!end || !isFocused) return;
    if (end.draftFrom === undefined) navigation.goBack();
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
      'Media count': mediaFiles.length,
      'Liked items': liked.map(({ name }) => name).join(','),
    });
    eventBus.emit(EVENT_KEYS.ORDER_REVIEW_SUBMITTED, visitId);
  }

  /** After a refusal the form closes all the same. It stays when another try can help. */
  async function submit(): Promise<void> {
    if (mediaFiles.length > 0) setLoadingStatus('Uploading media');
    const media = await uploadFiles();
    if (!media) return setLoadingStatus('');

    setLoadingStatus(SUBMITTING);
    const { isStored, isOpen, reviewId, message } = await sendReview({
      comment,
      rating: ratingId,
      visit_id: visitId,
      media_data: media,
      order_item_reviews: dishRatings.map(({ id, rating }) => ({ item_id: id, rating })),
    });
    showToastMessage(
      isStored
        ? {
            type: AlertType.Success,
            title: 'Success',
            message: 'Review submitted successfully!',
          }
        : {
            type: AlertType.Error,
            title: strings.lblError,
            message: message || strings.somethingWentWrong,
          },
    );
    if (isOpen) return setLoadingStatus('');
    if (isStored) report();
    const makesPost = isStored && isFeedbackEligibleForPost({ ratingId, mediaFiles, comment });
    setEnd({ draftFrom: makesPost ? reviewId : undefined });
  }

  return {
    submit,
    isLoading: loadingStatus !== '',
    loadingStatus,
    ratingId,
    setRatingId,
    dishRatings,
    setDishRatings,
    setComment,
    mediaFiles,
    setMediaFiles,
  };
}
