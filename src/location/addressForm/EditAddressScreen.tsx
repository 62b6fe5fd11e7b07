/*
 * Shows the form for one address of the address book, and writes or deletes that address. The
 * route params fill the form. On save, the checked fields go to a writer that lives as long as the
 * screen and knows whether to create or to change. A saved address leads back to the list of saved
 * addresses, while one that could not be saved leaves the person on the form. Picking another
 * place pushes a search on top of this screen.
 */
import { useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { meetUnsaved } from '@/core/session/meetUnsaved';
import type { UserAddress } from '@/core/store/types';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import { FormProvider } from '@/platform/forms/forms';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { backUnasked } from '@/ui/frame/unsaved';

import { deleteAddress } from '../api';
import { refreshSavedAddresses, takeAddressChange } from '../savedAddresses';
import type { AddressFields } from '../types';
import { AddressForm } from './AddressForm';
import { AddressFormMap } from './AddressFormMap';
import { AddressFormPlace } from './AddressFormPlace';
import { ADDRESS_TYPES } from './addressRules';
import { createAddressWriter } from './createAddressWriter';
import { DeleteAddressButton } from './DeleteAddressButton';
import { useAddressForm } from './useAddressForm';

/**
 * Absent parts become empty text but keep their spaces: house "3B", no building and the
 * instruction "Ring" give "3B  Ring", with two spaces.
 */
const inOneLine = (address: Partial<AddressFields | UserAddress>): string =>
  [address.house, address.building_name, address.delivery_instruction].join(' ');

/** One entry of the address book: a saved address, or a new one at the place just found. */
export default function EditAddressScreen({ navigation, route }: ScreenProps<'EditAddress'>) {
  // A missing id is what makes this a new address. Whatever isn't named here, such as the house
  // and the address name, ends up in `written`.
  const { id, lat, lon, pincode, locality, delivery_area: area, ...written } = route.params;
  const isNew = id === undefined;
  const button = isNew ? strings.btnSaveAddress : strings.btnSaveChanges;
  // Kept in state so that it is made once per mount. The writer remembers the id it created, and a
  // new one on each render would forget it and create the address again on the next press.
  const [write] = useState(() => createAddressWriter(id));
  const [isDeleting, setDeleting] = useState(false);
  // A type outside the three known ones, or none at all, becomes "Home", because the form's check
  // accepts no other.
  const type = ADDRESS_TYPES.find((one) => one === written.address_type) ?? 'Home';
  // The lines the person writes start as empty text rather than undefined, since the check trims
  // them. An address without a name takes its type as name, but a name that is empty text stays
  // empty.
  const form = useAddressForm({
    lat,
    lon,
    pincode,
    delivery_area: area,
    house: written.house ?? '',
    building_name: written.building_name ?? '',
    address_type: type,
    address_name: written.address_name ?? type,
    delivery_instruction: written.delivery_instruction ?? '',
  });

  // Runs with the fields as the form's check hands them out: trimmed, and with the position as
  // numbers.
  const save = async (fields: AddressFields) => {
    // Null means that nothing was confirmed. The writer keeps what it learned, so a second press
    // looks for an address whose reply got lost before it creates one.
    if ((await write(fields)) === null) {
      meetUnsaved(navigation, { title: strings.msgAddressNotSaved });
      return;
    }
    showToastMessage({
      type: AlertType.Success,
      title: 'Updated',
      message: strings.msgAddressSaved,
    });
    // Not awaited, so leaving the screen doesn't wait for the list. The writer has already passed
    // the change on to the saved addresses.
    void refreshSavedAddresses();
    void combinedEvents('update_address', {
      Address_ID: id,
      Latitude: lat,
      Longitude: lon,
      Pincode: pincode,
      Full_address: inOneLine(fields),
      Locality: locality,
      Address_type: fields.address_type,
      Address_name: fields.address_name,
      Address_source: 'Saved Addresses Screen',
    });
    void combinedEvents('button_clicked', {
      Button_source: 'Edit Address Map',
      Button_title: button,
    });
    // The person may have left while the request ran, and must not be pulled away from where they
    // are now.
    if (navigation.isFocused()) navigation.navigate('SavedAddresses');
  };

  // Takes the id as an argument because the route's own may be undefined. The button that calls
  // this is there for saved addresses alone.
  const remove = async (savedId: number) => {
    setDeleting(true);
    // Also true when the backend answers 404, so an address already deleted on another device is
    // taken out of the list here too.
    if (await deleteAddress(savedId)) {
      takeAddressChange(savedId, null);
      void combinedEvents('delete_address', {
        Address_ID: id,
        Pincode: pincode,
        Locality: locality,
        Address_type: written.address_type,
        Full_address: inOneLine(written),
      });
    } else meetUnsaved(navigation, { title: strings.msgAddressNotDeleted });
    setDeleting(false);
    if (navigation.isFocused()) navigation.dispatch(backUnasked);
  };

  return (
    <Page>
      <NewCommonHeader
        title={isNew ? strings.lblAddNewAddress : strings.lblEditAddress}
        backButton={navigation.goBack}
        rightComponent={
          !isNew && <DeleteAddressButton isBusy={isDeleting} onDelete={() => void remove(id)} />
        }
      />
      <FormProvider {...form}>
        <AddressForm submitActionLabel={button} onSubmit={save}>
          {!!lat && !!lon && <AddressFormMap coordinate={{ latitude: lat, longitude: lon }} />}
          <AddressFormPlace
            locality={locality || written.house || ''}
            deliveryArea={area ?? ''}
            onPressChangeAddress={() =>
              // Below a new address lies the search from which it has come.
              navigation.push('SearchAddressForUpdate', {
                coordinates: lat && lon ? { lat, long: lon } : undefined,
                isForNewAddress: isNew,
              })
            }
          />
        </AddressForm>
      </FormProvider>
    </Page>
  );
}
