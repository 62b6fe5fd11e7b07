/*
 * Draws the card that ends the strip: a row of overlapping faces, a text made from the users, and
 * a button that opens the screen for posting media. Its measures come from the same small or large
 * set as those of the post cards, so it lines up with its neighbours.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { memo } from '@/platform/memo';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import { mediaUsersText } from './mediaUsersText';
import { LARGE_STRIP, SMALL_STRIP } from './stripSizes';
import type { MediaUsers } from './useMediaPostData';

interface Props {
  users: MediaUsers;
  btnTitle: string;
  /**
   * Besides the measures, it sets smaller type with up to four lines instead of three, and a lower
   * button.
   */
  small: boolean;
}

/** The end of the strip: who posted, and the way to do so oneself. */
export const MediaUsersCard = memo(function MediaUsersCard({ users, btnTitle, small }: Props) {
  const navigation = useNavigation();
  const { width, height, chip, face } = small ? SMALL_STRIP : LARGE_STRIP;
  // Half a chip is added to the height because the post cards have that much padding below their
  // media. Each face after the first moves left by half its size: three faces of 30 take 30 + 15 +
  // 15 = 60.
  return (
    <View style={[styles.card, { width, height: height + chip / 2 }]}>
      <Image source={imageRegistry.mediaUsersBg} contentFit="cover" style={styles.ground} />
      <View style={styles.faces}>
        {users.user_data.map(({ name, image_url: url }, index) => (
          <View key={index} style={index > 0 && { marginLeft: -face / 2 }}>
            <UserProfileImage name={name} url={url} size={face} withBorder />
          </View>
        ))}
      </View>
      <Text numberOfLines={small ? 4 : 3} style={[styles.text, small && styles.smallText]}>
        {mediaUsersText(users)}
      </Text>
      <PrimaryButton
        label={btnTitle}
        width={width - fontRatio(small ? 14 : 20)}
        height={fontRatio(small ? 28 : 36)}
        fontSize={fontRatio(small ? 11 : 13)}
        onPress={() => navigation.navigate('PostMediaScreen')}
      />
    </View>
  );
});

/**
 * The picture fills the card without taking part in the layout and is drawn first, so faces, text
 * and button lie over it. These three share the fixed height evenly.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    padding: fontRatio(6),
    borderRadius: fontRatio(10),
  },
  ground: { ...StyleSheet.absoluteFill },
  faces: { flexDirection: 'row' },
  text: { ...textStyles.label, textAlign: 'center' },
  smallText: { fontSize: fontRatio(11), lineHeight: fontRatio(14) },
});
