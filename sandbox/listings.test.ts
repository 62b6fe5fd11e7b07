/*
 * Runs the restaurant listing through a sandbox opened for each test, often with the clock set to
 * a chosen moment in India. Most tests collect a whole listing with allPages and then check a rule
 * over all its restaurants; the others look at one page, one restaurant or the slots. Expected
 * values lean on the seeded restaurants, so a change to their hours, places or cuisines can break
 * a test here.
 */
import type { SlotDay } from '@/listings/slots/fetchSlotDays';

import { restaurants } from './data/restaurants';
import type { Page } from './rules/restaurants/listing';
import type { Merchant } from './rules/restaurants/merchants';
import { openSandbox } from './testing';

/**
 * Begins without an ampersand, so it has to come first in a query string.
 */
const HERE = 'lat=12.9716&lon=77.5946';

/**
 * Walks from page 1 until a reply says that none follows, and joins the restaurants in the order
 * they came. The nudge card is dropped because it has no merchant fields.
 */
async function allPages(get: (url: string) => Promise<Page>, query: string) {
  const merchants: Merchant[] = [];
  for (let page = 1; ; page++) {
    const reply = await get(`/v1/listings?${query}&page_no=${page}`);
    merchants.push(
      ...reply.merchants.filter((one): one is Merchant => one.id !== 'ask_recco_nudge'),
    );
    expect(reply.current_page).toBe(page);
    if (!reply.has_next_page) return merchants;
    // Reached only when another page follows, so the last page may be shorter. It counts the raw
    // reply, nudge card included.
    expect(reply.merchants.length).toBeGreaterThanOrEqual(10);
  }
}

test('filters, sort and pages work together', async () => {
  const { get } = await openSandbox();
  const all = await allPages(get, `${HERE}&order_type=delivery&ask_recco_nudge=true`);
  expect(all.length).toBeGreaterThan(100);
  // Pages that overlapped would bring a restaurant twice and make the set smaller than the list.
  expect(new Set(all.map(({ id }) => id)).size).toBe(all.length);

  const { filters } = await get<{
    filters: { id: string; options?: { id: number; name: string }[] }[];
  }>('/v1/listings/sorts_and_filters');
  const options = filters.find(({ id }) => id === 'cuisines')!.options!;
  const [biryani, pizza] = ['Biryani', 'Pizza'].map(
    (name) => options.find((one) => one.name === name)!.id,
  );
  // The two cuisines widen each other, as one of them is enough, while the offer filter narrows
  // the result further.
  const narrow = `${HERE}&order_type=take_away&cuisines[]=${biryani}&cuisines[]=${pizza}&has_offers=true&sort_by=distance`;
  const some = await allPages(get, narrow);
  expect(some.length).toBeGreaterThan(1);
  for (const merchant of some) {
    expect(merchant.cuisines.some((name) => name === 'Biryani' || name === 'Pizza')).toBe(true);
    expect(merchant.offer_display_title).not.toBe('');
  }
  const distances = some.map(({ distance }) => distance);
  // Sorting works in place, so it needs a copy: without one the list would be compared with itself
  // and always pass.
  expect(distances).toEqual([...distances].sort((a, b) => a! - b!));
  // A banner writes its list with commas.
  expect(
    await allPages(get, narrow.replace(/cuisines.*?&has/, `cuisines=${biryani},${pizza}&has`)),
  ).toEqual(some);
});

test('every state of a restaurant card occurs near the usual place', async () => {
  const { get } = await openSandbox();
  const all = await allPages(get, `${HERE}&order_type=delivery`);
  const states: Record<string, (merchant: Merchant) => boolean> = {
    orderable: (one) => one.currently_available,
    closed: (one) => !one.open_now && one.next_open_time !== '',
    'open, but taking no orders': (one) => one.open_now && !one.on_demand && !one.is_pre_order,
    'pre-order only': (one) => one.open_now && one.pre_order_only,
    'too far': (one) => !one.delivery_possible,
    'short of riders': (one) =>
      one.delivery_possible && !one.serviceable_after_delivery_radius_limit,
    'with the promise': (one) => one.morsle_exclusive,
    'with free delivery': (one) => one.has_free_delivery_offer,
  };
  // Keeps the names of the states that no restaurant is in, so a failure tells which card is
  // missing from the seed.
  expect(Object.keys(states).filter((name) => !all.some(states[name]!))).toEqual([]);
});

// Each row holds a label, a query, a time of day in India and the type of the expected message.
// Only the night row leaves the time at 03:00; the others ask at lunchtime, so that the hour can't
// be the reason.
test.each([
  ['a city without restaurants', 'lat=28.6315&lon=77.2167', '12:30', 'location_not_serviciable'],
  [
    'a suburb out of everybody’s reach',
    'lat=13.2437&lon=77.7172',
    '12:30',
    'location_not_serviciable',
  ],
  ['the middle of the night', HERE, '03:00', 'late_night_delivery_disabled'],
  ['filters that nothing passes', `${HERE}&search_query=zzz`, '12:30', 'no_results'],
])('an empty listing says why: %s', async (_case, query, time, type) => {
  const { get } = await openSandbox({ now: Date.parse(`2027-03-05T${time}:00+05:30`) });
  const page = await get<Page>(`/v1/listings?${query}&page_no=1&order_type=delivery`);
  expect(page).toMatchObject({ merchants: [], has_next_page: false, zero_state_message: { type } });
});

