import { strings } from '@/core/tables/strings';
import type { SocialApp } from '@/platform/installedApps/types';

export type ShareWay = 'copy' | SocialApp | 'more';

/** What the backend counts a link under. */
export type ShareChannel = 'copy' | 'whatsapp' | 'others' | 'other';

/** `icon` is the picture's key in the registry. */
export const shareOptions = {
  copy: { label: strings.lblCopyLink, icon: 'shareCopy', channel: 'copy' },
  instagram: { label: strings.lblInstagram, icon: 'shareInstaPost', channel: 'others' },
  facebook: { label: strings.lblFacebook, icon: 'shareFacebook', channel: 'others' },
  twitter: { label: 'X', icon: 'shareTwitter', channel: 'others' },
  whatsapp: {
    // Elsewhere the name ends a sentence.
    label: strings.lblWhatsapp.replace('.', ''),
    icon: 'shareWhatsapp',
    channel: 'whatsapp',
  },
  more: { label: strings.lblMore, icon: 'shareMore', channel: 'other' },
} as const satisfies Record<ShareWay, { label: string; icon: string; channel: ShareChannel }>;

const isKnown = (way: string): way is ShareWay => Object.hasOwn(shareOptions, way);

/** The ways to share, in the order in which they are offered. */
export const waysToShare = (installedApps: readonly string[], hasStory: boolean): ShareWay[] =>
  ['copy', ...installedApps, 'more']
    .filter(isKnown)
    .filter((way) => way !== 'instagram' || hasStory);
