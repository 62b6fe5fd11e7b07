/*
 * Shows the address book out of the store and leads to the forms that change it or add to it. On
 * every focus `load` refreshes the list in the store and answers only with the reason that would
 * explain an empty one. The rows therefore stay in view during a refresh. The same reason rules
 * the button at the foot: absent for a guest, disabled while loading.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { askToSignIn } from '@/core/session/askToSignIn';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import { setAddressInEditMode } from '@/core/store/addressSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { UserAddress } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { refreshSavedAddresses } from '../savedAddresses';
import { NoSavedAddresses, type WhyNoAddresses } from './NoSavedAddresses';
import { SavedAddressRow } from './SavedAddressRow';

/** Brings the list up to date, and tells what it means should it be empty. */
async function load(): Promise<WhyNoAddresses> {
  // For a guest this answers true without fetching, so the session must be looked at before the
  // answer counts; otherwise a guest would be told that there are no addresses.
  const isUpToDate = await refreshSavedAddresses();
  // A refused token has ended the session by now.
  if (!(await isUserSessionActive())) return 'guest';
  // True also covers a list that was dropped because the person changed an address meanwhile,
  // which is no failure.
  return isUpToDate ? 'none' : 'failed';
}

/** The person's address book. Where they order for stays as it is. */
export default function SavedAddressesScreen({ navigation }: ScreenProps<'SavedAddresses'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // A failed refresh leaves this list as it was, so earlier rows stay and the failure shows only
  // when there are none.
  const addresses = useAppSelector(({ addressReducer }) => addressReducer.savedAddressList);
  const [whyEmpty, setWhyEmpty] = useState<WhyNoAddresses>('loading');

  // Runs again on the way back from a form, as this screen stays mounted below it. The reason is
  // not set back to 'loading' then, so the button stays usable.
  useEffect(() => {
    if (isFocused) void load().then(setWhyEmpty);
  }, [isFocused]);

  // The store is set before the form opens, so the form finds this address there from its first
  // render; the route carries it as well.
  const edit = (address: UserAddress) => {
    dispatch(setAddressInEditMode(address));
    navigation.navigate('EditAddress', address);
  };

  const add = () => {
    // A quick second press arrives when the search is already in front, and must not start another
    // new address.
    if (!navigation.isFocused()) return;
    // The empty object replaces the address of an earlier edit, so none of its fields linger in
    // the store.
    dispatch(setAddressInEditMode({}));
    navigation.navigate('SearchAddressForUpdate', { isForNewAddress: true });
  };

  return (
    <Page>
      <NewCommonHeader title={strings.lblSavedAddress} backButton={navigation.goBack} />
      <DashBorder />
      <View style={styles.content}>
        <FlatList
          data={addresses}
          keyExtractor={({ id }) => String(id)}
          showsVerticalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={styles.rows}
          ItemSeparatorComponent={DashBorder}
          ListEmptyComponent={
            <NoSavedAddresses
              why={whyEmpty}
              onRetry={() => {
                // Puts the spinner in place of the failure and disables the button until the new
                // answer is there.
                setWhyEmpty('loading');
                void load().then(setWhyEmpty);
              }}
              onSignIn={() => askToSignIn(navigation)}
            />
          }
          renderItem={({ item }) => (
            <SavedAddressRow
              address={item}
              line={[item.house, item.building_name, item.delivery_area].filter(Boolean).join(', ')}
              end={<Text style={styles.edit}>{strings.btnEdit}</Text>}
              onPress={() => edit(item)}
            />
          )}
        />
      </View>
      {whyEmpty !== 'guest' && (
        <View style={styles.foot}>
          <PrimaryButton
            next
            label={strings.btnAddNewAddress}
            disabled={whyEmpty === 'loading'}
            onPress={add}
          />
        </View>
      )}
    </Page>
  );
}

/**
 * The list's margin takes back the inset of `content` and the rows add it again: 5 - 5 + 5
 * percent, so they still line up with the page.
 */
const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: percentOfWidth(5) },
  // As wide as the page, which leaves the buttons in it their shadow.
  list: { marginHorizontal: -percentOfWidth(5) },
  rows: { paddingHorizontal: percentOfWidth(5) },
  edit: {
    ...textStyles.link,
  },
  foot: { paddingVertical: fontRatio(12), paddingHorizontal: percentOfWidth(5) },
});
