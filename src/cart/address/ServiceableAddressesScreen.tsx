/*
 * Lists the saved addresses on a screen of their own and leaves it once one is picked. AddressRows
 * does the checking and reports when it starts and ends, which drives the loader. If the cart's
 * outlet serves the address, the screen goes back; if another outlet does, the cart in the store
 * is emptied and that outlet's menu opens.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { setCart } from '@/core/store/cartSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { OnBackPress } from '@/ui/frame/OnBackPress';
import { Page } from '@/ui/frame/Page';
import { Loader } from '@/ui/loader/Loader';

import { AddressRows } from './AddressRows';
import type { ServedPick } from './pickAddress';

const MOVE_AFTER_MS = 100;

/** Every saved address, to have the cart delivered to one of them. */
export default function ServiceableAddressess({
  navigation,
}: ScreenProps<'ServiceableAddressess'>) {
  const dispatch = useAppDispatch();
  // AddressRows resets this before it reports a pick, so the loader is told to go before leave
  // runs.
  const [isChecking, setIsChecking] = useState(false);
  const list = useAppSelector(({ addressReducer }) => addressReducer.serviceableAddressList);
  // Stays as it was opened: a row must not move away from under a finger.
  const [addresses] = useState(list);

  // Gets served picks only; a refused address stays on the screen with its reason.
  const leave = (pick: ServedPick) => {
    if (pick.outcome === 'served') return navigation.goBack();
    // That outlet begins a cart of its own.
    dispatch(setCart({}));
    setTimeout(() => {
      // The person may have gone back during the pause, and then the menu must not open over the
      // screen they went to.
      if (!navigation.isFocused()) return;
      navigation.navigate('RestaurantsDetails', {
        merchantId: pick.outlet,
        forceChange: true,
        isFromBumper: true,
        source: 'Serviceable Address',
      });
    }, MOVE_AFTER_MS);
  };

  return (
    <Page>
      <OnBackPress />
      <Loader loading={isChecking} />
      <NewCommonHeader title={strings.lblYourSavedAddress} backButton={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.list}>
        <AddressRows addresses={addresses} onChecking={setIsChecking} onPicked={leave} />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: percentOfWidth(5), paddingVertical: fontRatio(10) },
});
