import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { platformName } from '@/platform/device';

import type { LatestBuild } from './types';

/** The versions that the backend knows, or null without an answer. */
export async function fetchLatestBuild(): Promise<LatestBuild | null> {
  const { data } = await getRequestCall<Partial<LatestBuild>>(apiEndpoints.GET_APP_VERSION, {
    platform: platformName,
  });
  if (!data) return null;
  const { minimum_supported_version = '', current_version = '' } = data;
  return { minimum_supported_version, current_version };
}
