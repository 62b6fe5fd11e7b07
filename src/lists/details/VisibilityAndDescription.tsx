/*
 * Draws a line with an icon, the visibility and the number of restaurants, and below it the
 * description if there is one.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { SmallPicture } from '@/ui/images/SmallPicture';

interface Props {
  /**
   * Missing counts as private, for the icon and the word alike.
   */
  isPublic?: boolean;
  /** How many restaurants the list holds. */
  count: number;
  /**
   * Missing or empty leaves out the whole line, with its margin.
   */
  description?: string;
}

/**
 * Begins with a space because it follows the word directly: 1 gives 'Public • 1 restaurant', 2
 * gives 'Public • 2 restaurants', and 0 leaves just 'Public'.
 */
const countText = (count: number) =>
  count > 0 ? ` • ${count} ${count === 1 ? 'restaurant' : 'restaurants'}` : '';

/** Who may see a list, what it holds, and what it is about. */
export const VisibilityAndDescription = ({ isPublic = false, count, description = '' }: Props) => (
  <>
    <View style={styles.line}>
      <SmallPicture
        source={isPublic ? imageRegistry.imgPublic : imageRegistry.imgPrivate}
        style={styles.icon}
      />
      <Text style={textStyles.detail}>
        {isPublic ? 'Public' : 'Private'}
        {countText(count)}
      </Text>
    </View>
    {description !== '' && <Text style={styles.description}>{description}</Text>}
  </>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(5) },
  icon: { width: fontRatio(13), height: fontRatio(13) },
  description: { ...textStyles.body, marginTop: fontRatio(8) },
});
