/*
 * Shows the earned tokens, a card for the friend if there is one, two cards about tokens and the
 * button that leads on. Tokens, friend and location come from the store, which the screen only
 * reads. Each element waits in its own TokenIntroEntrance, with a delay counted from its position
 * in the column. Without tokens the screen moves on by itself right after mounting, the same way
 * the button goes.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isEmptyObject } from '@/core/util/values';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { DeferRender } from '@/ui/frame/DeferRender';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';
import { CoinAnimation } from '@/ui/widgets/CoinAnimation';

import { openTabs } from '../openTabs';
import { FriendCard } from './FriendCard';
import { EarnCard, RedeemCard } from './TokenIntroCards';
import { TokenIntroEntrance } from './TokenIntroEntrance';

/** The elements come in one after the other: the first almost at once, the rest two seconds apart. */
const delayOf = (position: number): number => (position === 0 ? 500 : position * 2000);

/** Welcomes a new user with the tokens that signing up has earned. */
export default function TokenIntroScreen({ navigation }: ScreenProps<'TokenIntro'>) {
  // A missing value counts as 0 and so also skips the screen.
  const tokens = useAppSelector(({ tokenReducer }) => tokenReducer.onBoardingTokensEarned) || 0;
  const friend = useAppSelector(({ tokenReducer }) => tokenReducer.referralCodeUserDetail);
  // Reduced to a boolean, so the screen renders again when a location appears or goes, not at each
  // change of the list.
  const hasLocation = useAppSelector(
    ({ addressReducer }) => addressReducer.activeLocation.length > 0,
  );
  // Where the bottom inset is 0, the content gets the padding of its sides there instead, which
  // keeps the button off the edge.
  const { top, bottom } = useSafeAreaInsets();
  const hasFriend = !isEmptyObject(friend);
  // The friend's card takes position 1 and pushes the rest back by one. With it the cards begin at
  // 2000, 4000 and 6000 ms and the button at 8000; without it the cards begin at 2000 and 4000 and
  // the button at 6000.
  const firstCard = hasFriend ? 2 : 1;

  // With an active location the tabs open as for a new user; otherwise LocationOnBoard comes
  // first. navigate keeps this screen underneath, so the user can come back to it.
  const openLandingPage = () => {
    if (hasLocation) openTabs(true);
    else navigation.navigate('LocationOnBoard');
  };

  // Reads the tokens and location of the latest render without making them dependencies of the
  // effect below.
  const skipWithoutTokens = useEffectEvent(() => {
    if (tokens === 0) openLandingPage();
  });
  // The empty list ties the skip to mounting: coming back from LocationOnBoard does not send the
  // user on again, nor would tokens that fall to 0 later.
  useEffect(() => skipWithoutTokens(), []);

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScreenStatusBar backgroundColor={colorPalette.black} />
      <DeferRender>
        <ScrollView
          contentContainerStyle={[styles.content, { paddingBottom: bottom || percentOfWidth(5) }]}
          showsVerticalScrollIndicator={false}
        >
          <TokenIntroEntrance from="zoom" delayMs={delayOf(0)}>
            <CoinAnimation style={[styles.coins, { width: percentOfWidth(hasFriend ? 15 : 36) }]} />
            <View
              accessible
              accessibilityRole="header"
              accessibilityLabel={`Congrats! You have earned ${tokens} tokens.`}
              style={styles.title}
            >
              <Text style={styles.words}>Congrats! You have earned</Text>
              <View style={styles.sum}>
                <Image source={imageRegistry.coinIcon} style={styles.coin} />
                <Text style={styles.words}>{tokens} tokens.</Text>
              </View>
            </View>
          </TokenIntroEntrance>
          <View style={styles.cards}>
            {hasFriend && (
              <TokenIntroEntrance from="right" delayMs={delayOf(1)}>
                <FriendCard friend={friend} />
              </TokenIntroEntrance>
            )}
            <TokenIntroEntrance from="left" delayMs={delayOf(firstCard)}>
              <EarnCard />
            </TokenIntroEntrance>
            <TokenIntroEntrance from="right" delayMs={delayOf(firstCard + 1)}>
              <RedeemCard />
            </TokenIntroEntrance>
          </View>
          <TokenIntroEntrance from="below" delayMs={delayOf(firstCard + 2)}>
            <PrimaryButton
              next
              label={strings.lblStartExplore.toUpperCase()}
              onPress={openLandingPage}
            />
          </TokenIntroEntrance>
        </ScrollView>
      </DeferRender>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorPalette.black },
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingHorizontal: percentOfWidth(5) },
  coins: { alignSelf: 'center', aspectRatio: 1 },
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: fontRatio(6),
  },
  sum: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(6) },
  words: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(20),
    color: colorPalette.pureWhite,
  },
  coin: { width: fontRatio(20), height: fontRatio(20) },
  cards: { gap: percentOfWidth(3), marginTop: percentOfWidth(6), marginBottom: percentOfWidth(16) },
});
