import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { platformName } from '@/platform/device';

import { readLatestBuild, type LatestBuild } from './types';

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
