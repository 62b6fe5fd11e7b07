import { apiEndpoints } from './endpoints';
import { getRequestCall, requestCallPut } from './requests';

/** Nothing uses it: the queue for the social side, from before it was open to all. */

/** Null when it can't be found out. */
export async function getUserSocialStatus(): Promise<unknown> {
  return (await getRequestCall(apiEndpoints.USER_SOCIAL_STATUS)).data;
}

export async function onJoinWaitList(): Promise<unknown> {
  const { status } = await requestCallPut(apiEndpoints.JOIN_WAIT_LIST);
  return status ? getUserSocialStatus() : null;
}
