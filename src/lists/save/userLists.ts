/*
 * Asks the backend for the lists that suit an action and hands their marks on. A failure is told
 * to the user here, so a caller that gets null only has to stop.
 */
import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import type { StandingSave } from '@/core/store/socialTypes';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';
import { postMarks } from '@/feed/postMarks';
import { idsOfTarget } from '@/listings/idsOfTarget';

import { readUserLists, type UserLists } from '../types';

/** The lists that a restaurant can join, or those that it can be taken out of. */
export async function fetchUserLists({
  action,
  restaurant,
}: StandingSave): Promise<UserLists | null> {
  // Only Unsave narrows the request to one restaurant, by the merchant's id if there is no other.
  // For Save and Track the spread of `false` adds nothing.
  const { restaurant_id, merchant_id } = idsOfTarget(restaurant);
  const keep = expectMarks();
  const { data, message } = await getRequestCall(
    apiEndpoints.GET_LIST,
    {
      list_type: action === 'Track' ? 'been_to' : 'wishlist',
      ...(action === 'Unsave' && (restaurant_id ? { restaurant_id } : { merchant_id })),
    },
    'v1/',
    { read: readUserLists },
  );
  if (data) keep(postMarks(data.lists));
  else showToastMessage({ type: AlertType.Error, message: message.message });
  return data;
}
