/*
 * Lists saved addresses under a heading and hands the pressed one to the parent. It holds no
 * state: the parent names the busy address by its id, and that row shows a spinner where the
 * others have an arrow.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, FlatList, Pressable, StyleSheet, Text, View } from 'react-native';

import type { UserAddress } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { addressIcon, addressTitle } from '../savedAddresses';

interface Props {
  /**
   * The ids have to be unique, since they serve as the list's keys and decide which row is busy.
   */
  addresses: readonly UserAddress[];
  /** The address that is being looked up after a press. */
  busyId?: number;
  /**
   * Rows stay pressable while one of them is busy, so the parent has to ignore further presses
   * itself, as the search does by checking its busyId.
   */
  onPick: (address: UserAddress) => void;
}

/**
 * Without a busyId no row matches, and all of them show the arrow.
 */
export function SavedAddressRows({ addresses, busyId, onPick }: Props) {
  // The array of addresses stays the same when only the busy row changes, so busyId is passed as
  // extraData to tell the list that its rows depend on it. Taps are handled while the keyboard is
  // open, otherwise the first one would merely close it; dragging the list closes it as well.
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.heading}>
        {strings.lblYourSavedAddress}
      </Text>
      <DashBorder />
      <FlatList
        data={addresses}
        extraData={busyId}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={DashBorder}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <Pressable
            accessibilityRole="button"
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            onPress={() => onPick(item)}
          >
            <Image
              source={addressIcon(item.address_name)}
              style={styles.icon}
              contentFit="contain"
            />
            <View style={styles.texts}>
              <Text numberOfLines={1} style={styles.name}>
                {addressTitle(item.address_name)}
              </Text>
              <Text style={styles.line}>{`${item.house} ${item.delivery_area}`}</Text>
            </View>
            {item.id === busyId ? (
              <ActivityIndicator size="small" color={colorPalette.eggPlant} />
            ) : (
              <Image
                source={imageRegistry.newRightArrow}
                style={styles.arrow}
                contentFit="contain"
              />
            )}
          </Pressable>
        )}
      />
    </View>
  );
}

/**
 * The texts take all the width between icon and arrow. The name is cut after one line but the
 * address may wrap, so the icon is held at the top beside the name while the arrow stays centred.
 */
const styles = StyleSheet.create({
  block: { flex: 1, marginTop: fontRatio(14), paddingHorizontal: percentOfWidth(5) },
  heading: {
    marginBottom: fontRatio(10),
    ...textStyles.cardTitle,
  },
  list: { paddingBottom: fontRatio(20) },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: fontRatio(12) },
  pressed: { opacity: 0.5 },
  icon: { alignSelf: 'flex-start', width: fontRatio(20), height: fontRatio(20) },
  texts: { flex: 1, marginHorizontal: percentOfWidth(3) },
  name: { fontFamily: fontFamilies.sofiaBold, fontSize: fontRatio(14), color: colorPalette.black },
  line: {
    marginTop: fontRatio(3),
    ...textStyles.detail,
  },
  arrow: { width: fontRatio(14), height: fontRatio(14) },
});
