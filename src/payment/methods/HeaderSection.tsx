/*
 * Heads the payment page with the number of items in the bag and the cart's total, both read from
 * the store. The back button and the total share one handler that goes back.
 */
import { StyleSheet, Text } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { rupees } from '@/core/text/rupees';
import { Press } from '@/ui/buttons/Press';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { DashBorder } from '@/ui/widgets/DashBorder';

/** What is being paid. Both ends of it lead back to the cart. */
export function HeaderSection({ navigation }: { navigation: Pick<AppNavigation, 'goBack'> }) {
  // A missing count falls back to 0, so the title stays complete. A missing amount has no
  // fallback: the link is left out instead of showing a total that isn't known, though a real 0
  // would still be shown.
  const { item_count: count = 0, gross_amount: amount } = useAppSelector(
    ({ cartReducer }) => cartReducer.cart,
  );
  const goBack = () => navigation.goBack();
  return (
    <>
      <NewCommonHeader
        title={`${strings.lblYourBag} (${count})`}
        backButton={goBack}
        rightComponent={
          amount !== undefined && (
            <Press accessibilityRole="link" hitSlop={12} onPress={goBack}>
              <Text style={styles.amount}>{rupees(amount)}</Text>
            </Press>
          )
        }
      />
      <DashBorder />
    </>
  );
}

const styles = StyleSheet.create({
  amount: { ...textStyles.heading, color: colorPalette.eggPlant },
});
