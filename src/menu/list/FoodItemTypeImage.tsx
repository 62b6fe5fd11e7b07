import { StyleSheet } from 'react-native';

import { markOf } from '@/cart/menuItems';
import { percentOfHeight } from '@/core/tables/windowShare';
import { SmallPicture } from '@/ui/images/SmallPicture';

/** The mark of a vegetarian or meat dish; any other word stands for egg. */
export const FoodItemTypeImage = ({ itemAttribute = '' }: { itemAttribute?: string }) =>
  itemAttribute !== '' && (
    <SmallPicture source={markOf({ item_attribute: itemAttribute })} style={styles.mark} />
  );

const SIDE = percentOfHeight(2);

const styles = StyleSheet.create({ mark: { width: SIDE, height: SIDE } });
