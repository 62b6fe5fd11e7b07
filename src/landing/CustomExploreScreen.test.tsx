/*
 * Opens the page with different records in its link and checks what it shows and what it asks the
 * backend for. Each test goes through `open`, which answers every request with the same body and
 * hands back the query of the first one.
 */
import { screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';
import { answerRequests } from '@/core/net/testBackend';
import { strings } from '@/core/tables/strings';

import CustomExploreScreen from './CustomExploreScreen';
import { nothingHere } from './nothingHere';

const found = { merchants: [{ id: 1, name: 'Leaf Logic', distance: 2.5 }], has_next_page: false };

/**
 * `customInfo` is unknown on purpose: the tests also send what the route's type forbids.
 */
async function open(customInfo: unknown, body: object = found) {
  const requests = answerRequests(() => ({ status: 200, body }));
  renderScreen({ Home: null, CustomExploreScreen }, 'CustomExploreScreen', {
    customInfo: customInfo as object,
  });
  // Lets the request and the rendering after it finish before anything is looked up.
  await settle(20);
  return requests[0]!.query;
}

test('the record says what the page is called and which restaurants it lists', async () => {
  const query = await open({
    page_title: 'Eat clean',
    page_subtitle: 'Bowls and salads',
    filters: { order_type: 'take_away', cuisines: [3, 7] },
  });
  expect(screen.getByText('Eat clean')).toBeTruthy();
  expect(screen.getByText('Bowls and salads')).toBeTruthy();
  expect(screen.getByText(/2\.5 km/)).toBeTruthy();
  expect(query.get('order_type')).toBe('take_away');
  // A list goes out as one repeated key, so [3, 7] becomes two entries of text.
  expect(query.getAll('cuisines[]')).toEqual(['3', '7']);
});

// Nothing, null, an empty record, text cut off in the middle, and fields of the wrong type.
test.each([undefined, null, {}, '{"page_title', { page_title: 5, filters: 'none' }])(
  'a link that brings %j along still lists restaurants',
  async (customInfo) => {
    await open(customInfo);
    expect(screen.getByText('Leaf Logic')).toBeTruthy();
  },
);

test.each([
  ['location_not_serviciable', strings.lblSorryRestaurantNotFoundLocation],
  ['no_restaurants', nothingHere.title],
])('an empty page (%s) says why', async (type, said) => {
  await open({}, { merchants: [], zero_state_message: { type } });
  expect(screen.getByText(said)).toBeTruthy();
});
