/*
 * Shows a card with a message, the tokens earned and a row of faces, all taken from the route's
 * params; nothing is fetched here. Touching a face leads to that friend's profile, or to the
 * request to complete one's own. Both ways take the card off the stack first, so that coming back
 * doesn't land on it again.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { askForCompleteProfile } from '@/auth/socialGate';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { ScreenProps } from '@/core/navigation/screens';
import { viewer } from '@/core/session/viewer';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';
import { UserProfileImage } from '@/ui/images/UserProfileImage';
import { CardOverPage } from '@/ui/popups/CardOverPage';
import { CoinAnimation } from '@/ui/widgets/CoinAnimation';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

import type { JoinedFriend } from './types';

/** Friends who have joined through the person's invitations, over the hub. */
export default function JoinedFriendsScreen({
  navigation,
  route,
}: ScreenProps<'JoinedFriendsModal'>) {
  // Read without a fallback: whoever opens the card has to send all three.
  const { message, totalTokens, friends } = route.params;

  // A second touch while the card is already leaving would otherwise take the screen below it
  // away, too.
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  // The profile screen takes the id under the name `userData`, hence the renaming.
  const open = ({ user_id: userData }: JoinedFriend) => {
    if (!navigation.isFocused()) return;
    // Compared with true, so a missing viewer or an unknown state counts as incomplete.
    if (viewer()?.profile_completed === true) {
      // Replaces the card instead of lying over it: going back from the profile leads to the page
      // that was beneath the card.
      return navigation.replace('PublicProfile', { userData });
    }
    // The card goes first, so the request for a profile comes up over the page beneath. It gets
    // the app-wide ref, as this screen's own `navigation` belongs to a card that is closing.
    navigation.goBack();
    askForCompleteProfile(navigationRef);
  };

  return (
    <CardOverPage closesOnTouchBeside onClose={close} style={styles.card}>
      <ScreenStatusBar backgroundColor={colorPalette.white} />
      <CoinAnimation style={styles.coins} />
      <Text accessibilityRole="header" style={styles.message}>
        {message}
      </Text>
      {totalTokens > 0 && (
        <View>
          <TokensBanner message={`${totalTokens} tokens earned`} />
        </View>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.friends}
      >
        {friends.map((friend) => (
          <Press key={friend.user_id} onPress={() => open(friend)} style={styles.friend}>
            <UserProfileImage name={friend.name} url={friend.image_url} size={FACE} />
            <Text numberOfLines={1} style={styles.name}>
              {friend.name}
            </Text>
          </Press>
        ))}
      </ScrollView>
    </CardOverPage>
  );
}

/**
 * Declared after the component but read only when it renders, by which time the module has loaded.
 */
const FACE = fontRatio(56);

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: 0 },
  coins: { width: percentOfWidth(34), aspectRatio: 1 },
  message: {
    ...textStyles.heading,
    marginVertical: fontRatio(10),
    paddingHorizontal: percentOfWidth(8),
    textAlign: 'center',
  },
  strip: { alignSelf: 'stretch', flexGrow: 0, marginVertical: fontRatio(14) },
  friends: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: fontRatio(12),
    paddingHorizontal: percentOfWidth(5),
  },
  friend: { width: fontRatio(76), alignItems: 'center', gap: fontRatio(6) },
  name: { ...textStyles.strongBody, textAlign: 'center' },
});
