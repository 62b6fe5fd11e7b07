/*
 * Shows the place under the pin with a button to change it and one to confirm it. What it draws
 * follows from `place`, `state` and `isLost`: an address if there is a place, else grey bars while
 * one is awaited, else a message of trouble. The same words go to `useAnnounced`, so what is seen
 * and what is announced have one source. It asks for nothing itself and leaves both presses to its
 * parent.
 */
import { Animated, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { useAnnounced } from '@/ui/frame/useAnnounced';
import { useMoveTo } from '@/ui/frame/useMoveTo';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import type { useMapPinPlace } from './useMapPinPlace';

export interface MapPinPanelProps {
  title: string;
  /**
   * Only what is read here: moving the pin and waiting for it stay with the screens.
   */
  pin: Pick<ReturnType<typeof useMapPinPlace>, 'place' | 'state'>;
  /** Nobody knows where the device is, so no map could be opened. */
  isLost: boolean;
  /**
   * Blocks both buttons while the parent works on the confirmation.
   */
  isConfirming: boolean;
  onChange: () => void;
  onConfirm: () => void;
}

/** What stands under the pin. It has the same height whatever is known, so that the map stays put. */
export function MapPinPanel({
  title,
  pin: { place, state },
  isLost,
  isConfirming,
  onChange,
  onConfirm,
}: MapPinPanelProps) {
  const { bottom } = useSafeAreaInsets();
  // A place can still be here while the next one is being looked up. It then stays readable but
  // faded to 0.4, and the bars don't come back.
  const isOld = state !== 'known';
  const opacity = useMoveTo(isOld ? 0.4 : 1, { from: 1, duration: 200 });
  // Waiting ends with a place, a lost device or a failed lookup. Without a place, "failed"
  // therefore shows the trouble, while other states show the bars unless the device is lost.
  const isWaiting = !place && !isLost && state !== 'failed';
  const trouble = isLost ? strings.LBLLOCATIONDETECTIONERROR : strings.msgNoAddressAtPin;
  // Missing parts are dropped with their comma: "Juhu" and "Juhu Tara Road" give "Juhu, Juhu Tara
  // Road", and without a locality only the address is left.
  const words = place && [place.locality, place.address].filter(Boolean).join(', ');
  useAnnounced(words ?? (isWaiting ? null : trouble));
  // A lost device doesn't count as waiting, so the change button is there when no map can be
  // opened. Otherwise it is made invisible instead of being removed, which keeps the row's height.
  const canChange = !isConfirming && !isWaiting;

  return (
    <View style={[styles.panel, { paddingBottom: bottom + fontRatio(16) }]}>
      <View style={styles.row}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Press
          aria-hidden={!canChange}
          disabled={!canChange}
          hitSlop={14}
          onPress={onChange}
          style={!canChange && styles.hidden}
        >
          <Text style={styles.change}>{strings.btnChange}</Text>
        </Press>
      </View>
      <View style={styles.place}>
        {place ? (
          <Animated.View style={{ opacity }}>
            <Text numberOfLines={1} style={styles.locality}>
              {place.locality}
            </Text>
            <Text numberOfLines={2} style={styles.address}>
              {place.address}
            </Text>
          </Animated.View>
        ) : isWaiting ? (
          <View>
            <View style={[skeletonStyles.block, styles.bar, styles.shortBar]} />
            <View style={[skeletonStyles.block, styles.bar]} />
          </View>
        ) : (
          <Text style={styles.address}>{trouble}</Text>
        )}
      </View>
      <PrimaryButton
        next
        label={strings.btnConfirmLocation}
        disabled={isConfirming || !place}
        loading={isConfirming || isWaiting}
        onPress={onConfirm}
      />
    </View>
  );
}

/**
 * Used both as line height and in the least height of `place`, which has room for one locality
 * line and two address lines: 26 + 2 × 18 = 62 before scaling. The bars need 4 + 18 + 8 + 14 = 44
 * and fit in. Whoever changes `numberOfLines` has to change that sum too.
 */
const ADDRESS_LINE = fontRatio(18);
const LOCALITY_LINE = fontRatio(26);

const styles = StyleSheet.create({
  panel: {
    paddingHorizontal: percentOfWidth(5),
    paddingTop: fontRatio(14),
    backgroundColor: colorPalette.white,
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.12)',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.slate,
  },
  change: {
    ...textStyles.link,
  },
  hidden: { opacity: 0 },
  place: {
    minHeight: LOCALITY_LINE + 2 * ADDRESS_LINE,
    marginTop: fontRatio(4),
    marginBottom: fontRatio(16),
  },
  locality: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(20),
    lineHeight: LOCALITY_LINE,
    color: colorPalette.black,
  },
  address: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    lineHeight: ADDRESS_LINE,
    color: colorPalette.black,
  },
  bar: { height: fontRatio(14), marginTop: fontRatio(8), borderRadius: fontRatio(4) },
  shortBar: { width: '45%', height: fontRatio(18), marginTop: fontRatio(4) },
});
