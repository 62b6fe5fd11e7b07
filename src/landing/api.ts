import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { expectPosts } from '@/feed/postRecords';
import { platformName } from '@/platform/device';

import { fetchContents } from './contentsAhead';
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
  const contents = readLandingContents(await fetchContents(signal));
  // The feed begins with the one that somebody opens.
  if (contents && !signal.aborted) keep(contents.latest_buzz);
  return contents ?? null;
}

export async function fetchJoinedFriends(): Promise<JoinedFriends | null> {
  const { data } = await getRequestCall(apiEndpoints.LATEST_FRIENDS_JOINED, {}, 'v1/', {
    read: readJoinedFriends,
  });
  return data;
}
