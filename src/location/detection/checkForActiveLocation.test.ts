/*
 * Checks when the last run's place is asked about, one table row per reason for or against. Each
 * row fills the store with a link and a place, starts on Home and reports a route as having come
 * into view. The outcome is read from the navigation: the sheet's route if the question was put,
 * otherwise still Home.
 */
import { act } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { setDeepLinking } from '@/core/store/homeSlice';
import { sessionEnded } from '@/core/store/sessionEnded';
import { store } from '@/core/store/store';
import type { ActiveLocation, DeepLinkTarget } from '@/core/store/types';

import { changeActiveLocation } from '../activeLocation';
import { checkForActiveLocation } from './checkForActiveLocation';

const lastTime: ActiveLocation = { lat: 12.97, lon: 77.64, serviceable: true };
const toDish: DeepLinkTarget = { route: 'FoodTab', params: { page: 'RestaurantsDetails' } };
const toHome: DeepLinkTarget = { route: 'FoodTab', params: { page: 'Home' } };

interface Case {
  name: string;
  route?: string;
  /**
   * Left out, it becomes lastTime; null means that there is no place, since a parameter's default
   * replaces only undefined.
   */
  place?: ActiveLocation | null;
  link?: DeepLinkTarget;
  isAsked: boolean;
}

test.each<Case>([
  { name: 'on the way to an order', route: 'CartScreen', isAsked: true },
  { name: 'where nothing is ordered', route: 'Feed', isAsked: false },
  {
    name: 'where the app has found the person',
    place: { ...lastTime, isCurrentLocationServiceable: true },
    isAsked: false,
  },
  { name: 'before a link is followed', link: toDish, isAsked: false },
  { name: 'for a link to this very page', link: toHome, isAsked: true },
  { name: 'while the page leads on', place: { ...lastTime, serviceable: false }, isAsked: false },
  { name: 'when there is none', place: null, isAsked: false },
])(
  '$name, the last place is asked about: $isAsked',
  ({ route = 'Home', link, isAsked, place = lastTime }) => {
    store.dispatch(sessionEnded('logout'));
    store.dispatch(setDeepLinking(link ?? null));
    if (place) changeActiveLocation(place, 'restored');
    renderScreen({ Home: null, LocationUpdateModal: null });
    // The route is just handed over, not visited, so CartScreen and Feed needn't be registered
    // above.
    act(() => checkForActiveLocation(route));
    expect(navigationRef.getCurrentRoute()?.name).toBe(isAsked ? 'LocationUpdateModal' : 'Home');
  },
);
