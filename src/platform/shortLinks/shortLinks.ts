import { config } from '../config';
import { appAddresses } from '../links/appAddresses';
import { untilAborted } from '../untilAborted';

interface ShortLinkRequest {
  /** The long address that the short one leads to, with all its values encoded. */
  link: string;
  /** Where a phone without the app goes. Left out: to the long address. */
  fallback?: { android: string; ios: string };
  /** Leads on without a page in between that asks whether to open the app. */
  forcedRedirect?: boolean;
  /** The shortest kind of ending. Otherwise the service chooses. */
  shortSuffix?: boolean;
}

const TIMEOUT_MS = 10_000;

/**
 * Firebase, which issued the app's short links, has closed that service. A successor that takes the
 * same request goes into the build's settings; without one, and in a browser, the long address
 * serves. Rejects when the service gives no link.
 */
export async function createShortLink(request: ShortLinkRequest): Promise<string> {
  if (!config.SHORT_LINK_SERVICE) return request.link;

  const { packageName } = appAddresses;
  const fallback = request.fallback ?? { android: request.link, ios: request.link };
  const giveUp = new AbortController();
  const timer = setTimeout(() => giveUp.abort(), TIMEOUT_MS);
  try {
    const reply = await fetch(config.SHORT_LINK_SERVICE, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      signal: giveUp.signal,
      body: JSON.stringify({
        dynamicLinkInfo: {
          domainUriPrefix: config.SHORT_LINK_DOMAIN,
          link: request.link,
          androidInfo: { androidPackageName: packageName, androidFallbackLink: fallback.android },
          iosInfo: {
            iosBundleId: packageName,
            iosAppStoreId: config.APP_STORE_ID,
            iosFallbackLink: fallback.ios,
          },
          ...(request.forcedRedirect && { navigationInfo: { enableForcedRedirect: true } }),
        },
        ...(request.shortSuffix && { suffix: { option: 'SHORT' } }),
      }),
    });
    const { shortLink }: { shortLink?: string } = await untilAborted(giveUp.signal, reply.json());
    if (!reply.ok || !shortLink) throw new Error(`No short link (${reply.status})`);
    return shortLink;
  } finally {
    clearTimeout(timer);
  }
}
