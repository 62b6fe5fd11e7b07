import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { listOf, or, record, text } from '@/core/net/records';
import {
  getRequestCall,
  requestCall,
  requestCallPut,
  type RequestOptions,
} from '@/core/net/requests';
import { isRefused } from '@/core/net/results';
import {
  readNudgeStatus,
  readSocialProfile,
  readUserInfo,
  type NudgeStatus,
  type SocialProfile,
  type UserInfo,
} from '@/core/store/types';
import { deviceId, platformName as platform } from '@/platform/device';

import {
  readCompletedProfile,
  savedProfileOf,
  type CodeCheck,
  type CodeRequest,
  type ProfileChange,
  type SaveOutcome,
  type SignUpDetails,
  type SignUpOutcome,
} from './types';

/** While a user signs up no token is stored yet, so the requests of that time name theirs. */
const withToken = (token?: string): RequestOptions =>
  token ? { headers: { Authorization: token } } : {};

export async function requestCode(mobile: string): Promise<CodeRequest> {
  const { status, message } = await requestCall(apiEndpoints.GENERATE_OTP, { mobile });
  if (status) return { kind: 'sent' };
  return message.status === 422 ? { kind: 'tooMany' } : { kind: 'failed', reason: message.message };
}

/** Takes the code to the backend, which answers the right one with the account of the number. */
export async function verifyCode(code: {
  mobile: string;
  otp: string;
  notification_token: string;
}): Promise<CodeCheck> {
  const { status, message, data } = await requestCall(
    apiEndpoints.VERIFY_OTP,
    { ...code, platform },
    'v1/',
    { read: readUserInfo },
  );
  if (status) return { kind: 'accepted', user: data };
  // Nobody is signed in yet, so a 401 is about the code.
  return isRefused(message) || message.status === 401
    ? { kind: 'refused' }
    : { kind: 'failed', reason: message.message };
}

export async function fetchUserInfo(token?: string): Promise<UserInfo | null> {
  const { data } = await getRequestCall(apiEndpoints.GET_USERINFO, {}, 'v1/', {
    ...withToken(token),
    read: readUserInfo,
  });
  return data;
}

export async function fetchSocialProfile(userId: number): Promise<SocialProfile | null> {
  const { data } = await getRequestCall(pathTo(apiEndpoints.USER_PROFILE, userId), {}, 'v1/', {
    read: readSocialProfile,
  });
  return data;
}

export async function fetchNudgeStatus(): Promise<NudgeStatus | null> {
  const { data } = await getRequestCall(apiEndpoints.NUDGE_BOTTOM_NAV, {}, 'v1/', {
    read: readNudgeStatus,
  });
  return data;
}

/** Nobody waits for it, and nothing depends on it. */
export async function registerDevice(token?: string): Promise<void> {
  const id = await deviceId().catch(() => '');
  await requestCall(
    apiEndpoints.SEND_DEVICE_TOKEN,
    { token: id, platform },
    'v1/',
    withToken(token),
  );
}

/** Where the backend sends push messages to; nowhere with an empty token. */
export async function sendPushToken(token: string): Promise<void> {
  await requestCall(apiEndpoints.UPDATE_TOKEN, {
    notification_token: token,
    platform,
  });
}

// Signing up and choosing a username

/** What the backend says to the username: each form has its own idea of which reply means "free". */
export async function askForUsername(
  userId: number,
  username: string,
  options: { token?: string; signal?: AbortSignal },
): Promise<unknown> {
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.USER_PROFILE, userId, 'username_availability'),
    { username },
    'v1/',
    { ...withToken(options.token), signal: options.signal },
  );
  return data;
}

/** Usernames made from a person's name, or null when none could be had. */
export async function fetchUsernameSuggestions(
  displayName: string,
  signal: AbortSignal,
): Promise<string[] | null> {
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.USER_PROFILE, 'auto_suggest_usernames'),
    { display_name: displayName },
    'v1/',
    { read: record({ usernames: listOf(text) }), signal },
  );
  return data?.usernames ?? null;
}

export async function completeProfile(
  details: SignUpDetails,
  token: string,
): Promise<SignUpOutcome> {
  const { status, message, data } = await requestCall(
    apiEndpoints.COMPLETE_PROFILE,
    details,
    'v1/',
    // Done is done, whatever the reply looks like.
    { ...withToken(token), read: or(readCompletedProfile, {}) },
  );
  if (status) {
    return {
      kind: 'completed',
      tokensEarned: data.tokens_earned ?? 0,
      referrer: data.followed_user ?? {},
    };
  }
  return message.status === 422
    ? { kind: 'refused', reason: message.data?.error_message ?? message.message }
    : { kind: 'failed', reason: message.message };
}

export async function saveProfile(userId: number, change: ProfileChange): Promise<SaveOutcome> {
  const { status, message, data } = await requestCallPut(
    pathTo(apiEndpoints.USER_PROFILE, userId),
    change,
    'v1/',
    { read: savedProfileOf(userId) },
  );
  return status ? { isSaved: true, profile: data } : { isSaved: false, reason: message };
}
