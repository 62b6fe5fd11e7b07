/*
 * Posts a visit and turns an accepted one into app-wide state: the tick through markBeenTo, an
 * entry in the home slice and an analytics event, in that order. If a list waits for the
 * restaurant, it is changed between the reply and the reading of it. The session number is
 * compared after each await, so what belongs to one session is not written into the next.
 */
import { markBeenTo } from '@/core/marks/marks';
import { apiEndpoints } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { isRefused, type WriteResult } from '@/core/net/results';
import { sessionNumber } from '@/core/session/sessionEnd';
import { setRestaurantAddedInBeenToList } from '@/core/store/homeSlice';
import type { PendingListSave } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

import { changeListed } from '../save/changeListed';
import { readBeenToResult, type BeenToResult, type BeenToSubmission } from '../types';
import { eventForTrackRestaurant } from './eventForTrackRestaurant';

/**
 * Details that are not part of the submission: the name goes into the report, merchant_id into the
 * tick.
 */
interface Visited {
  name: string;
  merchant_id?: number | string;
  /** The list that takes up the restaurant once its visit has been told. */
  listSave: PendingListSave | null;
}

/**
 * Tells the backend that somebody has been to a restaurant. Once it has accepted that, the whole app
 * shows the tick. A no comes with a reply that counts as fine.
 */
export async function sendVisit(
  submission: BeenToSubmission,
  { name, merchant_id, listSave }: Visited,
): Promise<WriteResult<BeenToResult>> {
  // Must be read before the first await, or a session that ended during the request would go
  // unnoticed.
  const session = sessionNumber();
  const reply = await requestCall(apiEndpoints.BEEN_TO, submission, 'v2/', {
    read: readBeenToResult,
  });
  if (listSave && session === sessionNumber()) {
    const list = await changeListed(listSave.slug, listSave.restaurant, true);
    // Compared again because changeListed was awaited too. The toast does not alter what is
    // returned.
    if (!list && session === sessionNumber()) {
      const message = `Your list “${listSave.name}” couldn’t be updated.`;
      showToastMessage({ type: AlertType.Error, title: strings.lblError, message });
    }
  }
  const { status, data } = reply;
  // A message inside data means a no, even beside other fields. A truthy status without usable
  // data counts as refused as well.
  if (!data || data.message) {
    return {
      status: false,
      message: data?.message || strings.somethingWentWrong,
      data: undefined,
      isRefused: status || isRefused(reply.message),
    };
  }
  const accepted = { status: true, message: '', data, statusCode: 200 } as const;
  // The visit still counts as accepted, but marks, store and report stay untouched.
  if (session !== sessionNumber()) return accepted;

  // A restaurant that was ordered from gets a rating alone.
  const { rating, place_id, comment, media_data } = {
    place_id: undefined,
    comment: '',
    media_data: [],
    ...submission,
  };
  // The id from the reply wins. The submitted one steps in only where the reply's is undefined.
  const { restaurant_id = submission.restaurant_id } = data;
  markBeenTo({ restaurant_id, place_id, merchant_id }, true)(true);
  const { restaurantAddedInBeenToList: told, activePlaceForTrackRestaurant: place } =
    store.getState().homeReducer;
  const visit = { restaurant_id, place_id, rating, comment, media_data };
  // Builds a new array from the list read after the awaits, so entries added meanwhile are kept.
  store.dispatch(setRestaurantAddedInBeenToList([...told, visit]));

  eventForTrackRestaurant('restaurant_added_to_been_to_list', {
    Restaurant_Id: submission.restaurant_id,
    Place: place,
    Restaurant_Name: name,
    Restaurant_Notes: comment,
    Restaurant_Rating: rating,
    Nos_of_Photos: media_data.length,
  });
  return accepted;
}
