/*
 * Invites somebody to share a profile and opens the share dialog for it. Pressing the button sets
 * one flag, which shows FeedShare, and reports the share; closing the dialog clears the flag so
 * that it can be opened again. The name and the message come from the profile that is passed in,
 * the picture from the user profile in the store.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import type { SocialProfile } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { FeedShare } from '@/sharing/FeedShare';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import { reportProfileShared } from '../profileEvents';

/** For somebody whom nobody follows yet. */
export function ShareProfileCard({ profile }: { profile?: Pick<SocialProfile, 'profile'> }) {
  // FeedShare is mounted from the start and only shown or hidden by this flag.
  const [isSharing, setIsSharing] = useState(false);
  // Undefined while the store holds no user profile; UserProfileImage then has just the name to go
  // by.
  const picture = useAppSelector(({ cartReducer }) => cartReducer.userProfile?.image_url);
  // Without a profile the name is empty and the message undefined. The default for the name covers
  // undefined only, while the message is also guarded against null further down, where it turns
  // into an empty text.
  const { display_name: name = '', share_message: message } = profile?.profile ?? {};

  // The report is sent with the press, so it counts dialogs opened, whether or not anything is
  // shared from them.
  const share = () => {
    setIsSharing(true);
    reportProfileShared();
  };

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <UserProfileImage name={name} url={picture} size={percentOfHeight(4)} />
        <Text style={styles.title}>Share profile with friends</Text>
      </View>
      <Text style={textStyles.detail}>Send your profile to friends so they can follow you</Text>
      <Press hitSlop={8} onPress={share} style={styles.button}>
        <Text style={styles.label}>Share</Text>
        <SmallPicture isWhite source={imageRegistry.next} style={styles.arrow} />
      </Press>
      <FeedShare
        isShowModal={isSharing}
        headerTitle="Share profile"
        profileData={profile}
        hideForSocial="instagram"
        message={message ?? ''}
        onRequestClose={() => setIsSharing(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'flex-start',
    gap: fontRatio(10),
    margin: percentOfWidth(5),
    padding: percentOfWidth(4),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: 8,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(10) },
  title: { ...textStyles.label, flex: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(6),
    minHeight: 32,
    paddingHorizontal: fontRatio(14),
    borderRadius: fontRatio(6),
    backgroundColor: colorPalette.eggPlant,
  },
  label: { ...textStyles.link, color: colorPalette.pureWhite },
  arrow: { width: fontRatio(12), height: fontRatio(12) },
});
