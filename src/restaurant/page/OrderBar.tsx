/*
 * Draws the bar at the foot of a restaurant's page with its one button for ordering. The same flag
 * picks both the label and what a press does, so the two can't disagree: either the web link opens
 * or the order starts inside the app. Without a merchant_id and without the flag the bar renders
 * nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

import { clickOnOrderNow } from '../clickOnOrderNow';
import { openLink } from '../openLink';
import type { RestaurantSocialDetails } from '../types';

/** Leads from the page of a restaurant to its menu, or to where it sells on the web. */
export function OrderBar({ restaurant }: { restaurant: RestaurantSocialDetails }) {
  const navigation = useNavigation<AppNavigation>();
  const { bottom } = useSafeAreaInsets();
  const { merchant_id, merchant_info } = restaurant;
  const isInApp = merchant_info?.available_on_consumer_app;
  if (!merchant_id && !isInApp) return null;

  // Only an explicit false leads to the web. With a merchant_id but no merchant_info the flag is
  // undefined, and the press goes to clickOnOrderNow.
  const isOnWeb = isInApp === false;
  const handleOnOrder = () => {
    if (isOnWeb) void openLink(merchant_info?.morsle_url ?? '');
    else clickOnOrderNow(restaurant, navigation);
  };
  // A bottom inset of 0 is falsy, so devices without one get 5 percent of the width instead.
  return (
    <View style={[styles.bar, { paddingBottom: bottom || percentOfWidth(5) }]}>
      <PrimaryButton
        next
        label={(isOnWeb ? strings.lblOrderFromWeb : strings.lblOrderNow).toUpperCase()}
        onPress={handleOnOrder}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    paddingTop: percentOfWidth(4),
    borderTopLeftRadius: fontRatio(16),
    borderTopRightRadius: fontRatio(16),
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0 -1px 6px rgba(0, 0, 0, 0.15)',
  },
});
