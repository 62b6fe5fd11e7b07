import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { isSignedIn } from '@/auth/socialGate';
import { useIsViewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import { FollowAuthor, type FollowOptions } from './FollowAuthor';

interface Props extends FollowOptions {
  /** The post, or another record with an author. */
  profile: Partial<Pick<FeedPost, 'user_data' | 'created_date'>>;
  onOpenProfile: () => void;
  /** On a card: the name above the username, and no date. */
  fromList?: boolean;
}

/** Who wrote a post, and the button to follow them. */
export function FeedHeader({ profile, onOpenProfile, fromList = false, ...button }: Props) {
  const navigation = useNavigation();
  const { user_data: author, created_date: date } = profile;
  const isOwn = useIsViewer(author?.id);
  if (!author) return null;

  const username = author.username ? `@${author.username.toLowerCase()}` : '';

  const moveToProfile = () => {
    if (isSignedIn(navigation, 'social')) onOpenProfile();
  };

  const picture = <UserProfileImage name={author.name} url={author.image_url} size={PICTURE} />;
  return (
    <View style={styles.row}>
      {isOwn && picture}
      <Press
        accessibilityRole="link"
        onPress={moveToProfile}
        style={[styles.author, !isOwn && styles.besideButton]}
      >
        {!isOwn && picture}
        <View style={styles.names}>
          <Text numberOfLines={1} style={fromList ? styles.name : [styles.small, styles.line]}>
            <Text style={styles.name}>{author.name}</Text>
            {!fromList && username && ` ${username}`}
          </Text>
          {(fromList ? username : date) && (
            <Text numberOfLines={1} style={styles.small}>
              {fromList ? username : date}
            </Text>
          )}
        </View>
      </Press>
      {!isOwn && <FollowAuthor {...button} author={author} />}
    </View>
  );
}

const PICTURE = percentOfHeight(5);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  author: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: PICTURE },
  names: { flex: 1, marginLeft: percentOfWidth(4) },
  /** The widest label, so that names don't move when it changes. */
  besideButton: { paddingRight: percentOfWidth(23) },
  name: { ...textStyles.label },
  /** Has room for the name, while the dots after a cut are as small as the username. */
  line: { lineHeight: textStyles.label.lineHeight },
  small: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(15),
    color: colorPalette.slate,
  },
});
