/*
 * Draws a row of overlapping round faces with one line of text after them. `LikedUser` decides
 * whether the row is a button or a plain view, and `Faces` fills both in the same way. A user with
 * a picture gets a photo, and one without gets an avatar made from the name, in the same size and
 * with the same overlap.
 */
import { StyleSheet, Text, View, type TextStyle } from 'react-native';

import type { LikedUsersPreview } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { Avatar } from '@/ui/images/Avatar';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

interface Props {
  /**
   * May be empty: the text then starts at the left edge, without the margin that parts it from the
   * faces.
   */
  users: NonNullable<LikedUsersPreview['users']>;
  /** What the backend says about all of them. */
  content?: string;
  /** Left out, the strip is a part of what one presses. */
  onPress?: () => void;
}

/** Some faces of those who like a post. */
export const LikedUser = ({ onPress, ...faces }: Props) =>
  onPress ? (
    <Press
      accessibilityLabel={faces.content || 'Likes'}
      onPress={() => onPress()}
      style={styles.strip}
    >
      <Faces {...faces} labelStyle={styles.besideButtons} />
    </Press>
  ) : (
    <View style={styles.strip}>
      <Faces {...faces} />
    </View>
  );

/**
 * Returns a fragment, so that faces and text are direct children of the strip and its row lays
 * them out. Keys are positions, so users with equal names don't clash.
 */
const Faces = ({
  users,
  content,
  labelStyle,
}: Omit<Props, 'onPress'> & { labelStyle?: TextStyle }) => (
  <>
    {users.map(({ image_url: uri, display_name: name }, index) =>
      uri ? (
        <GumletScaledImage
          key={index}
          source={{ uri }}
          defaultSource={imageRegistry.imgUserPlaceHolder}
          style={[styles.photo, index > 0 && styles.overlap]}
        />
      ) : (
        <Avatar
          key={index}
          hasEdge
          name={name}
          width={SIDE}
          height={SIDE}
          borderRadius={SIDE / 2}
          fontSize={fontRatio(8.5)}
          marginLeft={index > 0 ? OVERLAP : 0}
        />
      ),
    )}
    <Text
      numberOfLines={1}
      style={[styles.label, users.length > 0 && styles.besideFaces, labelStyle]}
    >
      {content}
    </Text>
  </>
);

const SIDE = fontRatio(16);
/**
 * Pulls a face over the one before it; the first has none to cover. Before scaling, three faces
 * take 16 + 9 + 9 = 34.
 */
const OVERLAP = -fontRatio(7);
/**
 * Padding widens the strip by this much above and below for the finger, and an equal negative
 * margin takes it back, so the neighbours stay where they are.
 */
const REACH = 8;

const styles = StyleSheet.create({
  strip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: REACH,
    marginVertical: -REACH,
  },
  overlap: { marginLeft: OVERLAP },
  photo: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    borderWidth: 0.5,
    borderColor: '#0000004d',
    backgroundColor: colorPalette.pureWhite,
  },
  label: {
    flexShrink: 1,
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(16),
    color: colorPalette.slate,
  },
  besideButtons: { maxWidth: percentOfWidth(58) },
  besideFaces: { marginLeft: fontRatio(5) },
});
