/*
 * Turns the active location into a form for a new address and saves what the person fills in. The
 * place from the store supplies position, pincode and area as starting values, and AddressForm
 * hands the checked address to `submit`. From there the way leads to the cart, or to meetUnsaved
 * if nothing was saved. Another place is looked for in the search and reaches this form through
 * the store.
 */
import { useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { meetUnsaved } from '@/core/session/meetUnsaved';
import { useAppSelector } from '@/core/store/hooks';
import { strings } from '@/core/tables/strings';
import { FormProvider } from '@/platform/forms/forms';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';

import type { AddressFields } from '../types';
import { AddressForm } from './AddressForm';
import { AddressFormMap } from './AddressFormMap';
import { AddressFormPlace } from './AddressFormPlace';
import { createAddressSaver } from './createAddressSaver';
import { useAddressForm } from './useAddressForm';

/** Completes the address of the pinned place, on the way to an order. */
export default function AddAddressScreen({ navigation }: ScreenProps<'AddAddress'>) {
  const active = useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]);
  // The end of a session takes the active place away, but not from a form that waits for the sign-in.
  const [place, setPlace] = useState(active);
  // Setting state while drawing makes React start over with the new place at once. Without the
  // check for `active` an emptied store would clear the form's place; without the comparison the
  // drawing would never end.
  if (active && active !== place) setPlace(active);
  const [save] = useState(createAddressSaver);
  // Only null or undefined lets the delivery area step in. An empty address stays empty, and then
  // the row with the place isn't drawn.
  const area = place?.address ?? place?.delivery_area;
  const form = useAddressForm({
    lat: place?.lat,
    lon: place?.lon,
    pincode: place?.pincode,
    delivery_area: area,
    address_type: 'Home',
    address_name: 'Home',
    house: '',
    building_name: '',
    delivery_instruction: '',
  });

  const submit = async (address: AddressFields) => {
    void combinedEvents('button_clicked', {
      Button_source: 'Add Address',
      Button_title: strings.btnSaveAddress,
    });
    // The cart opens only if this screen is still in front: whoever has gone elsewhere while the
    // address was being saved isn't pulled away from there.
    if (!(await save(address))) meetUnsaved(navigation, { title: strings.msgAddressNotSaved });
    else if (navigation.isFocused()) navigation.navigate('CartScreen');
  };

  return (
    <Page>
      <NewCommonHeader title={strings.lblAddNewAddress} backButton={navigation.goBack} />
      <FormProvider {...form}>
        <AddressForm submitActionLabel={strings.btnSaveAddress} onSubmit={submit}>
          {!!place?.lat && !!place.lon && (
            <AddressFormMap coordinate={{ latitude: place.lat, longitude: place.lon }} />
          )}
          {place?.locality && area && (
            <AddressFormPlace
              locality={place.locality}
              deliveryArea={area}
              // Below may lie the search from which the person has come.
              onPressChangeAddress={() => navigation.push('SearchAddress', { isForCart: true })}
            />
          )}
        </AddressForm>
      </FormProvider>
    </Page>
  );
}
