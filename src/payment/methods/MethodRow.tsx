/*
 * Draws one line of the payment page, which the props turn into a radio button, a plain button or
 * an entry to a form. It keeps no state: the caller says whether the row is selected or down, and
 * gets the press back through `onPress`. The icon, texts and mark sit on one line, and the
 * downtime notice goes below it.
 */
import { Image, type ImageSource } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

interface Props {
  /** A packaged picture or the address of one. Without it the place stays empty. */
  icon?: number | ImageSource | string;
  label: string;
  /** In place of a label that only reads well. */
  spokenLabel?: string;
  /**
   * Smaller text under the label; an empty string leaves no gap, as it is skipped like undefined.
   */
  detail?: string;
  /** Left out by rows that pay or lead on at once. */
  isSelected?: boolean;
  /** Leads to a form. */
  isEntry?: boolean;
  /** The gateway reports that it fails: it is shown, but not to be had. */
  isDown?: boolean;
  /**
   * Without it the row is disabled, which suits rows that only show the present choice.
   */
  onPress?: () => void;
}

/** One way to pay. */
export function MethodRow({
  icon,
  label,
  spokenLabel,
  detail,
  isSelected,
  isEntry = false,
  isDown = false,
  onPress,
}: Props) {
  const { radio_checked: checked, radio_unchecked: unchecked } = imageRegistry;
  // Whether `isSelected` was passed decides the kind of row, not its value: false gives an
  // unchecked radio, undefined gives a button without a mark. Default it to false and each paying
  // or entry row would turn into a radio.
  const isChoice = isSelected !== undefined;
  // Being down outranks being selected: the row can't be pressed, and both the picture and
  // `aria-checked` report it as unchecked, even while the selection still names it.
  return (
    <Press
      accessibilityRole={isChoice ? 'radio' : 'button'}
      accessibilityLabel={spokenLabel}
      aria-checked={isChoice ? isSelected && !isDown : undefined}
      disabled={isDown || !onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={[styles.line, isDown && styles.faint]}>
        <View style={styles.iconBox}>
          {icon !== undefined && <Image source={icon} style={styles.icon} contentFit="contain" />}
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={isEntry ? styles.entry : textStyles.strongBody}>
            {isEntry ? label.toUpperCase() : label}
          </Text>
          {!!detail && (
            <Text numberOfLines={1} style={textStyles.detail}>
              {detail}
            </Text>
          )}
        </View>
        {isChoice && (
          <Image source={isSelected && !isDown ? checked : unchecked} style={styles.mark} />
        )}
        {isEntry && (
          <Image
            source={imageRegistry.rightArrowBlack}
            tintColor={colorPalette.eggPlant}
            style={styles.arrow}
            contentFit="contain"
          />
        )}
      </View>
      {isDown && <Text style={styles.downtime}>{strings.lblDowntimeError}</Text>}
    </Press>
  );
}

/**
 * The downtime notice is indented by the sum of these two, so it starts exactly below the label.
 * Change them here and both places follow.
 */
const ICON_WIDTH = fontRatio(36);
const GAP = fontRatio(12);

const styles = StyleSheet.create({
  row: { paddingVertical: fontRatio(10), paddingHorizontal: percentOfWidth(5) },
  pressed: { backgroundColor: colorPalette.accent },
  line: { flexDirection: 'row', alignItems: 'center', gap: GAP, minHeight: fontRatio(28) },
  faint: { opacity: 0.5 },
  iconBox: { width: ICON_WIDTH, height: fontRatio(24) },
  icon: { width: '100%', height: '100%' },
  texts: { flex: 1 },
  entry: textStyles.link,
  mark: { width: fontRatio(18), height: fontRatio(18) },
  arrow: { width: fontRatio(14), height: fontRatio(14), marginRight: fontRatio(2) },
  downtime: { ...textStyles.detail, marginLeft: ICON_WIDTH + GAP, color: colorPalette.meatRed },
});
