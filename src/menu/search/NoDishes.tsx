import { StyleSheet, Text, View } from 'react-native';

import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { ZeroState } from '@/ui/frame/ZeroState';

import { FoodItemSkelton } from '../MenuSkeletons';

/** Stands where no dish is shown. */
export const NoDishes = ({ isLoading, text }: { isLoading: boolean; text: string }) => {
  // Comes first, so that text typed before the menu has arrived isn't answered with "No results".
  if (isLoading) {
    return (
      <View style={styles.skeletons}>
        <FoodItemSkelton />
        <FoodItemSkelton />
        <FoodItemSkelton />
        <FoodItemSkelton />
      </View>
    );
  }
  // Only a truly empty text gets the hint; a single space already counts as something searched
  // for.
  if (text === '') return <Text style={styles.hint}>{'Search like "Coffee"'}</Text>;
  return (
    <ZeroState title="Uh-Oh!" subtitle={`No results for ${text}, Please try something else.`} />
  );
};

const styles = StyleSheet.create({
  skeletons: { paddingHorizontal: percentOfWidth(5) },
  hint: { ...textStyles.strongBody, marginTop: percentOfHeight(20), textAlign: 'center' },
});
