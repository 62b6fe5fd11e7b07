import './phone';
import '../../index';
import { StackActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { AppRegistry } from 'react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { resetAppStack, resetRoot } from '@/core/navigation/resetAppStack';

import services from '../../react-native.config';
import { findParams } from './params';
import { press, see, settle, shownTexts, type, until } from './screen';

// Without a cache, all code is translated first.
jest.setTimeout(300_000);

/**
 * The faults are copied and cleared before the check, so that those of one test don't fail the
 * next one too.
 */
function expectNoFaults(): void {
  const found = [...outside.faults];
  outside.faults.clear();
  expect(found).toEqual([]);
}

/**
 * Ends only when the payment line shows, so a caller can pay or leave at once.
 */
async function fillCart(): Promise<void> {
  await press('FOOD');
  await press('Search for dishes and restaurants');
  await type('Search for dishes and restaurants', 'Bellandur Bengali Kitchen');
  await press('Bellandur Bengali Kitchen Restaurant');
  await press('Add Kosha Mangsho');
  await press(/VIEW CART/);
  await see(/^Pay using priya.menon/);
}

test('from the first start to a paid order', async () => {
  AppRegistry.runApplication('main', { rootTag: 1, initialProps: {} });
  await press('GET STARTED');
  await type('Mobile Number', '9876543210');
  await press('GET OTP');
  await type('Six-digit code', '123456');
  await press('VERIFY OTP');
  await press('ENABLE LOCATION');
  await fillCart();
  await press(/^PAY ₹/);
  await see('AWESOMESAUCE!');
  expectNoFaults();
});

test('the packages of outside services load', async () => {
  // The app goes on without one that fails, and so would the other tests.
  for (const name of Object.keys(services.dependencies)) await import(name);
});

/**
 * A partial state may lack `routeNames` and `index`, hence the fallbacks in `look`.
 */
type State = NavigationState | PartialState<NavigationState>;

/** The routes that are open, one in the other, and those that the innermost navigator knows. */
function look() {
  const open: string[] = [];
  let known: string[] = [];
  // Follows the current route of each navigator down to one without a state of its own. `known` is
  // overwritten at each level, so the names of the innermost navigator are what is left.
  let state: State | undefined = navigationRef.getRootState();
  while (state) {
    known = state.routeNames ?? [];
    const route: State['routes'][number] = state.routes[state.index ?? 0]!;
    open.push(route.name);
    state = route.state;
  }
  return { open, known };
}

test('every route opens', async () => {
  const params: Record<string, object> = await findParams();
  // Counted as open from the start, so that the walk never asks for it.
  const opened = new Set(['Splash']);
  // Routes that open by other ways, such as while the cart is filled, are noted too, and `openAll`
  // then skips them. The set is shared by all its rounds.
  navigationRef.addListener('state', () => look().open.forEach((name) => opened.add(name)));

  const openAll = async () => {
    await settle('The first page');
    // The names are read once, before the first route opens and changes what `look` finds.
    for (const name of look().known) {
      if (opened.has(name)) continue;
      navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params: params[name] } });
      await until(
        () => opened.has(name),
        () => `${name} does not open`,
      );
      // Waits for replies first, since a page can fail after it has opened. A failure is noted
      // under the route's name and the walk goes on, so one run tells of all of them.
      await settle(name);
      if (shownTexts().includes('This page could not be loaded.'))
        outside.faults.add(`${name} fails`);
      navigationRef.dispatch(StackActions.popToTop());
    }
  };

  // One round covers only the navigator that is innermost at its start. The rounds are therefore
  // repeated from the profile, after logging out, from the feed without a session, and from
  // `ZeroState`.
  resetAppStack();
  await fillCart();
  await openAll();
  await press('PROFILE');
  await openAll();

  navigate('SideBar');
  await press('Log out');
  await see('GET STARTED');
  await openAll();
  resetAppStack();
  await press('FEED');
  await see('Mobile Number');
  await openAll();
  resetRoot('ZeroState');
  await openAll();
  expectNoFaults();
});
