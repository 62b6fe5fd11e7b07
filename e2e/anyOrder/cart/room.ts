import { applyOffer, removeOffer } from '@/cart/cartOffers';
import { readCart, type CartInfo } from '@/cart/cartTypes';
import { cartSettled } from '@/cart/changeCart';
import { addDish, takeOneAway } from '@/cart/changeDishes';
import { dishMark, orderedLinesOf, orderedOf, unitsOf } from '@/cart/dishCounts';
import { refreshCart } from '@/cart/refreshCart';
import { CART_OPENS_AFTER_MS, takeUpCart } from '@/cart/takeUpCart';
import { wishes } from '@/cart/wishes';
import { wishFor } from '@/cart/wishFor';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { answerRequests } from '@/core/net/testBackend';
import { forgetCart } from '@/core/session/merchantCarts';
import { endSession } from '@/core/session/sessionEnd';
import { storeToken } from '@/core/session/tokenStorage';
import { resetReduxAfterPayment, setOrderingType, setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { setShouldRedeemTokens } from '@/core/store/tokenSlice';
import type { OrderingType } from '@/core/store/types';
import { formatIndianTime } from '@/core/util/dates';
import { toasts } from '@/core/util/toast';
import { changeActiveLocation } from '@/location/activeLocation';
import { presentSlot } from '@/menu/slots/presentSlot';
import { keyValueStore } from '@/platform/keyValueStore';

import { findRestaurant } from '../../../sandbox/data/restaurants';
import { addresses as savedAddresses } from '../../../sandbox/features/addresses';
import { cartOffers } from '../../../sandbox/features/cartOffers';
import { carts } from '../../../sandbox/features/carts';
import { listings } from '../../../sandbox/features/listings';
import { menus } from '../../../sandbox/features/menus';
import { orders } from '../../../sandbox/features/orders';
import { preOrders } from '../../../sandbox/features/preOrders';
import { dishesOf } from '../../../sandbox/rules/cart/dishes';
import { openBackend } from '../openBackend';
import { pass, rest, stopClock } from '../time';
import { createNetwork, gistOf, type Kind } from './network';
import { menu, renderPages, type Page } from './pages';
import { createStory } from './story';

/**
 * For tests: a menu and its cart as they run in the app, with nothing drawn, the sandbox behind them, and a
 * clock that jumps from one event to the next.
 */

const NOON = Date.parse('2027-03-05T12:30:00+05:30');
const TODAY = 'March 05 (Friday)';
/** Delivers, lets people pick up, and takes orders for later. */
const RESTAURANT = 1208;
/** Delivers and lets people pick up, too. */
const ELSEWHERE = 1205;

/** How things are when a story begins. */
interface Setting {
  /** Requests whose answers take seconds. */
  slow: readonly Kind[];
  /** The other phone has begun a cart. */
  hasCart: boolean;
}

const FEATURES = [savedAddresses, cartOffers, carts, listings, menus, orders, preOrders];

const slotOf = ({ schedule_time: time }: Partial<CartInfo>): string | null =>
  time ? formatIndianTime(time, 'hh:mm A') : null;

function slotShown(): string | null {
  const slot = presentSlot();
  if (slot?.strDate !== undefined) return slot.strTime.id;
  return slot && slotOf(store.getState().cartReducer.cart);
}

export async function openRoom() {
  const { world, answer } = await openBackend(FEATURES, NOON);
  const priya = world.people.find(({ mobile }) => mobile === '9876543210')!;
  const token = world.tokenOf(priya);
  const addresses = priya.addresses.map(({ id, lat, lon, house }) => ({ id, lat, lon, house }));
  const dishes = dishesOf(findRestaurant(RESTAURANT)!)
    .filter(({ options, hours, price }) => !Object.keys(options).length && !hours && price > 150)
    .map(({ id }) => id);

  const story = createStory(NOON);
  let faults: string[] = [];
  /** The other phone has done something, which shows at the next visit. */
  let hasNews = false;

  const state = () => store.getState().cartReducer;
  const network = createNetwork(answer, story.note);
  const cartsThere = () => [...world.carts.values()];
  const askAsOther = async (path: string, body: object) =>
    (await answer({ method: 'post', path, token, body: { merchant_id: RESTAURANT, ...body } }))
      .body;

  async function changeAsOther(change: object): Promise<boolean> {
    const id = cartsThere().at(-1)?.id;
    if (id === undefined) return false;
    const body = { merchant_id: RESTAURANT, cart_id: id, ...change };
    await answer({ method: 'put', path: `/v1/carts/${id}`, token, body });
    hasNews = true;
    return true;
  }

  function order(): void {
    world.carts.clear();
    story.order();
  }

  stopClock(NOON);
  answerRequests(network.reply);
  toasts.listen(({ message, title }) => story.tell(message || title || ''));
  renderPages();
  // From here on React works when it likes to, as in the app.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });

  const room = {
    note: story.note,
    pass,
    page: () => navigationRef.getCurrentRoute()!.name as Page,
    isElsewhere: () => menu().current().merchantId === ELSEWHERE,
    hasMenu: () => menu().current().menu !== undefined,
    mode: () => menu().current().mode,
    hasDishes: () => (state().cart.item_count ?? 0) > 0,
    hasSlot: () => presentSlot() !== null,
    shownOf: (dish: number) =>
      orderedOf(state().cart, dishes[dish]!) +
      (state().underWay[dishMark(dishes[dish]!)]?.ahead ?? 0),

    /** Priya opens a menu, with nothing left of the story before. */
    async enter(setting: Setting): Promise<void> {
      // Stand-ins remember each call.
      jest.clearAllMocks();
      network.calm();
      navigationRef.reset({ index: 0, routes: [{ name: 'Home' }] });
      await rest();
      endSession();
      await keyValueStore.clear();
      world.carts.clear();
      world.destinations.clear();
      store.dispatch(resetReduxAfterPayment());
      store.dispatch(setOrderingType('delivery'));
      store.dispatch(setShouldRedeemTokens(true));
      store.dispatch(setUserProfile({ id: priya.id }));
      await storeToken(priya.id, token);
      await rest();
      jest.setSystemTime(NOON);
      world.clock.set(NOON, false);
      network.calm(setting.slow);
      story.begin();
      [faults, hasNews] = [[], false];
      story.wish('mode', 'delivery');
      room.deliverTo(0);
      if (setting.hasCart) await room.other.add();
      story.note(
        `slow: ${setting.slow.join(', ') || 'nothing'}${setting.hasCart ? '; a cart with dish 1' : ''}`,
      );
      room.openMenu();
      await pass(100);
    },

    openMenu(): void {
      hasNews = false;
      navigate('RestaurantsDetails', { merchantId: RESTAURANT });
    },
    hasCartThere: () => cartsThere().some(({ lines }) => lines.length > 0),
    /** As its strip of open orders does. */
    async openCartOfHome(): Promise<void> {
      const { id, orderType } = cartsThere().findLast(({ lines }) => lines.length > 0)!;
      // The last press may be on its way to this very cart.
      const isOwed = wishes.current().some(({ kind, cartId }) => kind === 'mode' && cartId === id);
      if (!isOwed) story.wish('mode', orderType);
      void takeUpCart({ id, merchant_id: RESTAURANT, ordering_type: orderType });
      await pass(CART_OPENS_AFTER_MS);
      navigate('CartScreen');
    },
    openOtherMenu: () => navigate('RestaurantsDetails', { merchantId: ELSEWHERE }),
    goHome: () => navigate('Home'),
    openCart: () => navigate('CartScreen'),
    closeCart: () => navigate('RestaurantsDetails', { merchantId: RESTAURANT, source: 'Cart' }),

    add: (dish: number) =>
      void story.press(dish, 1, addDish({ itemId: dishes[dish]! }, { countsAtOnce: true })),
    takeAway: (dish: number) =>
      void story.press(
        dish,
        -1,
        takeOneAway(dishes[dish]!, (now) => orderedLinesOf(now, dishes[dish]!)[0]),
      ),
    chooseMode(mode: OrderingType): void {
      story.wish('mode', mode);
      menu().chooseMode(mode);
    },
    chooseSlot(time: string | null): void {
      story.wish('slot', time);
      if (time === null) menu().pressClock();
      else menu().chooseSlot(time, TODAY);
    },
    writeNote(text: string): void {
      story.wish('note', text);
      void wishFor('note', text);
    },
    deliverTo(index: number): void {
      story.wish('address', addresses[index]!.id);
      changeActiveLocation(addresses[index]!, 'delivery');
    },
    switchTokens: () =>
      store.dispatch(setShouldRedeemTokens(!store.getState().tokenReducer.shouldRedeemTokens)),
    /** What PAY waits for. Once that is well, the cart has all that was wished before the press. */
    async pay(): Promise<void> {
      const at = Date.now();
      if (!(await cartSettled(refreshCart))) return story.note('  the press of PAY ends');
      const cart = state().cart;
      const has = { mode: cart.ordering_type, slot: slotOf(cart), note: cart.cooking_instructions };
      faults.push(...story.missing(has, at).map((what) => `At PAY: ${what}`));
      // Nobody presses anything while they pay.
      if (room.page() !== 'CartScreen' || story.isUnderWay()) return;
      story.note('  it is ordered');
      order();
      story.wish('slot', null);
      await forgetCart(RESTAURANT, state().cartId!);
      store.dispatch(resetReduxAfterPayment());
      navigate('Home');
    },
    applyCoupon: () => void applyOffer({ code: 'TREAT40' }),
    removeCoupon: () => void removeOffer(),

    other: {
      async add(): Promise<void> {
        const cart_id = cartsThere().at(-1)?.id ?? null;
        await askAsOther('/v1/carts/add', { cart_id, id: dishes[1], quantity: 1 });
        story.addElsewhere(1);
        hasNews = true;
      },
      /** From here on either mode is right, as long as everybody has the same. */
      async switchMode(): Promise<void> {
        const mode = cartsThere().at(-1)?.orderType === 'delivery' ? 'take_away' : 'delivery';
        if (await changeAsOther({ ordering_type: mode, order_type: mode })) story.forget('mode');
      },
      async writeNote(cooking_instructions: string): Promise<void> {
        if (await changeAsOther({ cooking_instructions })) story.forget('note');
      },
      order(): void {
        if (cartsThere().length === 0) return;
        order();
        hasNews = true;
      },
    },

    meet: network.meet,

    /** Once all is at rest and the network is well, the cart page is looked at, as before each payment. */
    async expectAgreement(): Promise<void> {
      await rest();
      story.note('— at rest');
      network.calm();
      const isOld = hasNews || (!room.hasDishes() && !story.hasDishes());
      if (
        room.page() === 'Home' ||
        (room.page() === 'RestaurantsDetails' && (isOld || room.isElsewhere()))
      ) {
        room.goHome();
        await rest();
        room.openMenu();
        await rest();
      }
      if (room.page() === 'CartScreen') void refreshCart();
      else if (room.hasDishes()) room.openCart();
      await rest();

      const { cart, cartId } = state();
      faults.push(...story.wrongDishes(dishes.map((dish) => unitsOf(cart, dish))));
      const kept = world.carts.get(Number(cartId));
      if (kept && kept.lines.length > 0) {
        const there = readCart(await askAsOther('/v1/carts/info', { cart_id: cartId }))!;
        if (gistOf(cart) !== gistOf(there)) {
          faults.push(`The page shows ${gistOf(cart)}, the backend has ${gistOf(there)}.`);
        }
        const has = { mode: kept.orderType, slot: slotOf(there), note: kept.instructions };
        const isDelivered = kept.orderType === 'delivery';
        faults.push(...story.missing({ ...has, ...(isDelivered && { address: kept.addressId }) }));
        const shown = { mode: state().orderingType, slot: slotShown() };
        const { mode, slot } = has;
        if (shown.mode !== mode || shown.slot !== slot) {
          faults.push(`The menu shows ${JSON.stringify(shown)}, the cart has ${mode}, ${slot}.`);
        }
        const redeems = store.getState().tokenReducer.shouldRedeemTokens;
        if (kept.redeemsTokens !== redeems)
          faults.push(`The switch for tokens is ${redeems}, the cart’s isn’t.`);
      }
      if (faults.length > 0) throw new Error([...faults, ...story.lines()].join('\n'));
    },
  };
  return room;
}

export type Room = Awaited<ReturnType<typeof openRoom>>;
