/*
 * Draws one row: an arrow back, a title on one line and a button for each action; arrow and title
 * are left out if not given. It keeps no state: the caller decides through `onBack`, `withLine`
 * and `atScreenEdge` what shows, and a press goes straight to the caller's function.
 */
import { Image, type ImageSource } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { Press } from '@/ui/buttons/Press';

export interface HeaderAction {
  /** A packaged picture or an address. Tells the actions of one screen apart. */
  icon: number | string | ImageSource;
  onPress: () => void;
  /** What a screen reader calls it. */
  label?: string;
}

interface Props {
  title?: string;
  actions: readonly HeaderAction[];
  onBack?: () => void;
  withLine: boolean;
  /** Nothing above it keeps it off the edge of the screen. */
  atScreenEdge: boolean;
}

/**
 * React needs keys that differ within a row. A packaged picture numbered 12 gives '12', an address
 * gives itself, and a source object gives its `uri`. An object without a `uri` gives '', so one
 * header can hold no more than one of those, nor the same icon twice.
 */
const keyOf = (icon: HeaderAction['icon']) =>
  typeof icon === 'object' ? (icon.uri ?? '') : String(icon);

export function ScreenHeader({ title, actions, onBack, withLine, atScreenEdge }: Props) {
  return (
    <View style={[styles.row, atScreenEdge && styles.spaceAbove, withLine && styles.line]}>
      {onBack && (
        <BackArrow size={fontRatio(26)} box={fontRatio(36)} onPress={onBack} style={styles.back} />
      )}
      {isStringNonEmpty(title) && (
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      )}
      {actions.map(({ icon, onPress, label }) => (
        <Press
          key={keyOf(icon)}
          accessibilityLabel={label}
          hitSlop={6}
          onPress={() => onPress()}
          style={styles.action}
        >
          <Image source={icon} style={styles.icon} contentFit="contain" />
        </Press>
      ))}
    </View>
  );
}

/**
 * The title's `flex: 1` takes the free width and so pushes the actions to the far end; without a
 * title they follow the arrow directly. As `textStyles.pageTitle` is spread after it, a `flex` in
 * there would win.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: percentOfWidth(3),
  },
  spaceAbove: { paddingTop: percentOfWidth(3) },
  line: { borderBottomWidth: 1, borderBottomColor: colorPalette.borderSilver },
  back: {
    marginRight: fontRatio(8),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
  },
  title: {
    flex: 1,
    ...textStyles.pageTitle,
  },
  action: {
    width: fontRatio(32),
    height: fontRatio(32),
    marginLeft: fontRatio(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: percentOfWidth(3),
    backgroundColor: colorPalette.newLightYellow,
  },
  icon: { width: fontRatio(20), height: fontRatio(20) },
});
