/*
 * Draws the top of the hub: a row with the token badge and the button for a new post, a row with
 * the title and a picture, and a search bar that serves as a button. The tokens open after a
 * sign-in check, while the other two navigate at once.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { isSignedIn } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { TokensBadge } from '@/rewards/TokensBadge';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { AnimatedSearchBar } from '@/ui/search/AnimatedSearchBar';

/** The ways to one's tokens, to a post of one's own and to the search. */
export function HubHeader() {
  const navigation = useNavigation<AppNavigation>();
  // Completes the label for screen readers: 'Your tokens: 250' with 250 tokens, or plain 'Your
  // tokens' until the count is known, so that no unconfirmed number is read out. Since the
  // selector returns a string, an unchanged text causes no new render.
  const tokens = useAppSelector(({ tokenReducer }) =>
    tokenReducer.areTokensKnown ? `: ${tokenReducer.tokens}` : '',
  );

  // Navigates only if isSignedIn returns true; it is given the navigation as well.
  const openTokens = () => {
    if (isSignedIn(navigation)) navigation.navigate('Tokens');
  };

  // The background comes first and fills the header, so what follows is painted over it. The empty
  // view between the badge and the button takes the free width and pushes the button to the right
  // edge.
  return (
    <View style={styles.header}>
      <Image source={imageRegistry.gameCardBg} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.row}>
        <Press accessibilityLabel={`Your tokens${tokens}`} hitSlop={12} onPress={openTokens}>
          <TokensBadge />
        </Press>
        <View style={styles.rest} />
        <Press
          hitSlop={8}
          onPress={() => navigation.navigate('PostMediaScreen')}
          style={styles.create}
        >
          <SmallPicture source={imageRegistry.plusBlack} style={styles.plus} />
          <Text style={styles.createText}>Share a post</Text>
        </Press>
      </View>
      <View style={styles.row}>
        <Text accessibilityRole="header" style={styles.title}>
          {strings.ONBOARDINGTITLE1}
        </Text>
        <SmallPicture source={imageRegistry.spotlight} style={styles.picture} />
      </View>
      <AnimatedSearchBar
        isButtonOnly
        renderSearch
        onSearchPress={() => navigation.navigate('SearchItem')}
      />
    </View>
  );
}

const PICTURE = fontRatio(92);

/**
 * The title's automatic right margin does for the second row what the empty view does for the
 * first: it moves the picture to the right edge. The hidden overflow cuts the background image
 * along the rounded lower corners.
 */
const styles = StyleSheet.create({
  header: {
    gap: fontRatio(10),
    overflow: 'hidden',
    paddingTop: fontRatio(10),
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: fontRatio(18),
    borderBottomLeftRadius: fontRatio(24),
    borderBottomRightRadius: fontRatio(24),
    backgroundColor: colorPalette.eggPlant,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  rest: { flex: 1 },
  create: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(6),
    paddingHorizontal: fontRatio(12),
    paddingVertical: fontRatio(6),
    borderRadius: fontRatio(16),
    backgroundColor: colorPalette.newYellow,
  },
  plus: { width: fontRatio(12), height: fontRatio(12) },
  createText: { ...textStyles.link, color: colorPalette.black },
  title: {
    ...textStyles.pageTitle,
    // Two lines in every window: one would touch the picture.
    maxWidth: fontRatio(190),
    marginRight: 'auto',
    fontSize: fontRatio(28),
    lineHeight: fontRatio(32),
    color: colorPalette.pureWhite,
  },
  picture: { width: PICTURE, height: PICTURE },
});
