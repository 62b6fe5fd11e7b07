/*
 * Prints up to two lines of text about a restaurant, leaving out whichever has no data.
 */
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { textStyles } from '@/core/tables/textStyles';

import type { RestaurantSocialDetails } from '../types';

/** Cuisines and the cost for two, under the name of a restaurant. */
export const RestaurantFacts = ({ restaurant }: { restaurant: RestaurantSocialDetails }) => {
  // The cost is compared with undefined rather than tested for truth, so 0 would still be printed.
  const { cuisines, cost_for_two } = restaurant;
  return (
    <>
      {cuisines.length > 0 && <Text style={styles.fact}>{cuisines.join(', ')}</Text>}
      {cost_for_two !== undefined && <Text style={styles.fact}>₹{cost_for_two} for two</Text>}
    </>
  );
};

const styles = StyleSheet.create({ fact: { ...textStyles.body, color: colorPalette.slate } });
