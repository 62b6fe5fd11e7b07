/*
 * Loads the restaurants for the first active location and hands them on with the filters and the
 * reason for an empty result. The filters, the pre-order choice, the place counter and the order
 * type are joined into one string that identifies the list. Loading a page also retries the
 * filters and asks for the categories. An answer is used only if the place is still the same. News
 * in it then flows back into the store, as the late-night notice and the place's serviceable flag.
 */
import { useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { usePagedList } from '@/core/paging/usePagedList';
import { setLateNightDeliveryDisabled } from '@/core/store/homeSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import type { ActiveLocation } from '@/core/store/types';
import { fetchListing } from '@/listings/api';
import type { ListingPage, ZeroStateMessage } from '@/listings/merchantTypes';
import { changeActiveLocation, isSamePlace } from '@/location/activeLocation';

import { useCategories } from '../sections/useCategories';
import { homeQuery } from './homeQuery';
import { layoutOfToday } from './layoutOfToday';
import { keyOfRow, placeRows, type PlacedRow } from './listingRows';
import { useHomeFilters } from './useHomeFilters';

const SERVER_ERROR = 500;

/**
 * Reads the store directly, not through a hook, so that code running after an await sees the place
 * of that moment and not the one of the last render.
 */
const presentPlace = (): ActiveLocation | undefined =>
  store.getState().addressReducer.activeLocation[0];

/** A place is served or not: the listing knows it best. */
function correctPlace(serviceable: boolean): void {
  const place = presentPlace();
  if (place && place.serviceable !== serviceable) {
    changeActiveLocation({ ...place, serviceable }, 'corrected');
  }
}

/**
 * The restaurants that serve the active location, page by page. Whatever decides which ones they
 * are is part of `query`: a change starts the list anew, and replies for the old one are dropped.
 */
export function useListing() {
  const dispatch = useAppDispatch();
  const place = useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]);
  const preOrder = useAppSelector(({ filterReducer }) => filterReducer.preOrderFilter);
  const placeChanges = useAppSelector(({ addressReducer }) => addressReducer.placeChanges);
  const filters = useHomeFilters(place !== undefined);
  const { orderType } = filters;
  const [isServerError, setIsServerError] = useState(false);
  const [whyEmpty, setWhyEmpty] = useState<ZeroStateMessage>();

  const query = homeQuery({ ...filters, preOrder });
  // The place enters this key only through its counter: a new place object with the same count
  // keeps the list.
  const where = JSON.stringify([placeChanges, orderType]);
  const askForCategories = useCategories(where, orderType);

  /** What a page says about the place and the hour. */
  function takeNews(page: number, { merchants, zero_state_message: why }: ListingPage): void {
    // At night the serviceable flag is left alone, since an empty list then says nothing about the
    // place.
    const isNight = why?.type === 'late_night_delivery_disabled';
    dispatch(setLateNightDeliveryDisabled(isNight ? why : null));
    setWhyEmpty(why);
    if (isNight) return;
    // An empty page 1 with this reason marks the place unserved; the same answer for page 2
    // changes nothing, and an empty page with another reason still marks it served.
    const isUnserved = merchants.length === 0 && why?.type === 'location_not_serviciable';
    if (!isUnserved) correctPlace(true);
    else if (page === 1) correctPlace(false);
  }

  const list = usePagedList<PlacedRow>({
    query: place ? JSON.stringify([query, where]) : null,
    keyOf: keyOfRow,
    needsBefore: true,
    load: async (page, signal, before) => {
      filters.retry();
      void askForCategories();
      const result = await fetchListing(
        { ...query, page_no: page, ask_recco_nudge: page === 1 },
        signal,
      );
      // The store can be ahead of this screen by a moment.
      if (signal.aborted || !isSamePlace(presentPlace(), place)) return null;

      // Set before the early return below, so a failure other than 500 clears an earlier server
      // error as well.
      const isBroken = !result.status && result.message.status === SERVER_ERROR;
      setIsServerError(isBroken);
      if (isBroken) {
        void combinedEvents('api_error', {
          Error_type: '500 Error',
          Error_message: result.message.message,
          Error_source: 'Listing - Home Screen',
        });
      }
      if (!result.status) return null;
      takeNews(page, result.data);
      const { merchants, has_next_page: hasNextPage } = result.data;
      return {
        items: placeRows(merchants, before.length, layoutOfToday()),
        hasNextPage: hasNextPage && merchants.length > 0,
      };
    },
  });

  return { list, filters, isServerError, whyEmpty, place };
}
