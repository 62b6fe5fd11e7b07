import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { sameId } from '@/core/sameId';
import { askToSignIn } from '@/core/session/askToSignIn';
import { viewer } from '@/core/session/viewer';
import { setCartRedirection, setOfferAppliedData } from '@/core/store/cartSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { FloatingNotice } from '@/ui/frame/FloatingNotice';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { OnBackPress } from '@/ui/frame/OnBackPress';
import { Page } from '@/ui/frame/Page';
import { useEver } from '@/ui/frame/useEver';
import { useUncovered } from '@/ui/popups/useUncovered';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { CartSelectedAddress } from '../address/CartSelectedAddress';
import { SavedAddresses } from '../address/SavedAddresses';
import { OfferApplied } from '../offers/OfferApplied';
import { DishSheets } from '../options/DishSheets';
import { forgetRemovals, useRemovals } from '../removals';
import { AutoRemove } from './AutoRemove';
import { CartActionButton } from './CartActionButton';
import { CartDetails } from './CartDetails';
import { CartZeroStates } from './CartZeroStates';
import { CheckoutPopups } from './CheckoutPopups';
import { SpecialInstruction } from './SpecialInstruction';
import { useCartVisit } from './useCartVisit';
import { useCheckout } from './useCheckout';

/** The cart that the store names. Without one there is nothing to do here. */
export default function CartPage(props: ScreenProps<'CartScreen'>) {
  const { navigation } = props;
  const isFocused = useIsFocused();
  const cartId = useAppSelector(({ cartReducer }) => cartReducer.cartId);
  // When the id turns null it no longer tells whether a cart had been open here, so that is
  // remembered apart. The effect below needs it to tell a lost cart from a page opened without
  // one.
  const wasOpen = useEver(cartId !== null);

  // Listing isFocused makes this run again when the page comes back to the front. An id that went
  // null while another screen lay on top is skipped the first time and dealt with on return.
  useEffect(() => {
    // Asked at this moment: a payment empties the store while its own screen opens above this one.
    if (cartId !== null || !navigation.isFocused()) return;
    // The HOME tab starts elsewhere, and needs no second list of restaurants.
    const isUnderHub = navigation.getState().routes[0]?.name === 'Landing';
    // The reset replaces the whole stack, so it has to come before the sign-in request; a screen
    // opened earlier would be thrown away with the old routes.
    navigation.reset({ index: 0, routes: [{ name: isUnderHub ? 'Landing' : 'Home' }] });
    // Their session has run out over it.
    if (wasOpen && !viewer()) askToSignIn(navigation);
  }, [cartId, wasOpen, isFocused, navigation]);

  // A link can put another cart under the open page, which then starts anew.
  return cartId === null ? <Page>{null}</Page> : <OpenCart key={cartId} {...props} />;
}

