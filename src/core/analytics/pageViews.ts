import { keyValueStore } from '@/platform/keyValueStore';
import { cleverTap } from '@/platform/services/cleverTap';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { mixpanel } from '@/platform/services/mixpanel';
import { sessionRecorder } from '@/platform/services/sessionRecorder';
import { singular } from '@/platform/services/singular';

import { globalSession } from '../session/globalSession';
import { stack } from '../tables/routes';
import { combinedEvents, withUnderscores } from './combinedEvents';
import { MixpanelEvents } from './events';
import { EVENT_NAME_FOR_SCREEN_NAME, type PageName } from './pageNames';

export interface RouteRecord {
  name: string;
  params?: object;
}

/** A page must stay this long to count as viewed, so two views are never closer to each other. */
const SETTLED_MS = 500;

const HAS_EXPLORED_SOCIAL = 'hasExploredSocial';

/** These screens report their views to Mixpanel themselves, with more details. */
const toldByTheirScreens: readonly PageName[] = ['Follower list', 'List details', 'Social feed'];

const pageNames: { readonly [route: string]: PageName | undefined } = EVENT_NAME_FOR_SCREEN_NAME;

let pending: ReturnType<typeof setTimeout> | undefined;

/** Called on every change of route. Of a quick burst of changes only the last counts. */
export function combinedPageViewEvent(current: RouteRecord, previous?: RouteRecord): void {
  clearTimeout(pending);
  pending = setTimeout(() => {
    void reportSocialExplored(current, previous?.name);
    void reportPageView(current.name, previous?.name);
  }, SETTLED_MS);
}

async function reportPageView(route: string, previousRoute?: string): Promise<void> {
  const page = pageNames[route];
  if (!page) return;
  const event = MixpanelEvents.page_view;
  const properties = {
    Page_name: page,
    Page_source: previousRoute ? pageNames[previousRoute] : 'direct',
  };
  if (!toldByTheirScreens.includes(page)) mixpanel.track(event, properties);
  cleverTap.recordEvent(event, properties);
  if (!globalSession.AllowTracking) return;
  await firebaseAnalytics.logEvent(withUnderscores(event), properties);
  singular.eventWithArgs(event, properties);
  sessionRecorder.startScreen(route);
}

interface SocialParams {
  slug?: string;
  restaurantInfo?: {
    restaurantId?: number | string;
    merchantData?: { name?: string; merchant_id?: number | string };
  };
}

/** The first visit to the social side of the app is an event of its own, once per installation. */
async function reportSocialExplored(route: RouteRecord, previousRoute = 'direct'): Promise<void> {
  const isPost = route.name === stack.HORIZONTAL_FEED;
  if (!isPost && route.name !== stack.RESTAURANT_INFO) return;
  try {
    if (await keyValueStore.get(HAS_EXPLORED_SOCIAL)) return;
    const { slug, restaurantInfo } = (route.params ?? {}) as SocialParams;
    const merchant = restaurantInfo?.merchantData;
    void combinedEvents('social_explored', {
      Page_name: pageNames[route.name] ?? route.name,
      Page_source: pageNames[previousRoute] ?? previousRoute,
      ...(isPost
        ? { Slug: slug || '' }
        : {
            Restaurant_ID: restaurantInfo?.restaurantId || '',
            Restaurant_name: merchant?.name || '',
            Merchant_ID: merchant?.merchant_id || '',
          }),
    });
    await keyValueStore.set(HAS_EXPLORED_SOCIAL, 'true');
  } catch {
    // A store that can't be read or written costs one event, or sends it once more.
  }
}
