import { setInstalledApps } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import { isAppInstalled } from '@/platform/installedApps/installedApps';
import type { SocialApp } from '@/platform/installedApps/types';

const SOCIAL_APPS: readonly SocialApp[] = ['instagram', 'facebook', 'twitter', 'whatsapp'];

/** The social apps on this device, in the order in which they are offered for sharing. */
export async function checkInstalledApps(): Promise<SocialApp[]> {
  const installed = await Promise.all(SOCIAL_APPS.map(isAppInstalled));
  return SOCIAL_APPS.filter((_, index) => installed[index]);
}

/** Keeps the answer for the screens that share. */
export async function rememberInstalledApps(): Promise<void> {
  store.dispatch(setInstalledApps(await checkInstalledApps().catch(() => [])));
}
