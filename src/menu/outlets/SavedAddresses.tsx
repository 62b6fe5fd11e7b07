/*
 * Lets the person pick a saved address for the merchant in the cart state. A press runs `choose`,
 * which asks whether the address is served and then either notes a refusal on its row or makes it
 * the active place and closes with 1. Requests may overlap: only the latest press may move the
 * person or stop the spinner, yet a refusal is kept from whichever request brings it. The search
 * field is a separate way out that calls `onNavigated` and not `onClose`.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { useLatestOnly } from '@/core/paging/latestOnly';
import { store } from '@/core/store/store';
import type { UserAddress } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { getTimeDistanceColor } from '@/listings/cards/deliveryColors';
import { changeActiveLocation } from '@/location/activeLocation';
import { checkServiceability } from '@/location/api';
import { addressTitle } from '@/location/savedAddresses';
import { Press } from '@/ui/buttons/Press';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { ReachLine } from './ReachLine';

interface Props {
  navigation: Pick<ScreenProps<'RestaurantsDetails'>['navigation'], 'navigate'>;
  /**
   * Records are told apart by object and not by id, both for refusals and for the spinner, so a
   * caller that rebuilds the list resets what its rows show.
   */
  addressList: readonly UserAddress[];
  /** 1 once a served address has become the active place, 0 when the person leaves. */
  onClose: (result: 0 | 1) => void;
  /** Comes before the search for a place opens. */
  onNavigated: () => void;
}

/** Where else the outlet in front could deliver to. */
export function SavedAddresses({ navigation, addressList, onClose, onNavigated }: Props) {
  // Each `next()` ends the turn before it, so at most one answer can change the place however many
  // addresses were pressed.
  const turns = useLatestOnly();
  // The address pressed last, as long as its answer is awaited; its row shows the spinner.
  const [asked, setAsked] = useState<UserAddress>();
  /** Why addresses aren't served. A new list has new records, and so begins without. */
  const [refusals, setRefusals] = useState<ReadonlyMap<UserAddress, string>>(new Map());

  const openSearch = () => {
    onNavigated();
    navigation.navigate('SearchAddress');
  };

  const choose = async (address: UserAddress) => {
    // Read at the moment of the press, so the question is about the merchant and ordering type of
    // that moment, not those of the last render.
    const { activeMerchant: merchantId, orderingType: orderType } = store.getState().cartReducer;
    // Taken before the wait, so that turns follow the order of the presses and not that of the
    // replies.
    const signal = turns.next();
    setAsked(address);
    // The signal isn't handed to the request: one that has been overtaken still runs to its end,
    // and its refusal can be noted.
    const answer = await checkServiceability({
      merchantId,
      orderType,
      point: address,
      isSettingUp: true,
    });
    // Stands before the check for a newer turn because a refusal stays true for its own address.
    // With Home and then Work pressed, Home still gets its "Too far" while Work keeps the spinner.
    // A missing answer is no refusal, so that row can be pressed again. Copying the latest map
    // keeps refusals that arrive close together and gives React a new object to notice.
    if (answer?.is_serviceable === false) {
      setRefusals((before) => new Map(before).set(address, answer.message ?? ''));
    }
    // Another address has been chosen since, or none after all.
    if (signal.aborted) return;
    // Must follow the check above, or an overtaken answer would stop the spinner of the newer
    // request.
    setAsked(undefined);
    // Without a yes the popup stays open, and another address can be tried.
    if (!answer?.is_serviceable) return;
    // Comes before `onClose(1)`, which tells the owner that the address is already the active
    // place.
    changeActiveLocation(address, 'delivery');
    onClose(1);
  };

  return (
    <BottomPopup hasList onClose={() => onClose(0)}>
      <Press onPress={openSearch} style={styles.search}>
        <Text numberOfLines={1} style={styles.placeholder}>
          {strings.lblSearchSpecificLocation}
        </Text>
        <Image source={imageRegistry.imgSearch} contentFit="contain" style={styles.icon} />
      </Press>
      <Text accessibilityRole="header" style={styles.heading}>
        {strings.lblYourSavedAddress}
      </Text>
      <DashBorder />
      <ScrollView style={styles.list}>
        {addressList.map((address, index) => (
          <View key={address.id}>
            {index > 0 && <DashBorder bgColor={colorPalette.silver} styles={styles.line} />}
            <AddressRow
              address={address}
              refusal={refusals.get(address)}
              isAsked={address === asked}
              onPress={() => void choose(address)}
            />
          </View>
        ))}
      </ScrollView>
    </BottomPopup>
  );
}

interface RowProps {
  address: UserAddress;
  /** Why it isn't served; missing as long as it may be. */
  refusal: string | undefined;
  isAsked: boolean;
  onPress: () => void;
}

/**
 * A refusal disables the row, fades it and puts the reason where the delivery time would be. The
 * reason may be empty, and the row is disabled even then.
 */
const AddressRow = ({ address, refusal, isAsked, onPress }: RowProps) => {
  // Empty or missing parts are dropped before joining: house "12", no building and note "Ring"
  // give "12, Ring", without a stray comma.
  const {
    address_name: name,
    house,
    building_name: building,
    delivery_instruction: note,
  } = address;
  // Already in words here, so it is shown as it is. The `!!` below keeps an empty string from
  // becoming a child of the `View`, since React Native takes strings only inside `Text`.
  const { delivery_time: time } = address;
  return (
    <Press
      disabled={refusal !== undefined}
      onPress={onPress}
      style={[styles.row, refusal !== undefined && styles.refused]}
    >
      <Image source={imageRegistry.home} contentFit="contain" style={styles.icon} />
      <View style={styles.texts}>
        <Text style={textStyles.label}>{`${addressTitle(name)} >`}</Text>
        <Text style={textStyles.detail}>{[house, building, note].filter(Boolean).join(', ')}</Text>
        <Text style={textStyles.detail}>{address.delivery_area}</Text>
        {refusal !== undefined && <Text style={styles.reason}>{refusal}</Text>}
        {refusal === undefined && !!time && (
          <ReachLine
            mode="delivery"
            reach={{ text: time, color: getTimeDistanceColor(time, 'Minutes', 'time') }}
          />
        )}
      </View>
      {isAsked && <ActivityIndicator size="small" color={colorPalette.eggPlant} />}
    </Press>
  );
};

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    height: fontRatio(44),
    marginBottom: percentOfHeight(2),
    paddingHorizontal: percentOfWidth(4),
    borderWidth: 1,
    borderColor: colorPalette.newSilver,
    borderRadius: percentOfWidth(2),
  },
  placeholder: { flex: 1, ...textStyles.detail },
  icon: { width: fontRatio(18), height: fontRatio(18) },
  heading: { ...textStyles.heading, marginBottom: percentOfHeight(1) },
  list: { flexGrow: 0, flexShrink: 1, maxHeight: percentOfHeight(60) },
  line: { height: StyleSheet.hairlineWidth },
  row: { flexDirection: 'row', gap: percentOfWidth(3), paddingVertical: percentOfHeight(1.5) },
  refused: { opacity: 0.4 },
  texts: { flex: 1, gap: fontRatio(2) },
  reason: { ...textStyles.strongBody, color: colorPalette.meatRed },
});
