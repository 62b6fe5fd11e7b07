/*
 * Sends a change of the wishlist, and of a list if one was chosen, and tells the user how it
 * ended. The marks and an event change first, so screens needn't wait for the network; the
 * requests then queue behind earlier changes of the same restaurant, the wishlist before the list.
 * After each wait the session is compared with the one at the press, and nothing more is done if
 * it has changed.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { sendLastWish } from '@/core/marks/lastWish';
import { markSaved, namesOfRestaurant } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { sessionNumber } from '@/core/session/sessionEnd';
import { viewer } from '@/core/session/viewer';
import type { FeedPost, SaveRestaurantTarget, StandingSave } from '@/core/store/socialTypes';
import { AlertType, EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';
import { showToastMessage } from '@/core/util/toast';
import { idsOfTarget } from '@/listings/idsOfTarget';

import type { WishlistUpdate } from '../types';
import { changeListed } from './changeListed';
import { saveInTurn } from './saves';

/** Who the restaurant is, for reports about saving it. */
export const reportedTarget = ({
  restaurant_id,
  merchant_id,
  chain_id,
  name,
}: SaveRestaurantTarget) => {
  // With nobody signed in, the two user fields are undefined.
  const person = viewer();
  return {
    Restaurant_ID: restaurant_id,
    Merchant_ID: merchant_id,
    Chain_ID: chain_id,
    Restaurant_name: name,
    User_ID: person?.id,
    Username: person?.profile?.username,
  };
};

/** For screens that count or list what is saved. Buttons follow the marks. */
export function emitSaveRestaurantEvent(
  { id, postId, type }: SaveRestaurantTarget,
  is_saved: boolean,
): void {
  // `merchantId` carries the target's plain `id`, whichever kind of id that is.
  eventBus.emit(EVENT_KEYS.SAVE_RESTAURANT, {
    merchantId: id,
    is_saved,
    postId: postId ?? null,
    type: type ?? null,
  });
}

/**
 * The restaurant's id goes before the merchant's, and the place is the entity only when both are
 * missing: with restaurant 7 and merchant 5, entity 7 of class Restaurant is sent. A target needs
 * at least one of the three.
 */
function wishlistUpdate(restaurant: SaveRestaurantTarget, isOn: boolean): WishlistUpdate {
  const { restaurant_id, merchant_id, place_id } = idsOfTarget(restaurant);
  const event_type = isOn ? 'add' : 'remove';
  if (restaurant_id) {
    return { place_id, entity_id: restaurant_id, entity_class: 'Restaurant', event_type };
  }
  return merchant_id
    ? { place_id, entity_id: merchant_id, entity_class: 'Merchant', event_type }
    : { place_id, entity_id: place_id!, entity_class: 'Google Place', event_type };
}

/**
 * Puts a restaurant on the wishlist, and in a list if one was chosen; or takes it off. All buttons show it
 * at once, and a refusal takes it back.
 */
export function saveRestaurant({ action, restaurant }: StandingSave, chosen?: FeedPost): void {
  const isOn = action === 'Save';
  // Has to be read at the press and not inside the queued function, which may start much later, in
  // another session.
  const session = sessionNumber();
  const ids = idsOfTarget(restaurant);
  const settle = markSaved(ids, isOn);
  emitSaveRestaurantEvent(restaurant, isOn);

  void saveInTurn(ids, async () => {
    const [thing] = namesOfRestaurant(ids);
    const path = pathTo(apiEndpoints.TRACK_RESTAURANTS, 'wishlist');
    const send = () => requestCall(path, wishlistUpdate(restaurant, isOn), 'v2/');
    const { isDone: isSaved, failure } = await sendLastWish({ thing: thing!, isOn, send, settle });
    // Without this check the list would still be changed after the session has ended; the one
    // further down keeps back reports and messages.
    if (session !== sessionNumber()) return;
    eventBus.emit(EVENT_KEYS.SAVE_SETTLED, isSaved);

    // The list is tried even if the wishlist was refused, so either of the two can fail alone.
    const saved = chosen && (await changeListed(chosen.slug, restaurant, isOn));
    if (session !== sessionNumber()) return;

    if (isSaved || saved) {
      void combinedEvents(isOn ? 'add_to_list_cta_clicked' : 'remove_from_list_cta_clicked', {
        ...reportedTarget(restaurant),
        List_ID: chosen?.id,
        List_Name: chosen?.body,
        Added_To_Curated_List: chosen !== undefined,
      });
    }
    // Screens that count were told of the change ahead of the reply, so they are now told the
    // opposite.
    if (!isSaved) emitSaveRestaurantEvent(restaurant, !isOn);
    const { name } = restaurant;
    // True when just one of the two worked. If the wishlist took it and `saved` is null, true
    // differs from false; if both failed, the values agree and the plain error below is shown.
    if (chosen && isSaved !== Boolean(saved)) {
      const message = `${name} ${halfDone(isOn, isSaved, chosen.body)}. Please try again.`;
      showToastMessage({ type: AlertType.Error, title: 'Error', message });
    } else if (isSaved) {
      const message = `${name} ${isOn ? 'added to wishlist!' : 'removed from wishlist'}`;
      showToastMessage({ type: AlertType.Success, title: 'Saved', message });
    } else {
      showToastMessage({ type: AlertType.Error, title: 'Error', message: failure?.message });
    }
  });
}

/** Where a restaurant is by now, and where it isn't. */
function halfDone(isOn: boolean, isOnWishlist: boolean, list: string): string {
  // The part that worked comes first. A save that only the list took reads “is in “Best buns”, but
  // not on your wishlist”; a removal that only the wishlist took reads “left your wishlist, but
  // not “Best buns””.
  const places = isOn ? ['on your wishlist', `in “${list}”`] : ['your wishlist', `“${list}”`];
  const [done, missing] = isOnWishlist ? places : [...places].reverse();
  return `${isOn ? 'is' : 'left'} ${done}, but not ${missing}`;
}
