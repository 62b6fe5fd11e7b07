import { StyleSheet } from 'react-native';

import { markLabel, markOf } from '@/cart/menuItems';
import { percentOfHeight } from '@/core/tables/windowShare';
import { SmallPicture } from '@/ui/images/SmallPicture';

/** The mark of a vegetarian or meat dish; any other word stands for egg. */
export function FoodItemTypeImage({ itemAttribute = '' }: { itemAttribute?: string }) {
  if (itemAttribute === '') return null;
  const mark = markOf({ item_attribute: itemAttribute });
  return <SmallPicture label={markLabel(mark)} source={mark} style={styles.mark} />;
}

const SIDE = percentOfHeight(2);

const styles = StyleSheet.create({ mark: { width: SIDE, height: SIDE } });
