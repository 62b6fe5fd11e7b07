import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useAppSelector } from '@/core/store/hooks';
import type { SocialProfile } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { FeedShare } from '@/sharing/FeedShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

/** For somebody whom nobody follows yet. */
export function ShareProfileCard({ profile }: { profile?: Pick<SocialProfile, 'profile'> }) {
  const [isSharing, setIsSharing] = useState(false);
  const picture = useAppSelector(({ cartReducer }) => cartReducer.userProfile?.image_url);
  const { display_name: name = '', share_message: message } = profile?.profile ?? {};

  const share = () => {
    setIsSharing(true);
    void combinedEvents('pop_up_shown', {
      Pop_up_type: 'Share drawer - popup',
      Pop_up_page: 'List details',
    });
  };

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <UserProfileImage name={name} url={picture} size={percentOfHeight(4)} />
        <Text style={styles.title}>Share profile with friends</Text>
      </View>
      <Text style={textStyles.detail}>Send your profile to friends so they can follow you</Text>
      <PrimaryButton
        next
        label="Share"
        width={percentOfWidth(30)}
        height={fontRatio(36)}
        onPress={share}
      />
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
});
