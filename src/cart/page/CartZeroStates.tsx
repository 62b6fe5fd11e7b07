/*
 * Chooses what fills the page while there is no bill: a way back to the menu for an empty bag, a
 * failure with a retry, or grey rows while loading. The caller steers the last two by passing
 * retry or leaving it out.
 */
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { ZeroState } from '@/ui/frame/ZeroState';

import { CartItem } from './CartItemSkeleton';

interface Props {
  goBack: () => void;
  /** For a cart that could not be read. */
  retry?: () => void;
}

/** Stands in for the bill while there is none. */
export function CartZeroStates({ goBack, retry }: Props) {
  const lines = useAppSelector(({ cartReducer }) => cartReducer.cart.cart_items);
  // Only a list known to be empty counts. An undefined list falls through to failure or loading,
  // and an empty one wins even when retry is given.
  if (lines?.length === 0) {
    return (
      <ZeroState
        title={strings.lblNoItemInBag}
        subtitle={strings.lblPleaseReturnMenu}
        actionLabel={strings.btnReturnToMenu}
        onAction={goBack}
        containerStyle={styles.empty}
      />
    );
  }
  if (retry) return <LoadFailure onRetry={retry} containerStyle={styles.empty} />;
  return (
    <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.loading}>
      {[1, 2, 3, 4, 5].map((row) => (
        <CartItem key={row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, height: 'auto', paddingBottom: percentOfHeight(2) },
  loading: {
    height: percentOfHeight(40),
    marginTop: percentOfHeight(3),
    marginHorizontal: percentOfWidth(5),
    justifyContent: 'space-between',
  },
});
