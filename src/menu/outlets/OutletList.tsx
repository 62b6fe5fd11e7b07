/*
 * Shows the outlets as a group of radio buttons and reports the outcome through a single callback.
 * No choice is kept here: a press goes straight to `onClose` with the id of that row, and the
 * checked mark follows the `currentRestaurant` prop. Closing the popup reports the outlet in
 * front, so the owner gets a usable id either way. Each row has `reachOfSibling` work out its time
 * or distance and lets `ReachLine` draw it.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { usePopupShown } from '@/core/analytics/usePopupShown';
import type { OrderingType } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { DashBorder } from '@/ui/widgets/DashBorder';

import type { SiblingOutlet } from '../outletTypes';
import { reachOfSibling } from './reach';
import { ReachLine } from './ReachLine';

interface Props {
  /** The outlet in front. */
  currentRestaurant: number;
  /**
   * Shown in the order given. The number in the sentence above the list is the length of this
   * array, so it counts the outlet in front only if the caller includes it.
   */
  outlets: readonly SiblingOutlet[];
  restaurantName: string;
  deliveryMethod: OrderingType;
  /** Gets the chosen outlet: the one in front when the person stays with it. */
  onClose: (merchantId: number) => void;
}

/** All outlets of the restaurant that can take the order. */
export function Outlets({
  currentRestaurant,
  outlets,
  restaurantName,
  deliveryMethod,
  onClose,
}: Props) {
  usePopupShown('Switch outlet - popup', 'Restaurant Screen');

  const { lblWeFound, lblOutletOf, lblNearYou } = strings;
  return (
    <BottomPopup hasList onClose={() => onClose(currentRestaurant)}>
      <Text style={styles.found}>
        {`${lblWeFound} ${outlets.length} ${lblOutletOf} ${restaurantName} ${lblNearYou}:`}
      </Text>
      <Text accessibilityRole="header" style={styles.heading}>
        {strings.lblChooseOutlet}
      </Text>
      <DashBorder />
      <ScrollView accessibilityRole="radiogroup" style={styles.list}>
        {outlets.map((outlet) => (
          <Outlet
            key={outlet.id}
            item={outlet}
            selectedOutlet={currentRestaurant}
            deliveryMethod={deliveryMethod}
            selectOutlet={onClose}
          />
        ))}
      </ScrollView>
    </BottomPopup>
  );
}

interface OutletProps {
  item: SiblingOutlet;
  selectedOutlet: number;
  deliveryMethod: OrderingType;
  /**
   * Also called when the checked row is pressed; the owner then gets the same id as on a plain
   * close.
   */
  selectOutlet: (merchantId: number) => void;
}

const Outlet = ({ item, selectedOutlet, deliveryMethod, selectOutlet }: OutletProps) => {
  // If no outlet in the list has the id in front, no row is checked.
  const isSelected = item.id === selectedOutlet;
  // Null when the outlet lacks the field that the mode needs, `delivery_time` for delivery and
  // `distance` otherwise; the row then shows its location alone. An amount of 0 still gives an
  // object, so it is shown.
  const reach = reachOfSibling(item, deliveryMethod);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={textStyles.label}>{item.location}</Text>
        {reach && <ReachLine reach={reach} mode={deliveryMethod} />}
      </View>
      <IconButton
        label={item.location}
        icon={isSelected ? imageRegistry.radio_checked : imageRegistry.radio_unchecked}
        size={fontRatio(20)}
        accessibilityRole="radio"
        aria-checked={isSelected}
        onPress={() => selectOutlet(item.id)}
      />
    </View>
  );
};

/**
 * In `list`, no growth keeps a short list as tall as its rows, while the shrinking and the maximum
 * height make a long one scroll inside the popup.
 */
const styles = StyleSheet.create({
  found: { ...textStyles.detail, marginBottom: fontRatio(4) },
  heading: { ...textStyles.heading, marginBottom: percentOfHeight(1) },
  list: { flexGrow: 0, flexShrink: 1, maxHeight: percentOfHeight(60) },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: percentOfHeight(1.5) },
  texts: { flex: 1, gap: fontRatio(4) },
});
