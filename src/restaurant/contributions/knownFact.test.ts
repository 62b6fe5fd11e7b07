/*
 * Checks how `knownFact` chooses between the platform's own data and what people sent. Each case
 * passes through `readRestaurantDetails` first, so reader and choice are tested together.
 */
import { readRestaurantDetails } from '../types';
import { knownFact } from './knownFact';

const cost = (attribute_value: string, approved: boolean) => ({
  attribute_name: 'cost_for_two',
  attribute_value,
  approved,
});
const cuisines = (approved: boolean) => ({
  attribute_name: 'cuisines',
  attribute_value: ['Thai', 'Momos'],
  approved,
});

// The platform's value wins over people's, and a cost of 0 is a value while an empty list of
// cuisines is none. An entry for the other fact doesn't count.
test.each([
  ['cost_for_two', {}, 'missing'],
  ['cost_for_two', { cost_for_two: 0 }, { by: 'platform', text: '₹0 for two' }],
  ['cost_for_two', { user_restaurants: [cuisines(true)] }, 'missing'],
  // Only the first one counts.
  ['cost_for_two', { user_restaurants: [cost('500', false), cost('400', true)] }, 'pending'],
  [
    'cost_for_two',
    { user_restaurants: [cost('500', true)] },
    { by: 'people', text: '₹500 for two' },
  ],
  ['cuisines', { cuisines: [], user_restaurants: [cuisines(false)] }, 'pending'],
  ['cuisines', { user_restaurants: [cuisines(true)] }, { by: 'people', text: 'Thai, Momos' }],
  [
    'cuisines',
    { cuisines: ['Goan'], user_restaurants: [cuisines(true)] },
    { by: 'platform', text: 'Goan' },
  ],
] as const)('%s of %j: %j', (fact, sent, known) => {
  expect(knownFact(readRestaurantDetails({ id: 7, ...sent })!, fact)).toEqual(known);
});
