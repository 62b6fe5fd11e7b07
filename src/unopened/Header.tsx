/*
 * Stacks a back button with an optional text beside it, a title and a dashed line. It keeps no
 * state and doesn't navigate by itself: a press on the button is passed straight to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { BackButton } from '@/ui/buttons/BackButton';
import { DashBorder } from '@/ui/widgets/DashBorder';

interface Props {
  title: string;
  onClickBack: () => void;
  /** Beside the back button, while `showRight` is set. */
  isRightTitle?: string;
  /**
   * The side text needs both props: `isRightTitle` alone shows nothing, and `showRight` alone
   * gives an empty Text.
   */
  showRight?: boolean;
}

/** A way back, and a large title under it. */
export const Header = ({ title, onClickBack, isRightTitle, showRight = false }: Props) => (
  <View style={styles.header}>
    <View style={styles.row}>
      <BackButton color={colorPalette.pureWhite} onPress={onClickBack} />
      {showRight && <Text style={textStyles.label}>{isRightTitle}</Text>}
    </View>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <DashBorder />
  </View>
);

/**
 * The title's top margin adds to the gap of the header, so percentOfHeight(1) plus
 * percentOfHeight(1.5) lie between the row and the title.
 */
const styles = StyleSheet.create({
  header: { gap: percentOfHeight(1), paddingBottom: percentOfHeight(1.8) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(2),
    minHeight: percentOfHeight(3.5),
  },
  title: {
    marginTop: percentOfHeight(1.5),
    fontFamily: fontFamilies.sofiaBold,
    fontSize: percentOfHeight(3.5),
    color: colorPalette.black,
  },
});
