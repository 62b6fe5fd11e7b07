/*
 * Runs the assembled store through its own actions and checks the state that results. The tests
 * share one store, so what one leaves behind is there for the next; several call `fillStore`
 * first. Where the point is how far an action reaches, a snapshot taken before the dispatch is
 * compared with the state after it, and `changedFields` names each difference as `reducer.field`.
 */
import { setActiveLocation, setActiveLocationObj } from './addressSlice';
import { resetReduxAfterPayment, setCart } from './cartSlice';
import { changedFields, fillStore, slices } from './fillStore';
import { setReastaurantFilters } from './filterSlice';
import { closeBottomBumper, resetHomeScreen, setBottomBumper } from './homeSlice';
import { setOrderSource } from './orderSourceSlice';
import { sessionEnded } from './sessionEnded';
import { store } from './store';
import { setSettings, setTokensData } from './tokenSlice';

const { dispatch, getState } = store;

test('every action reaches one slice only', () => {
  const types = Object.values(slices).flatMap(({ actions }) =>
    Object.values(actions).map(({ type }) => type),
  );
  // Reducers match an action by its type alone, so two slices with a `message/setCart` would both
  // answer it. A repeated type makes the set smaller than the list, and the lengths differ.
  expect(types).toHaveLength(new Set(types).size);
  expect([setCart.type, setTokensData.type, setOrderSource.type]).toEqual([
    'message/setCart',
    'token/setTokensData',
    'orderSource/setOrderSource',
  ]);
});

test('paying empties the order and keeps what belongs to the user', () => {
  const before = fillStore();
  dispatch(resetReduxAfterPayment());
  // Kept are the cart fields that the reset did not change. A new field of the cart slice that
  // survives payment has to be added to the list below.
  const kept = Object.keys(before.cartReducer).filter(
    (field) => !changedFields(before, getState()).includes(`cartReducer.${field}`),
  );
  expect(kept.sort()).toEqual([
    'favOnboarding',
    'forceLogin',
    'initPaymentEventData',
    'isProfileAwaited',
    'menuAttributes',
    'orderingType',
    'refreshCart',
    'staticUrl',
    'unreadNotificationCount',
    'userProfile',
  ]);
  expect(getState().cartReducer).toMatchObject({ cartId: null, activeMerchant: 0, cart: {} });
});

// ' 12.9 tokens' gives 12: the leading space is skipped and reading stops at the point. A missing
// total and a text without a number both give 0.
test('token totals are read as whole numbers, whatever comes', () => {
  dispatch(
    setTokensData({
      total_tokens: ' 12.9 tokens',
      total_earned_tokens: 150,
      total_redeemed_tokens: undefined,
      rupee_value_of_tokens: 'none',
    }),
  );
  expect(getState().tokenReducer).toMatchObject({
    tokens: 12,
    tokensEarned: 150,
    tokensRedeemed: 0,
    tokensValueInRupees: 0,
  });
  // The store outlives this test, so the totals are put back to 0.
  dispatch(sessionEnded('logout'));
});

test('token settings are found by their event; the last one counts', () => {
  const setting = { title: 'Likes', status: 'active', name: 'likes', eventsCount: 10 };
  const event = 'likes_milestone';
  dispatch(
    setSettings([
      { ...setting, event, tokens: 5 },
      { ...setting, event, tokens: 8 },
    ]),
  );
  expect(getState().tokenReducer.settings).toHaveLength(2);
  // Both settings stay in the list, but they share one key in the mapping, where 8 tokens replace
  // 5.
  expect(getState().tokenReducer.tokenEventMapping).toEqual({ [event]: { ...setting, tokens: 8 } });
});

test('a new active location makes the listings reload, a correction of it doesn’t', () => {
  const place = { lat: 19.07, lon: 72.87 };
  fillStore();
  const changes = () => getState().addressReducer.placeChanges;
  const before = changes();
  dispatch(setActiveLocationObj([{ ...place, serviceable: false }]));
  expect(changes()).toBe(before);
  dispatch(setActiveLocation([place]));
  expect(getState().addressReducer.activeLocation).toEqual([place]);
  const after = changes();
  expect(after).not.toBe(before);
  // A number that came again would leave the lists of the last person standing.
  dispatch(sessionEnded('logout'));
  expect(changes()).toBe(after);
});

test('the cuisine filter’s choices are kept at hand', () => {
  const options = [{ id: 4, name: 'Goan' }];
  const group = { name: '', filters: {} };
  const cuisines = () => getState().filterReducer.arrCuisines;
  dispatch(
    setReastaurantFilters([
      { ...group, id: 'mode' },
      { ...group, id: 'cuisines', options },
    ]),
  );
  expect(cuisines()).toEqual(options);
  dispatch(setReastaurantFilters([{ ...group, id: 'cuisines' }]));
  // A group without options empties the choices, so those of the earlier filters don't linger;
  // null does the same.
  expect(cuisines()).toEqual([]);
  dispatch(setReastaurantFilters(null));
  expect(cuisines()).toEqual([]);
});

test('the home slice’s two combined actions', () => {
  fillStore();
  dispatch(setBottomBumper(true));
  // Taken once the bumper is open, so that closing it counts as a change.
  const before = getState();
  dispatch(closeBottomBumper([{ redirect_url: { id: 3 } }]));
  dispatch(resetHomeScreen());
  expect(changedFields(before, getState())).toEqual(
    [
      'arrCategory',
      'banners',
      'bottomBumper',
      'bottomBumperItems',
      'categories',
      'cuisines',
      'filters',
      'restaurants',
    ].map((field) => `homeReducer.${field}`),
  );
});
