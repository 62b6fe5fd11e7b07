/*
 * Fetches pages of token transactions and the person's referral details. Each request gets a
 * reader for its answer, and callers must be ready for null.
 */
import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';

import {
  readTransactionPage,
  readUserReferral,
  type TokenTransactionPage,
  type UserReferral,
} from './types';

export async function fetchTransactions(
  page: number,
  signal: AbortSignal,
): Promise<TokenTransactionPage | null> {
  const { data } = await getRequestCall(
    apiEndpoints.TOKENS_TRANSACTIONS,
    { page_no: page },
    'v1/',
    { read: readTransactionPage, signal },
  );
  return data;
}

export async function fetchUserReferral(signal?: AbortSignal): Promise<UserReferral | null> {
  // Taken before the request goes out; what it returns is handed the follow marks once the answer
  // is in.
  const keep = expectMarks();
  const { data } = await getRequestCall(apiEndpoints.USER_REFERRAL, {}, 'v1/', {
    read: readUserReferral,
    signal,
  });
  // Without data this is undefined, and keep is called all the same.
  const people = data?.user_details.referred_friends.map(({ user_id: id, following }) => ({
    id,
    isFollowed: following,
  }));
  keep({ people });
  return data;
}