/** The cart of one outlet, up to the payment. */
function OpenCart(props: ScreenProps<'CartScreen'>) {
  const { navigation, route } = props;
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // One value for both sheets, so the note and the address list can't be open together.
  const [front, setFront] = useState<'instruction' | 'addresses' | null>(null);
  const { cart, cartId, activeMerchant, activeRestaurant, offerAppliedData } = useAppSelector(
    ({ cartReducer }) => cartReducer,
  );
  const { activeLocation, serviceableAddressList: addresses } = useAppSelector(
    ({ addressReducer }) => addressReducer,
  );
  const { visit, news, openOutlet } = useCartVisit(props);
  // Drops the promise so that it can serve as a plain callback. Checkout, the bill and the retry
  // button share it.
  const refresh = () => void visit.refresh();
  const removed = useRemovals();
  // Called once here and passed down, so the pay button, the notice and the popups all look at the
  // same checkout. A second call further down would not share this one's result.
  const checkout = useCheckout({ navigation, isServiceable: news.isServiceable, refresh });
  const close = () => setFront(null);
  // An applied offer stays in the store apart from the cart. If it names cart 7 while cart 8 is
  // open, it counts as none here and its popup stays away.
  const offer = sameId(offerAppliedData?.cart_id, cartId) ? offerAppliedData : null;
  // One gate for two popups. Removed dishes are told first, and the offer waits until
  // forgetRemovals has cleared them, so the two don't cover each other.
  const isTelling = useUncovered(isFocused && Boolean(removed ?? offer));

  // The one way back to the menu, shared by the system back press, the header arrow, the
  // restaurant name and the button of an empty bag.
  const goBack = () => {
    dispatch(setCartRedirection(false));
    const { routes, index } = navigation.getState();
    // Looks at the route right below this one. With Home below, or nothing at all when index is 0,
    // the result is false and isFromBumper goes out as true even if the cart was opened without
    // it.
    const isOverMenu = routes[index - 1]?.name === 'RestaurantsDetails';
    navigation.navigate('RestaurantsDetails', {
      merchantId: activeMerchant,
      isFromBumper: Boolean(route.params?.isFromBumper) || !isOverMenu,
      source: 'Cart',
    });
  };

  const addThisAddress = () => {
    close();
    // The list may be empty. Then place and coordinates are both undefined, and the map opens
    // without a starting point.
    const [place] = activeLocation;
    // The store writes lon where the map screen takes long, so the object can't be passed on as it
    // is.
    const coordinates = place && { lat: place.lat, long: place.lon };
    navigation.navigate('AddAddressMap', { coordinates, isForCart: true });
  };

  // Until the reply is there, the store may still hold the cart of another restaurant.
  const isHere = sameId(cart.cart_id, cartId) && !news.isLeaving;
  // Compares the total with undefined on purpose: a cart with dishes and a total of 0 still has a
  // bill, while one whose total hasn't come yet does not. The footer hangs on the same flag, so
  // there is no pay button without a bill.
  const hasBill = isHere && Boolean(cart.cart_items?.length) && cart.gross_amount !== undefined;
  return (
    <Page>
      <OnBackPress goBack={goBack} />
      <NewCommonHeader
        title={strings.lblYourBag}
        backButton={goBack}
        rightComponent={
          <Press accessibilityRole="link" hitSlop={12} style={styles.restaurant} onPress={goBack}>
            <Text numberOfLines={1} style={textStyles.strongBody}>
              {activeRestaurant.name}
            </Text>
          </Press>
        }
      />
      <DashBorder />
      <DishSheets>
        <View style={styles.body}>
          {hasBill ? (
            <CartDetails
              navigation={navigation}
              setAddInstruction={() => setFront('instruction')}
              refresh={refresh}
              upsells={news.upsells}
            />
          ) : (
            <CartZeroStates
              goBack={goBack}
              retry={news.isReading || news.isLeaving ? undefined : refresh}
            />
          )}
        </View>
      </DishSheets>
      {hasBill && (
        <View style={styles.footer}>
          <CartSelectedAddress onChange={() => setFront('addresses')} />
          <CartActionButton
            navigation={navigation}
            isServiceable={news.isServiceable}
            serviceableErrorMessage={news.message}
            navigateToAddAddress={() =>
              addresses.length > 0 ? setFront('addresses') : addThisAddress()
            }
            checkout={checkout}
          />
        </View>
      )}

      {front === 'addresses' && (
        <SavedAddresses
          onClose={close}
          searchAddress={() => {
            // This page stays mounted under the screen that opens next. Without closing first, the
            // sheet would still be there on return.
            close();
            navigation.navigate('SearchAddress', { isForCart: true });
          }}
          addThisAddress={addThisAddress}
          seeAllAddresses={() => {
            close();
            navigation.navigate('ServiceableAddressess');
          }}
          changeOutlet={(merchantId) => {
            close();
            openOutlet(merchantId);
          }}
        />
      )}
      {front === 'instruction' && <SpecialInstruction onClose={close} />}
      {isTelling && removed && <AutoRemove names={removed} onClose={forgetRemovals} />}
      <FloatingNotice text={checkout.notice} />
      {isTelling && !removed && offer && (
        <OfferApplied
          offerAppliedData={offer}
          onContinue={() => dispatch(setOfferAppliedData(null))}
        />
      )}
      <CheckoutPopups checkout={checkout} />
    </Page>
  );
}

/**
 * The negative offset in the footer's shadow throws it upwards, over the end of the list.
 */
const styles = StyleSheet.create({
  restaurant: { maxWidth: percentOfWidth(30) },
  body: { flex: 1 },
  footer: {
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0px -4px 12px rgba(0, 0, 0, 0.08)',
  },
});
