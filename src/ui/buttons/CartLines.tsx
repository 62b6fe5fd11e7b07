import { StyleSheet, Text } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';

interface Props {
  /** The count in the first line; the line is left out without one. */
  pay?: string | number;
  itemCount: boolean;
}

/** What the open cart holds, in small print under a button's label. */
export function CartLines({ pay, itemCount }: Props) {
  const count = useAppSelector(({ cartReducer }) => cartReducer.cart.item_count ?? 0);
  const several = count > 1;
  return (
    <>
      {Boolean(pay) && <Text style={styles.line}>{`${pay} Item${several ? 's' : ''}`}</Text>}
      {itemCount && <Text style={styles.line}>{`${count} ITEM${several ? 'S' : ''}`}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(8),
    lineHeight: fontRatio(11),
    color: colorPalette.darkBlack,
  },
});
