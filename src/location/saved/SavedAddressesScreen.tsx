import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { useViewerId } from '@/core/session/viewer';
import { setAddAddressfromCart, setAddressInEditMode } from '@/core/store/addressSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { UserAddress } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { ZeroState } from '@/ui/frame/ZeroState';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { SavedAddressRow } from './SavedAddressRow';
import { refreshSavedAddresses } from '../savedAddresses';

/** The person's address book. Where they order for stays as it is. */
export default function SavedAddressesScreen({ navigation }: ScreenProps<'SavedAddresses'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const addresses = useAppSelector(({ addressReducer }) => addressReducer.savedAddressList);
  const [isLoading, setLoading] = useState(true);
  const isForGuest = useViewerId() === undefined && !isLoading && addresses.length === 0;

  useEffect(() => {
    if (isFocused) void refreshSavedAddresses().finally(() => setLoading(false));
  }, [isFocused]);

  const edit = (address: UserAddress) => {
    dispatch(setAddressInEditMode(address));
    navigation.navigate('EditAddress', address);
  };

  const add = () => {
    if (!navigation.isFocused()) return;
    dispatch(setAddressInEditMode({}));
    dispatch(setAddAddressfromCart(false));
    navigation.navigate('SearchAddressForUpdate', { isForNewAddress: true });
  };

  return (
    <Page>
      <NewCommonHeader title={strings.lblSavedAddress} backButton={navigation.goBack} />
      <View style={styles.content}>
        <DashBorder />
        <FlatList
          data={addresses}
          keyExtractor={({ id }) => String(id)}
          showsVerticalScrollIndicator={false}
          ItemSeparatorComponent={DashBorder}
          ListEmptyComponent={
            isLoading ? (
              <ActivityIndicator color={colorPalette.eggPlant} style={styles.empty} />
            ) : isForGuest ? (
              <ZeroState
                title={strings.lblAddressNotFound}
                subtitle=""
                actionLabel={strings.lblSignUpOrIn}
                onAction={() => navigation.navigate('Auth', { leadsBack: true })}
              />
            ) : (
              <Text style={[styles.empty, styles.emptyText]}>{strings.lblAddressNotFound}</Text>
            )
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
      {!isForGuest && (
        <View style={styles.foot}>
          <PrimaryButton next label={strings.btnAddNewAddress} disabled={isLoading} onPress={add} />
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, marginTop: fontRatio(6), paddingHorizontal: percentOfWidth(5) },
  empty: { marginTop: percentOfHeight(33) },
  emptyText: {
    textAlign: 'center',
    ...textStyles.label,
  },
  edit: {
    ...textStyles.link,
  },
  foot: { paddingVertical: fontRatio(12), paddingHorizontal: percentOfWidth(5) },
});
