import { StyleSheet } from 'react-native';

import { itemAttributeImage } from '@/cart/menuItems';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight } from '@/core/tables/windowShare';
import { SmallPicture } from '@/ui/images/SmallPicture';

/** The mark of a vegetarian or meat dish; any other word stands for egg. */
export const FoodItemTypeImage = ({ itemAttribute = '' }: { itemAttribute?: string }) =>
  itemAttribute !== '' && (
    <SmallPicture
      source={itemAttributeImage({ item_attribute: itemAttribute }) || imageRegistry.imgEgg}
      style={styles.mark}
    />
  );

const SIDE = percentOfHeight(2);

const styles = StyleSheet.create({ mark: { width: SIDE, height: SIDE } });
