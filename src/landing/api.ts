import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { globalSession } from '@/core/session/globalSession';
import { expectPosts } from '@/feed/postRecords';
import { platformName } from '@/platform/device';

import {
  readJoinedFriends,
  readLandingContents,
  readLatestBuild,
  type JoinedFriends,
  type LandingContents,
  type LatestBuild,
} from './types';

/** The versions that the backend knows, or null without an answer. */
export async function fetchLatestBuild(): Promise<LatestBuild | null> {
  const { data } = await getRequestCall(
    apiEndpoints.GET_APP_VERSION,
    { platform: platformName },
    'v1/',
    { read: readLatestBuild },
  );
  return data;
}

/** What the community around the active location has to offer, or null when it can't be had. */
export async function fetchLandingContents(signal: AbortSignal): Promise<LandingContents | null> {
  const keep = expectPosts();
  const { latitude: lat, longitude: lon } = globalSession;
  const { data } = await getRequestCall(apiEndpoints.LANDING_PAGE_CONTENTS, { lat, lon }, 'v2/', {
    read: readLandingContents,
    signal,
  });
  // The feed begins with the one that somebody opens.
  if (data && !signal.aborted) keep(data.latest_buzz);
  return data;
}

export async function fetchJoinedFriends(): Promise<JoinedFriends | null> {
  const { data } = await getRequestCall(apiEndpoints.LATEST_FRIENDS_JOINED, {}, 'v1/', {
    read: readJoinedFriends,
  });
  return data;
}
