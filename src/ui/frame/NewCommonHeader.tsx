/*
 * Lays out the top row of a page: an optional arrow, the title, and whatever the page puts at the
 * right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { BackArrow } from '@/ui/buttons/BackArrow';

interface Props {
  title: string;
  /** Goes back; without it there is no arrow. */
  backButton?: () => void;
  rightComponent?: ReactNode;
}

/** A page's title, between a way back and what the page can do. */
export function NewCommonHeader({ title, backButton, rightComponent }: Props) {
  // An empty title loses its header role, so screen readers meet no nameless heading. Its text
  // element stays, because its `flex: 1` is what pushes `rightComponent` to the far edge.
  return (
    <View style={styles.row}>
      {backButton && <BackArrow size={ARROW} style={styles.back} onPress={backButton} />}
      <Text accessibilityRole={title ? 'header' : undefined} style={styles.title}>
        {title}
      </Text>
      {rightComponent}
    </View>
  );
}

/**
 * The smaller of the two shares, so the arrow outgrows neither a narrow window nor a low one. It
 * may stand below the component, which reads it only when it renders.
 */
const ARROW = Math.min(percentOfWidth(8), percentOfHeight(4));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: fontRatio(10),
    marginHorizontal: percentOfWidth(5),
  },
  back: {
    width: percentOfWidth(10),
    height: percentOfHeight(6.4),
    alignItems: 'flex-start',
  },
  title: {
    flex: 1,
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(24),
    color: colorPalette.darkBlack,
  },
});
