import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { FoodItemSkelton } from '../MenuSkeletons';

/** Stands where no dish is shown. */
export const NoDishes = ({ isLoading, text }: { isLoading: boolean; text: string }) => {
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
  return (
    <View style={styles.texts}>
      {text === '' ? (
        <Text style={textStyles.strongBody}>{'Search like "Coffee"'}</Text>
      ) : (
        <>
          <Text style={textStyles.heading}>Uh-Oh!</Text>
          <Text style={[textStyles.strongBody, styles.centred]}>
            No results for {text}, Please try something else.
          </Text>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  skeletons: { paddingHorizontal: percentOfWidth(5) },
  texts: {
    alignItems: 'center',
    gap: fontRatio(8),
    marginTop: percentOfHeight(20),
    paddingHorizontal: percentOfWidth(10),
  },
  centred: { textAlign: 'center' },
});
