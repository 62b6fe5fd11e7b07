/*
 * Lays out one scrolling column that offers two ways to bring friends in: a main button that
 * starts contact sharing and, below an "OR" divider, a card that leads to an invite link. It keeps
 * no state and decides nothing itself; each press goes straight to a callback from the props, so
 * permission, progress and failure are for the caller to show. YourFriendsSection renders it in
 * place of the search box and list while no contacts are shared and no members are known.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

import { ActionCard } from './ActionCard';

interface Props {
  /**
   * With the share function of useContactSharing, this settles only after the numbers are sent and
   * the lists reloaded, not as soon as the permission question is answered.
   */
  onShareClick: () => Promise<void>;
  onShareLink: () => void;
}

/** For whoever has shared no contacts yet. */
export const SharePrompt = ({ onShareClick, onShareLink }: Props) => (
  <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
    <Text accessibilityRole="header" style={styles.title}>
      Share contacts to find your friends on Morsle
    </Text>
    <Image source={imageRegistry.shareContactLogo} contentFit="contain" style={styles.picture} />
    <View style={styles.reward}>
      <Text style={textStyles.body}>For every friend added, you will receive</Text>
      <View style={styles.pill}>
        <TokensBanner message="250 tokens" />
      </View>
    </View>
    <PrimaryButton next noDebounce label="SHARE CONTACTS" onPress={onShareClick} />
    <View style={styles.divider}>
      <View style={styles.line} />
      <Text style={textStyles.detail}>OR</Text>
      <View style={styles.line} />
    </View>
    <View style={styles.invite}>
      <ActionCard
        icon={imageRegistry.handshakeIcon}
        text="Share an invite link to your friends"
        label="Invite >"
        onPress={onShareLink}
      />
    </View>
  </ScrollView>
);

/**
 * The content centres its children at their own width, so the divider and the invite card stretch
 * themselves. Without that, the two lines with flex: 1 would have no spare width to share and
 * would vanish beside "OR".
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', paddingVertical: fontRatio(16) },
  title: {
    ...textStyles.heading,
    paddingHorizontal: percentOfWidth(12),
    textAlign: 'center',
  },
  picture: {
    width: percentOfWidth(70),
    height: percentOfHeight(26),
    marginVertical: fontRatio(20),
  },
  reward: { alignItems: 'center', gap: fontRatio(8), marginBottom: fontRatio(22) },
  pill: { flexDirection: 'row' },
  divider: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    marginVertical: fontRatio(20),
    marginHorizontal: percentOfWidth(5),
  },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: colorPalette.silver },
  invite: { alignSelf: 'stretch' },
});
