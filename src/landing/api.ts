import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { platformName } from '@/platform/device';

import type { LatestBuild } from './types';

/** What the stores have to offer, or null when that can't be told. */
export async function fetchLatestBuild(): Promise<LatestBuild | null> {
  const { data } = await getRequestCall<Partial<LatestBuild>>(apiEndpoints.GET_APP_VERSION, {
    platform: platformName,
  });
  if (!data) return null;
  const { minimum_supported_version = '', current_version = '' } = data;
  return { minimum_supported_version, current_version };
}
