import { combinedEvents } from '@/core/analytics/combinedEvents';
import { strings } from '@/core/tables/strings';

import { MapPinPopup } from './MapPinPopup';

interface Props {
  isShown: boolean;
  /** True: the person wants to be found. */
  onAnswer: (isEnabled: boolean) => void;
}

/** Says why the app wants to know where the device is. */
export const MapPinPermission = ({ isShown, onAnswer }: Props) =>
  isShown && (
    <MapPinPopup
      heading={strings.lblHelpLocateYou}
      button={strings.btnEnableLocation}
      onClose={() => onAnswer(false)}
      onPress={() => {
        void combinedEvents('button_clicked', {
          Button_source: 'Location Permission Modal',
          Button_title: strings.btnEnableLocation,
        });
        onAnswer(true);
      }}
    >
      {strings.LBLKNOWINGYOURLOCATION}
    </MapPinPopup>
  );
