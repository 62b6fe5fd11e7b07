/*
 * Offers other delivery addresses in a popup over the cart. Its top depends on the place in use:
 * an unsaved one is shown with a button to save it, while a saved one gives way to a search field.
 * Below come the first few saved addresses from the store, and AddressRows checks the one that is
 * pressed. The result either closes the popup or, after a pause, sends the person to another
 * outlet; all other moves are callbacks of the parent.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { AddressRows } from './AddressRows';

/**
 * Also the threshold for the "see all" link: three addresses are shown without it, while a fourth
 * stays hidden and brings the link up.
 */
const MOST_ROWS = 3;
/** The person sees the address being taken before another menu opens. */
const MOVE_AFTER_MS = 500;

interface Props {
  onClose: () => void;
  /** Looks for a place that isn't saved yet. */
  searchAddress: () => void;
  /** Saves the place in use. */
  addThisAddress: () => void;
  /**
   * Reachable only while there are more addresses than the popup shows.
   */
  seeAllAddresses: () => void;
  /**
   * Gets the id of the outlet that serves the picked address, when the cart's own outlet doesn't.
   */
  changeOutlet: (merchantId: number) => void;
}

/** Over the cart: where else it could be delivered. */
export function SavedAddresses({
  onClose,
  searchAddress,
  addThisAddress,
  seeAllAddresses,
  changeOutlet,
}: Props) {
  // Read live from the store, so the rows follow the list while the popup is open.
  const { activeLocation, serviceableAddressList: addresses } = useAppSelector(
    ({ addressReducer }) => addressReducer,
  );
  // Without any place at all, the id is missing too, so the branch for an unsaved place is drawn,
  // with an empty address.
  const [place] = activeLocation;

  return (
    <BottomPopup hasList onClose={onClose}>
      {place?.id === undefined ? (
        <View style={styles.top}>
          <Text accessibilityRole="header" style={textStyles.heading}>
            {strings.LBLYOURCURRENTLOCATION}
          </Text>
          <DashBorder styles={styles.line} />
          {!!place?.locality && <Text style={textStyles.label}>{place.locality}</Text>}
          <Text style={styles.place}>{place?.address}</Text>
          <PrimaryButton
            next
            label={strings.BTNADDTHISADDRESS}
            width={percentOfWidth(85)}
            onPress={addThisAddress}
          />
        </View>
      ) : (
        <Press onPress={searchAddress} style={styles.search}>
          <Image source={imageRegistry.imgSearch} style={styles.searchIcon} contentFit="contain" />
          <Text numberOfLines={1} style={styles.searchText}>
            {strings.lblSearchSpecificLocation}
          </Text>
        </Press>
      )}
      {addresses.length > 0 && (
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={textStyles.cardTitle}>
            {strings.lblYourSavedAddressCart}
          </Text>
          {addresses.length > MOST_ROWS && (
            <Text
              accessibilityRole="button"
              style={textStyles.link}
              onPress={() => seeAllAddresses()}
            >
              {strings.lblSeeAll}
            </Text>
          )}
        </View>
      )}
      <ScrollView style={styles.list} showsVerticalScrollIndicator={false}>
        <AddressRows
          addresses={addresses.slice(0, MOST_ROWS)}
          onPicked={(pick) => {
            // Refusals never get here, as AddressRows keeps them in their rows. For "served"
            // pickAddress has already changed the active location, so closing is all that is left.
            // For another outlet onClose isn't called here; the parent only hears of it through
            // changeOutlet.
            if (pick.outcome === 'served') onClose();
            else setTimeout(() => changeOutlet(pick.outlet), MOVE_AFTER_MS);
          }}
        />
      </ScrollView>
    </BottomPopup>
  );
}

/**
 * With flexGrow 0 the list is only as tall as its rows, and beyond half of the window's height it
 * scrolls.
 */
const styles = StyleSheet.create({
  top: { marginBottom: fontRatio(20) },
  line: { marginVertical: fontRatio(10) },
  place: { ...textStyles.detail, marginBottom: fontRatio(16) },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    height: fontRatio(42),
    marginTop: fontRatio(4),
    marginBottom: fontRatio(16),
    paddingHorizontal: fontRatio(12),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
  },
  searchIcon: { width: fontRatio(16), height: fontRatio(16) },
  searchText: { ...textStyles.body, flex: 1, color: colorPalette.slate },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  list: { flexGrow: 0, maxHeight: percentOfHeight(50) },
});
