import { fetchMissingProfile } from '@/auth/session';
import { afterReplies } from '@/core/net/afterReplies';
import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { setStaticUrl } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { readStaticUrls } from '@/core/store/types';
import { tokenService } from '@/core/tokens/tokenService';

import { loadFilters } from '../startUp/loadFilters';

async function fetchStaticUrls(): Promise<void> {
  const { data } = await getRequestCall(apiEndpoints.STATIC_URL, {}, 'v1/', {
    read: readStaticUrls,
  });
  if (data) store.dispatch(setStaticUrl(data));
}

const facts = [
  {
    isMissing: () => Object.keys(store.getState().cartReducer.staticUrl).length === 0,
    fetch: fetchStaticUrls,
  },
  {
    // A sign-out forgets them.
    isMissing: () => store.getState().tokenReducer.settings.length === 0,
    fetch: tokenService.fetchTokenSettings,
  },
  {
    isMissing: () => store.getState().filterReducer.reastaurantFilters.length === 0,
    fetch: loadFilters,
  },
];
const asked = new Set<(typeof facts)[number]>();

function fetchMissingFacts(): void {
  for (const fact of facts) {
    if (asked.has(fact) || !fact.isMissing()) continue;
    asked.add(fact);
    void fact.fetch().finally(() => asked.delete(fact));
  }
}

let callOff = (): void => undefined;

/**
 * Asks for what a run needs once and hasn't got: who uses the app, the addresses of its pages of help,
 * how tokens are earned, the cuisines. An app that began without a connection would do without them for days.
 */
export function fetchMissing(): void {
  fetchMissingProfile();
  callOff();
  callOff = afterReplies(fetchMissingFacts);
}
