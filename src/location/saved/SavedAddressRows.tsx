/*
 * Lists saved addresses under a heading and hands the pressed one to the caller. It holds no
 * state: the caller looks the address up and passes its id back as `busyId`, which turns the arrow
 * of that row into a spinner.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, FlatList, StyleSheet, Text, View } from 'react-native';

import type { UserAddress } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { SavedAddressRow } from './SavedAddressRow';

interface Props {
  /**
   * Shown in the order given. Each `id` serves as the key of its row, so it must not occur twice.
   */
  addresses: readonly UserAddress[];
  /** The address that is being looked up after a press. */
  busyId?: number;
  onPick: (address: UserAddress) => void;
}

/** The saved addresses below a search, to pick one. */
export function SavedAddressRows({ addresses, busyId, onPick }: Props) {
  // `extraData` tells the list that its rows depend on `busyId` and not on the addresses alone.
  // With the keyboard still open from the search, 'handled' lets the first tap reach a row rather
  // than merely close the keyboard; dragging the list closes it.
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
          <SavedAddressRow
            address={item}
            line={`${item.house} ${item.delivery_area}`}
            end={item.id === busyId ? spinner : arrow}
            onPress={() => onPick(item)}
          />
        )}
      />
    </View>
  );
}

/**
 * The block takes the height that is left on the screen, which gives the list a bound to scroll
 * within.
 */
const styles = StyleSheet.create({
  block: { flex: 1, marginTop: fontRatio(14), paddingHorizontal: percentOfWidth(5) },
  heading: {
    marginBottom: fontRatio(10),
    ...textStyles.cardTitle,
  },
  list: { paddingBottom: fontRatio(20) },
  arrow: { width: fontRatio(14), height: fontRatio(14) },
});

const spinner = <ActivityIndicator size="small" color={colorPalette.eggPlant} />;
/**
 * Reads `styles` while the module loads, so it has to stand below them. The component above may
 * still use it, as it runs later.
 */
const arrow = (
  <Image source={imageRegistry.newRightArrow} style={styles.arrow} contentFit="contain" />
);
