/*
 * Picks the button at the foot of the cart by a chain of early returns: first the profile, then
 * the address, then payment. The order matters, as a later step is offered only once the earlier
 * ones are settled. Payment itself is left to the checkout that the caller passes in.
 */
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/store/hooks';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { rupees } from '@/core/text/rupees';
import { validateProfileDetails } from '@/core/util/profileCheck';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

import { ServiceabilityMessage } from '../ServiceabilityMessage';
import { QuickPayChip } from './QuickPayChip';
import type { Checkout } from './useCheckout';

interface Props {
  navigation: AppNavigation;
  isServiceable: boolean;
  serviceableErrorMessage: string;
  navigateToAddAddress: () => void;
  checkout: Checkout;
}

/** The one thing that is left to do: complete the profile, choose an address, or pay. */
export function CartActionButton({
  navigation,
  isServiceable,
  serviceableErrorMessage,
  navigateToAddAddress,
  checkout,
}: Props) {
  // There may be no profile yet; the check below then gets an empty one.
  const { cart, userProfile } = useAppSelector(({ cartReducer }) => cartReducer);
  const { activeLocation, serviceableAddressList: addresses } = useAppSelector(
    ({ addressReducer }) => addressReducer,
  );
  // Undefined if no location is active, and then the address step is skipped.
  const [place] = activeLocation;

  if (!validateProfileDetails(userProfile ?? {})) {
    return (
      <View style={styles.row}>
        <PrimaryButton
          next
          label={strings.BTN_ADD_YOUR_DETAILS}
          onPress={() => navigation.navigate('SocialOnboardingProfile', { activeTab: 2 })}
        />
      </View>
    );
  }
  // Holds up deliveries only: an order to take away goes on to payment even if the place has no
  // id. With at least one serviceable address the label offers a choice, otherwise it asks for a
  // new one.
  if (place && place.id === undefined && cart.order_type === 'delivery') {
    const label = addresses.length > 0 ? strings.BTNSELECTORADDADRESS : strings.btnAddAddress;
    return (
      <View style={styles.row}>
        <PrimaryButton next label={label} onPress={navigateToAddAddress} />
      </View>
    );
  }
  // With a quick method the chip stands beside the button, which is then narrowed to 65 percent of
  // the width. The message above only informs; whether the button can be pressed is up to
  // checkout.isBlocked. The press hands over the same cart whose total the label shows.
  const { quickMethod } = checkout;
  return (
    <>
      {!isServiceable && serviceableErrorMessage !== '' && (
        <ServiceabilityMessage msg={serviceableErrorMessage} />
      )}
      <View style={[styles.row, quickMethod && styles.withChip]}>
        {quickMethod && (
          <QuickPayChip method={quickMethod} doQuickPayment={checkout.payAnotherWay} />
        )}
        <PrimaryButton
          next
          width={quickMethod ? percentOfWidth(65) : undefined}
          label={`${strings.lblPay} ${rupees(cart.gross_amount)}`}
          pay={cart.item_count}
          disabled={checkout.isBlocked}
          loading={checkout.isWaiting}
          onPress={() => checkout.press(cart)}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingVertical: percentOfHeight(1) },
  withChip: { flexDirection: 'row', gap: percentOfWidth(2), paddingHorizontal: percentOfWidth(5) },
});