test('slots begin an hour from now, and only restaurants open at the slot remain', async () => {
  const { get } = await openSandbox({ now: Date.parse('2027-03-05T21:10:00+05:30') });
  const [today, tomorrow] = await get<SlotDay[]>('/v1/listings/date_and_time_slots');
  const active = today!.time_slots.filter((slot) => slot.active).map(({ id }) => id);
  // An hour after 9:10 PM is 10:10 PM, so 10:30 PM is the first slot that can be had, and on this
  // day also the last.
  expect([today!.id, active]).toEqual(['March 05 (Friday)', ['10:30 PM']]);
  expect([tomorrow!.id, tomorrow!.time_slots[0]]).toEqual([
    'March 06 (Saturday)',
    { id: '08:00 AM', title: '08:00 AM', active: true },
  ]);

  // The day comes before the month: this is 6 March at eight. Encoding matters, since a bare plus
  // sign in a query is read as a space.
  const slot = encodeURIComponent('06/03/2027 08:00 +530');
  const early = await allPages(get, `${HERE}&order_type=delivery&pre_order_start_time=${slot}`);
  expect(early.length).toBeGreaterThan(0);
  expect(early.every((merchant) => merchant.is_pre_order)).toBe(true);
  expect(early.some((merchant) => merchant.cuisines.includes('Kebabs'))).toBe(false);
});

test('a wish from 10 PM on ends after midnight', async () => {
  const { get } = await openSandbox({ now: Date.parse('2027-03-05T12:30:00+05:30') });
  // Shifts count minutes from midnight: 23 * 60 is 1380, so this finds a kitchen that closes after
  // 11 PM.
  const late = restaurants.find(
    ({ takesPreOrder, shifts }) => takesPreOrder && shifts.some(([, end]) => end > 23 * 60),
  )!;
  // The end, 00:00, is a smaller time than the start, 22:00. Read as the same day the window would
  // be empty, so it has to reach into the next one.
  const wish = `merchant_id=${late.id}&order_day=05%20March&start_time=22:00&end_time=00:00`;
  expect(await get(`/v1/listings/pre_order_slot_between_time_for_day?${wish}`)).toEqual({
    order_day: '2027-03-05',
    slot: { id: '10:00 PM', name: '10:00 PM' },
  });
});

test('nobody is told how long it takes to another town', async () => {
  const { get } = await openSandbox();
  const mumbai = restaurants.find(({ locality }) => locality.city === 'Mumbai')!;
  expect(await get(`/v1/listings/${mumbai.id}?${HERE}`)).toMatchObject({
    delivery_time: null,
    delivery_distance: null,
  });
  const all = await allPages(get, `${HERE}&order_type=delivery&sort_by=delivery_time`);
  expect(all.some((one) => one.delivery_time === null)).toBe(true);
  expect(all.every((one) => one.delivery_possible === (one.delivery_time !== null))).toBe(true);
  // A missing time counts as infinite, so those restaurants must come last. Two of them subtract
  // to NaN, which sort treats as equal.
  const times = all.map((one) => one.delivery_time ?? Infinity);
  expect(times).toEqual([...times].sort((a, b) => a - b));
});

test('who is closed now but open at the slot ranks as high as anybody', async () => {
  const { get } = await openSandbox({ now: Date.parse('2027-03-05T16:30:00+05:30') });
  const slot = encodeURIComponent('05/03/2027 20:00 +530');
  const page = await get<Page>(
    `/v1/listings?${HERE}&order_type=take_away&pre_order_start_time=${slot}&page_no=1`,
  );
  const isOpen = page.merchants.map((one) => one.id !== 'ask_recco_nudge' && one.open_now);
  // Both values have to turn up among the first five: at 4:30 PM some of them are closed, yet the
  // 8 PM slot ranks them alongside open ones.
  expect(new Set(isOpen.slice(0, 5))).toEqual(new Set([true, false]));
});

test('after midnight the evening before still counts', async () => {
  const { get } = await openSandbox({ now: Date.parse('2027-03-06T00:45:00+05:30') });
  const all = await allPages(get, `${HERE}&order_type=delivery&open_now=true`);
  expect(all.length).toBeGreaterThan(0);
  // At 00:45 on Saturday, whoever is open is still in Friday's shift. An empty next_open_time
  // shows that the card doesn't call them closed.
  expect(all.every((merchant) => merchant.next_open_time === '')).toBe(true);
});
