/*
 * Draws the heading of a block in the hub, a small picture with a title beside it that is marked
 * as a header for screen readers.
 */
import { StyleSheet, Text, View, type ImageRequireSource } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { SmallPicture } from '@/ui/images/SmallPicture';

interface Props {
  title: string;
  picture: ImageRequireSource;
}

export const BlockHeading = ({ title, picture }: Props) => (
  <View style={styles.row}>
    <SmallPicture source={picture} style={styles.picture} />
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
  </View>
);

const PICTURE = fontRatio(36);

/**
 * With flex: 1 the title gets the width that the picture leaves, so a long one wraps instead of
 * running over the edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    marginBottom: fontRatio(10),
    paddingHorizontal: percentOfWidth(5),
  },
  picture: { width: PICTURE, height: PICTURE },
  title: { ...textStyles.heading, flex: 1 },
});
