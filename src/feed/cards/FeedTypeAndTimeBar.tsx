/*
 * Draws the line of a card that names its kind and date, with a small icon in front. `iconOf`
 * picks the icon by the same `type` that is printed, so the two can't disagree. Given `onPress`,
 * the text, though not the icon, takes presses and is announced as a link.
 */
import { StyleSheet, Text, View, type ImageRequireSource } from 'react-native';

import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { SmallPicture } from '@/ui/images/SmallPicture';

interface Props {
  /**
   * Printed as it stands: 'List' with the date '2d' reads "List • 2d". Without a date the filter
   * drops the empty part, so no dot is left hanging.
   */
  type: 'Post' | 'List' | 'Recco' | 'Comment' | 'Reply';
  /** Of a comment, the post that it stands under. */
  profile?: Pick<FeedPost, 'created_date'>;
  /** Opens the card: who can't press its free places presses here. */
  onPress?: () => void;
}

/**
 * 'Comment' and 'Reply' share the default, so a new type would get the comment icon without a type
 * error.
 */
function iconOf(type: Props['type']): ImageRequireSource {
  switch (type) {
    case 'Post':
      return imageRegistry.postsProfile;
    case 'List':
      return imageRegistry.listsProfile;
    case 'Recco':
      return imageRegistry.reccoProfile;
    default:
      return imageRegistry.imgComment;
  }
}

/** What a card shows, and from when it is. */
export const FeedTypeAndTimeBar = ({ type, profile, onPress }: Props) => (
  <View style={styles.row}>
    <SmallPicture source={iconOf(type)} style={styles.icon} />
    <Text
      numberOfLines={1}
      style={styles.text}
      accessibilityRole={onPress && 'link'}
      onPress={onPress}
    >
      {[type, profile?.created_date].filter(Boolean).join(' • ')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(5),
    marginTop: fontRatio(4),
    marginBottom: fontRatio(8),
  },
  icon: { width: fontRatio(14), height: fontRatio(14) },
  text: {
    flexShrink: 1,
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(15),
    color: colorPalette.silver,
  },
});
