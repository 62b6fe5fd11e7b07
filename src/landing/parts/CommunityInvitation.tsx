/*
 * Closes the page with a heading and, below it, either posts of the community or a picture. The
 * picture serves two cases: a page outside the tabs, and an answer that brought no feeds.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { asLines } from '@/core/text/asLines';
import { FeedSnapshots } from '@/feed/snapshots/FeedSnapshots';
import { useFeedSnapshots } from '@/feed/snapshots/useFeedSnapshots';

interface Props {
  /**
   * Added unscaled to the scaled padding: an inset of 34 makes fontRatio(20) + 34.
   */
  bottomInset: number;
  /** Without the tabs there is no way to the community: a picture stands for it. */
  isInTabs: boolean;
}

/** The foot of the page: what the community has to offer wherever people are. */
export const CommunityInvitation = ({ bottomInset, isInTabs }: Props) => (
  <View style={[styles.block, { paddingBottom: fontRatio(20) + bottomInset }]}>
    <Text style={styles.text}>{asLines(strings.lblMumbaisBestResto1)}</Text>
    {isInTabs ? <Posts /> : <Illustration />}
  </View>
);

/**
 * A component of its own, so that the hook for the snapshots runs only inside the tabs.
 */
function Posts() {
  const { value: feeds, isAnswered } = useFeedSnapshots();
  // Before the answer FeedSnapshots is drawn without feeds, so the picture doesn't flash up first.
  // An empty list counts as a value and goes to FeedSnapshots too.
  if (isAnswered && !feeds) return <Illustration />;
  return <FeedSnapshots isForZeroState feeds={feeds} />;
}

const Illustration = () => (
  <Image source={imageRegistry.broZeroState} style={styles.picture} contentFit="contain" />
);

/**
 * The block grows into the height that is left over, and spreads its contents across it.
 */
const styles = StyleSheet.create({
  block: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: fontRatio(16),
    paddingTop: fontRatio(20),
    backgroundColor: colorPalette.newLightYellow,
  },
  text: {
    textAlign: 'center',
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(18),
    lineHeight: fontRatio(23),
    color: colorPalette.black,
  },
  picture: { width: percentOfHeight(23), height: percentOfHeight(18.4) },
});
