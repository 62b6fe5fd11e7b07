import { useState } from 'react';

import { useMediaUploader } from '@/compose/useMediaUploader';
import { useAppSelector } from '@/core/store/hooks';
import type { Verdict } from '@/ui/rating/ratings';

import type { BeenToResult, TrackableRestaurant } from '../types';
import { sendVisit } from './sendVisit';

/** A restaurant with what the backend said when its visit was told. */
export type VisitedRestaurant = TrackableRestaurant & BeenToResult;

/** What somebody tells of a visit, and how it is sent. */
export function useAddRestaurantPopup(merchant: TrackableRestaurant) {
  const listSave = useAppSelector(({ homeReducer }) => homeReducer.beenToRestaurantAddInList);
  const { mediaFiles, setMediaFiles, uploadFiles } = useMediaUploader();
  const [ratingId, setRatingId] = useState<Verdict>();
  const [content, setContent] = useState('');
  /** Shown while the form waits. */
  const [loadingStatus, setLoadingStatus] = useState('');
  const [merchantDetails, setMerchantDetails] = useState<VisitedRestaurant>();

  /** Whatever goes wrong leaves the form as it is. */
  async function submit(): Promise<void> {
    if (!ratingId) return;
    if (mediaFiles.length > 0) setLoadingStatus('Uploading media');
    const media = await uploadFiles();
    if (!media) return setLoadingStatus('');

    setLoadingStatus('Adding review');
    const { id, place_id, name, merchant_id } = merchant;
    const result = await sendVisit(
      { restaurant_id: id, place_id, comment: content, rating: ratingId, media_data: media },
      { name, merchant_id, listSave },
    );
    setLoadingStatus('');
    if (result) setMerchantDetails({ ...merchant, ...result, id: result.restaurant_id ?? id });
  }

  return {
    submit,
    isLoading: loadingStatus !== '',
    loadingStatus,
    ratingId,
    setRatingId,
    content,
    setContent,
    mediaFiles,
    setMediaFiles,
    /** Only once the visit has been accepted. */
    merchantDetails,
  };
}
