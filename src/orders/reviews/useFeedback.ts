import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useMediaUploader } from '@/compose/useMediaUploader';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { AlertType, EVENT_KEYS } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { eventBus } from '@/core/util/eventBus';
import { showToastMessage } from '@/core/util/toast';
import type { Verdict } from '@/ui/rating/ratings';

import { sendReview } from './api';
import type { DishRating, OrderReviewData } from './visit';

interface Options extends OrderReviewData {
  initialRatingId: Verdict;
  sourceScreen: string;
}

/** What somebody says about an order, and how it is sent. */
export function useFeedback({ initialRatingId, visitId, items, merchant, sourceScreen }: Options) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { mediaFiles, setMediaFiles, uploadFiles } = useMediaUploader();
  const [ratingId, setRatingId] = useState(initialRatingId);
  const [comment, setComment] = useState('');
  const [dishRatings, setDishRatings] = useState<DishRating[]>(() =>
    items.map(({ id, name }) => ({ id, name, rating: null })),
  );
  /** Shown while the form waits. */
  const [loadingStatus, setLoadingStatus] = useState('');
  const [isOver, setIsOver] = useState(false);

  // Something else may lie over the form by then: it closes when it is in front again.
  useEffect(() => {
    if (isOver && isFocused) navigation.goBack();
  }, [isOver, isFocused, navigation]);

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

  /** After a refusal the form closes all the same. It stays only when the photos can't be sent. */
  async function submit(): Promise<void> {
    if (mediaFiles.length > 0) setLoadingStatus('Uploading media');
    const media = await uploadFiles();
    if (!media) return setLoadingStatus('');

    setLoadingStatus('Submitting review');
    const { isStored, message } = await sendReview({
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
    if (isStored) report();
    setIsOver(true);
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
