import type { CommunityDetail, RestaurantSocialDetails } from '../types';

/** What people can add to a restaurant where the platform lacks it. */
export type Fact = CommunityDetail['attribute_name'];

export type KnownFact =
  | { by: 'platform' | 'people'; text: string }
  /** Added, and waiting for the moderators. */
  | 'pending'
  /** Anybody may add it. */
  | 'missing';

const costText = (cost: unknown): string => `₹${String(cost)} for two`;

const ofPlatform = ({ cuisines, cost_for_two }: RestaurantSocialDetails): Record<Fact, string> => ({
  cuisines: cuisines.join(', '),
  // 0 is a cost, too.
  cost_for_two: cost_for_two === undefined ? '' : costText(cost_for_two),
});

/** What is known of a restaurant's cuisines or its cost. The platform's word counts more than that of people. */
export function knownFact(restaurant: RestaurantSocialDetails, fact: Fact): KnownFact {
  const text = ofPlatform(restaurant)[fact];
  if (text) return { by: 'platform', text };
  const added = restaurant.user_restaurants.find(({ attribute_name }) => attribute_name === fact);
  if (!added) return 'missing';
  if (!added.approved) return 'pending';
  const value = [added.attribute_value].flat().join(', ');
  return { by: 'people', text: fact === 'cuisines' ? value : costText(value) };
}
