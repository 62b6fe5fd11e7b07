/*
 * Shows a sheet with three entries over the app while a flag in the store is set. The outer
 * component only watches the flag, so the sheet and its hooks exist only while it is open. Each
 * way out clears that flag: an entry, the round close button, the plus, the veil and the close
 * request of the modal layer.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { navigate } from '@/core/navigation/navigationRef';
import { setPlusTabPopupVisible } from '@/core/store/homeSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { stack } from '@/core/tables/routes';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { eventForTrackRestaurant } from '@/lists/track/eventForTrackRestaurant';
import { NavigationButton } from '@/lists/trackSearch/NavigationButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { ModalLayer } from '@/ui/popups/ModalLayer';
import { useOwnPress } from '@/ui/popups/useOwnPress';
import { Veil } from '@/ui/popups/Veil';

/**
 * The literal types from "as const" let an icon name index imageRegistry and keep each route exact
 * for navigate. The route also serves as the React key, so no two entries may share one.
 */
const entries = [
  {
    icon: 'trackRestaurantIcon',
    label: strings.trackRestaurants,
    route: stack.TRACK_RESTAURANT,
    isNew: true,
  },
  { icon: 'imgPost', label: strings.createAPost, route: stack.POST_MEDIA_SCREEN, isNew: false },
  { icon: 'imgRecco', label: strings.askARecco, route: stack.ASK_QUESTIONS, isNew: false },
] as const;

type Entry = (typeof entries)[number];

interface Props {
  /** Where the middle of the bar's "+" lies, as a share of the window's width. */
  plusMiddle: number;
}

/** The three ways to contribute. Drawn with the tab bar, so it shows only where the bar does. */
export function PlusTabPopup(props: Props) {
  const isVisible = useAppSelector(({ homeReducer }) => homeReducer.plusTabPopupVisible);
  return isVisible && <Ways {...props} />;
}

function Ways({ plusMiddle }: Props) {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  // The sheet centres its children, so the shift counts from the middle of the window. With five
  // tabs plusMiddle is 2.5 / 5 = 0.5 and nothing moves. Without the home tab it is 1.5 / 4 =
  // 0.375, and percentOfWidth(-12.5) moves the neck and the plus to the left.
  const underPlus = { transform: [{ translateX: percentOfWidth(100 * (plusMiddle - 0.5)) }] };

  const close = () => dispatch(setPlusTabPopupVisible(false));
  const closeAtPlus = useOwnPress(close);

  // The flag is cleared before navigating: left set, it would have the sheet still open when the
  // user comes back to the tabs.
  function choose({ route }: Entry) {
    close();
    if (route === stack.TRACK_RESTAURANT) eventForTrackRestaurant('center_create_button_clicked');
    navigate(route);
  }

  // The veil is last in the tree, so only its zIndex of -1 keeps it behind the sheet. Without that
  // it would cover the entries and take their presses.
  return (
    <ModalLayer animationType="slide" onClose={close}>
      <View style={[styles.sheet, { paddingBottom: insets.bottom + fontRatio(2) }]}>
        <View style={styles.card}>
          {entries.map((entry) => (
            <Press key={entry.route} onPress={() => choose(entry)}>
              <NavigationButton
                withShadow
                withFullWidth
                image={imageRegistry[entry.icon]}
                label={entry.label}
                showNewTag={entry.isNew}
              />
            </Press>
          ))}
          <IconButton
            label="Close"
            icon={imageRegistry.imgRoundClose}
            size={fontRatio(30)}
            style={styles.close}
            onPress={close}
          />
        </View>
        <Image source={imageRegistry.neck} style={[styles.neck, underPlus]} />
        <IconButton
          label="Close"
          icon={imageRegistry.plusTab}
          size={fontRatio(52)}
          box={fontRatio(60)}
          onPress={closeAtPlus}
          style={[styles.plus, underPlus]}
        />
      </View>
      {/* After the sheet, so that a browser gives the focus to the first entry. */}
      <Veil style={styles.backdrop} onPress={close} />
    </ModalLayer>
  );
}

/**
 * The automatic top margin pushes the sheet to the lower edge. The close button is 30 units in
 * size and raised by 15, so it sits half above the card.
 */
const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: -1,
    backgroundColor: colorPalette.silverWithOpacity,
  },
  sheet: { marginTop: 'auto', alignItems: 'center' },
  card: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    width: percentOfWidth(90),
    height: fontRatio(220),
    paddingVertical: fontRatio(12),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.newLightYellow,
  },
  close: {
    position: 'absolute',
    top: -fontRatio(15),
    right: fontRatio(12),
    borderRadius: fontRatio(15),
    backgroundColor: colorPalette.pureWhite,
  },
  neck: { width: fontRatio(40), height: fontRatio(25) },
  plus: {
    // As deep as the neck's foot is wide on the circle.
    marginTop: -fontRatio(8),
    borderRadius: fontRatio(30),
    backgroundColor: colorPalette.newLightYellow,
  },
});
