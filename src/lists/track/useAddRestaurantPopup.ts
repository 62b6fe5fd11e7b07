import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useUploadOf } from '@/compose/useMediaUploader';
import type { AppNavigation } from '@/core/navigation/screens';
import { usePiece } from '@/core/outbox/usePiece';
import { meetUnsaved } from '@/core/session/meetUnsaved';
import { viewer } from '@/core/session/viewer';
import { useAppSelector } from '@/core/store/hooks';
import { strings } from '@/core/tables/strings';
import { useIsHere } from '@/ui/frame/useIsHere';
import type { MediaFile } from '@/ui/media/mediaFile';
import type { Verdict } from '@/ui/rating/ratings';

import { readBeenToResult, type BeenToResult, type TrackableRestaurant } from '../types';
import { sendVisit } from './sendVisit';

/** A restaurant with what the backend said when its visit was told. */
export type VisitedRestaurant = TrackableRestaurant & BeenToResult;

interface Visit {
  rating?: Verdict;
  comment: string;
  files: readonly MediaFile[];
}

const NOT_SENT = { status: false, message: { message: '' }, data: null } as const;

/** What somebody tells of a visit, and how it is sent. It begins with what waits for this restaurant. */
export function useAddRestaurantPopup(merchant: TrackableRestaurant) {
  const { id, place_id, name, merchant_id } = merchant;
  const navigation = useNavigation<AppNavigation>();
  const isHere = useIsHere();
  const listSave = useAppSelector(({ homeReducer }) => homeReducer.beenToRestaurantAddInList);
  const { piece, content, state } = usePiece<Visit>(`visit to ${id}`, () => ({
    comment: '',
    files: [],
  }));
  const { rating, comment, files } = content;
  const change = (changes: Partial<Visit>) =>
    piece.write({ ...piece.current().content, ...changes });
  const uploadFiles = useUploadOf(files, (update) => change({ files: update(files) }), piece);
  /** Shown while the form waits. */
  const [loadingStatus, setLoadingStatus] = useState('');
  const [merchantDetails, setMerchantDetails] = useState<VisitedRestaurant>();

  /** Whatever goes wrong leaves the form as it is. The same visit told twice is one. */
  async function submit(): Promise<void> {
    if (!rating) return;
    setLoadingStatus(files.length > 0 ? 'Uploading media' : 'Adding review');
    const send = async () => {
      const media_data = await uploadFiles();
      if (!media_data) return NOT_SENT;
      setLoadingStatus('Adding review');
      const visit = { restaurant_id: id, place_id, comment, rating, media_data };
      return sendVisit(visit, { name, merchant_id, listSave });
    };
    const sent = await piece.send(
      { words: { text: comment }, send },
      `Your visit to ${name} could not be saved. It is still there when you tell of it again.`,
    );
    setLoadingStatus('');
    if (sent.state === 'arrived') {
      const result = readBeenToResult(sent.data)!;
      setMerchantDetails({ ...merchant, ...result, id: result.restaurant_id ?? id });
    } else if (isHere() && (sent.message || !viewer())) {
      meetUnsaved(navigation, { title: strings.lblError, message: sent.message });
    }
  }

  return {
    submit,
    isLoading: loadingStatus !== '',
    loadingStatus,
    ratingId: rating,
    setRatingId: (chosen: Verdict) => change({ rating: chosen }),
    content: comment,
    setContent: (text: string) => change({ comment: text }),
    mediaFiles: files,
    setMediaFiles: (picked: readonly MediaFile[]) => change({ files: picked }),
    /** Only once the visit has been accepted. */
    merchantDetails,
    /** Whoever closes a form that was never sent gives up what it says. */
    giveUp: () => state === 'written' && piece.drop(),
  };
}
