/*
 * Shows the picture, names, bio and follower counts of a profile, with room for a button of the
 * caller's below. The parts are read from the nested `profile`, which may be absent, so each has
 * its own fallback. Owners without a bio get a link to the editor in its place. The two counts
 * open the same screen and differ only in the side that they ask for.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { useIsViewer } from '@/core/session/viewer';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import type { Profile } from '../types';

interface Props {
  profileData: Profile;
  bottomButton?: ReactNode;
}

/** Who somebody is, and how many follow whom. */
export function UserProfileHeaderView({ profileData, bottomButton }: Props) {
  // The default covers only an undefined `profile`; a null one would still fail at the reads
  // below.
  const { id, image_url: picture, profile = {} } = profileData;
  const isOwn = useIsViewer(id);
  // `||` rather than `??`, so that an empty display name gives way to the name of the account as
  // well.
  const name = profile.display_name || profileData.name;

  return (
    <View style={styles.row}>
      <UserProfileImage name={name} url={picture} size={PICTURE} />
      <View style={styles.column}>
        <Text accessibilityRole="header" numberOfLines={1} style={textStyles.heading}>
          {name}
        </Text>
        {!!profile.username && (
          <Text numberOfLines={1} style={styles.username}>
            @{profile.username}
          </Text>
        )}
        {profile.bio ? (
          <Text numberOfLines={3} style={styles.bio}>
            {profile.bio}
          </Text>
        ) : (
          isOwn && <AddBio profileData={profileData} />
        )}
        <View style={styles.counts}>
          <Count screen="followers" count={profile.total_follows} profileData={profileData} />
          <Count screen="following" count={profile.total_following} profileData={profileData} />
        </View>
        {bottomButton && <View style={styles.button}>{bottomButton}</View>}
      </View>
    </View>
  );
}

/**
 * Rendered only where the bio is missing or empty and the viewer is the owner; on other people's
 * profiles that place stays blank. The navigation hook lives here, so the header itself doesn't
 * need it.
 */
function AddBio({ profileData }: Pick<Props, 'profileData'>) {
  const navigation = useNavigation<AppNavigation>();
  const openEditor = () =>
    navigation.navigate('SocialOnboardingProfile', {
      profileDetails: profileData,
      isBioUpdate: true,
    });
  return (
    <Press hitSlop={8} onPress={openEditor} style={styles.addBio}>
      <Text style={textStyles.link}>{strings.lblAddBio}</Text>
      <SmallPicture source={imageRegistry.imgPencil} style={styles.pencil} />
    </Press>
  );
}

/**
 * The keys do double duty: they choose the label, and `Count` sends them on as `for_screen`.
 * Renaming one changes what the next screen receives.
 */
const LABELS = { followers: strings.lblFollowers, following: strings.lblFollowing };

interface CountProps extends Pick<Props, 'profileData'> {
  screen: keyof typeof LABELS;
  count?: number;
}

/**
 * A count that the profile doesn't have is shown as 0, and can still be pressed.
 */
function Count({ screen, count = 0, profileData }: CountProps) {
  const navigation = useNavigation<AppNavigation>();
  // A push adds a new screen even if one of the same name is open below. One can go from a list to
  // a person and on to that person's list, and come back step by step.
  const open = () =>
    navigation.dispatch(
      StackActions.push('ProfileFollowersFollowing', {
        user_id: profileData.id,
        for_screen: screen,
        profileData,
      }),
    );
  // Indian grouping: 1234567 becomes 12,34,567. The same text goes into the accessibility label,
  // so that number and word are read as one.
  const number = count.toLocaleString('en-IN');
  const label = LABELS[screen].toLowerCase();
  return (
    <Press accessibilityLabel={`${number} ${label}`} onPress={open} style={styles.count}>
      <Text style={styles.number}>{number}</Text>
      <Text style={styles.label}>{label}</Text>
    </Press>
  );
}

/**
 * Stands below the component that uses it, which works because the component reads it only when it
 * renders.
 */
const PICTURE = percentOfHeight(10);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: percentOfWidth(4),
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: percentOfHeight(2),
    backgroundColor: colorPalette.palePurple,
  },
  column: { flex: 1 },
  username: textStyles.detail,
  bio: { ...textStyles.body, marginTop: fontRatio(4) },
  addBio: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: fontRatio(6),
    marginTop: fontRatio(4),
  },
  pencil: { width: fontRatio(12), height: fontRatio(12) },
  counts: { flexDirection: 'row', gap: fontRatio(20) },
  /** As high as a finger needs; the texts around come nearer. */
  count: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: fontRatio(4),
    paddingVertical: fontRatio(8),
  },
  number: {
    fontFamily: fontFamilies.secondaryBold,
    fontSize: fontRatio(16),
    lineHeight: fontRatio(24),
    color: colorPalette.eggPlant,
  },
  label: textStyles.detail,
  button: { marginTop: fontRatio(4) },
});
