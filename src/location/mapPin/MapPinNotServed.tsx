/*
 * Tells the person that the pin's place isn't served and hands both ways on to the parent. It
 * keeps no state: the popup stays until the parent turns `isShown` off.
 */
import { StyleSheet, Text } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { colorPalette } from '@/core/tables/colors';
import { strings } from '@/core/tables/strings';

import { MapPinPopup } from './MapPinPopup';

interface Props {
  isShown: boolean;
  onClose: () => void;
  onChange: () => void;
}

/** The cart's restaurant doesn't deliver to the pin. */
export const MapPinNotServed = ({ isShown, onClose, onChange }: Props) =>
  isShown && (
    <MapPinPopup
      heading={strings.lblLocationNotServiceable}
      button={strings.btnChange}
      onClose={onClose}
      onPress={() => {
        // Not awaited, so that counting the press doesn't hold up the change.
        void combinedEvents('button_clicked', {
          Button_source: 'Not Serviceable Modal',
          Button_title: strings.btnChange,
        });
        onChange();
      }}
    >
      <Text style={styles.message}>{strings.lblSelectedLocationNotServiceable}</Text>
    </MapPinPopup>
  );

/**
 * The message lies inside the popup's own Text and inherits its size and spacing; only the colour
 * differs.
 */
const styles = StyleSheet.create({ message: { color: colorPalette.meatRed } });
