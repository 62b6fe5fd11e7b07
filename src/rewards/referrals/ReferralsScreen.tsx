/*
 * Loads the viewer's referral record and shows a spinner, a failure with a retry, or the content
 * with a share button below it. The content depends on the friends: with at least one, it greets
 * the viewer and lists friends and coupons, and with none it shows an invitation. The steps of the
 * program, if there are some, and the code itself close the page in both cases. The one record
 * feeds the sections and the share button alike, so they agree on the code and the savings.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { useViewerId } from '@/core/session/viewer';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { CardStrip } from '@/listings/cards/CardStrip';
import { useSection } from '@/listings/pages/useSection';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { fetchUserReferral } from '../api';
import { ReferCouponCard } from '../ReferCouponCard';
import type { ReferredFriend, UserReferral } from '../types';
import { ReferCouponsView } from './ReferCouponsView';
import { FRIEND_WIDTH, ReferralFriendCard } from './ReferralFriendCard';
import { shareCode } from './shareCode';

/** The person's code, who has joined with it, and what that has brought. */
export default function ReferralsScreen({ navigation, route }: ScreenProps<'ReferralsScreen'>) {
  const pageSource = route.params?.pageSource;
  const viewerId = useViewerId();
  // Somebody else's code would be shared after a change of account.
  const {
    value: referral,
    isAnswered,
    refresh,
  } = useSection(fetchUserReferral, { query: String(viewerId) });

  // An effect event reads the current `pageSource` without being a dependency, so the effect below
  // can keep its empty list and report a view once per mount, not again when the parameters
  // change.
  const report = useEffectEvent(
    () =>
      void combinedEvents('page_view', { Page_name: 'Referral details', Page_source: pageSource }),
  );
  useEffect(() => report(), []);

  // The order of the checks matters: a value wins over everything else, an answer without a value
  // is a failure, and neither means that loading goes on. The share button stands outside the
  // scroll view, so it stays in sight, and inside the first branch, so it cannot be pressed before
  // there is a code.
  return (
    <Page>
      <NewCommonHeader title={strings.lblReferral} backButton={navigation.goBack} />
      <DashBorder />
      {referral ? (
        <>
          <ScrollView showsVerticalScrollIndicator={false} style={styles.rest}>
            <Referral referral={referral} />
          </ScrollView>
          <View style={styles.footer}>
            <PrimaryButton
              next
              label={strings.SHARE_CODE.toUpperCase()}
              onPress={() => shareCode(referral, pageSource)}
            />
          </View>
        </>
      ) : isAnswered ? (
        <LoadFailure onRetry={refresh} />
      ) : (
        <ActivityIndicator size="large" color={colorPalette.eggPlant} style={styles.rest} />
      )}
    </Page>
  );
}

/**
 * The program's title appears only when there are friends, while its steps appear either way. An
 * empty list drops the whole section, title included. Steps are plain strings that may repeat, so
 * their index is the key, and index + 1 is the printed number.
 */
function Referral({ referral }: { referral: UserReferral }) {
  const { referral_program_data: program, user_details: details } = referral;
  const friends = details.referred_friends;
  return (
    <>
      {friends.length > 0 ? (
        <>
          <Friends friends={friends} />
          <ReferCouponsView referralData={referral} />
          <View style={styles.band} />
        </>
      ) : (
        <View style={styles.invitation}>
          <Text style={styles.header}>{referral.header}</Text>
          <Image source={imageRegistry.referFriend} style={styles.picture} contentFit="contain" />
          <Text style={styles.tag}>{referral.tag}</Text>
        </View>
      )}
      {program.list.length > 0 && (
        <View style={styles.program}>
          {friends.length > 0 && (
            <Text accessibilityRole="header" style={textStyles.cardTitle}>
              {program.title}
            </Text>
          )}
          {program.list.map((step, index) => (
            <View key={index} style={styles.step}>
              <Text style={[textStyles.body, styles.number]}>{index + 1}.</Text>
              <Text style={[textStyles.body, styles.rest]}>{step}</Text>
            </View>
          ))}
        </View>
      )}
      <View style={styles.code}>
        <ReferCouponCard
          hideBtn
          couponCode={referral.referral_code}
          offerSavingTitle={referral.offer_savings_title}
        />
      </View>
    </>
  );
}

/**
 * The greeting names the viewer from the stored profile, not from the referral, and stays without
 * a name while there is no profile. The parent mounts this for one friend or more, so the wording
 * needs just two forms: 1 gives "friend has" and 2 gives "friends have".
 */
function Friends({ friends }: { friends: readonly ReferredFriend[] }) {
  const name = useAppSelector(({ cartReducer }) => cartReducer.userProfile?.name ?? '');
  // `FRIEND_WIDTH` is the width the card gives itself, so item and card match with no gap between
  // them. The slider comes with the sixth friend: five do without it.
  return (
    <View style={styles.friends}>
      <View style={styles.greeting}>
        <Text accessibilityRole="header" style={textStyles.heading}>
          Hi, {name} 👋
        </Text>
        <Text style={textStyles.body}>
          {friends.length} {friends.length === 1 ? 'friend has' : 'friends have'} joined through
          your invitation. Follow them to explore food together.
        </Text>
      </View>
      <CardStrip
        data={friends}
        keyOf={({ user_id: id }) => id}
        itemWidth={FRIEND_WIDTH}
        gap={0}
        hasSlider={friends.length > 5}
        renderItem={(friend) => <ReferralFriendCard item={friend} />}
      />
    </View>
  );
}

/**
 * Has to stand above the styles, which read it as the module loads. The components above may use
 * `styles` all the same, because they read it only when they render.
 */
const PICTURE = percentOfWidth(55);

/**
 * `rest` serves three places: the scroll view, the spinner and the text of a step, each filling
 * what its neighbours leave. The fixed width and right alignment of `number` keep the dots of
 * steps 9 and 10 in line.
 */
const styles = StyleSheet.create({
  rest: { flex: 1 },
  footer: { alignItems: 'center', paddingVertical: fontRatio(10) },
  invitation: {
    alignItems: 'center',
    gap: fontRatio(10),
    paddingTop: fontRatio(20),
    paddingHorizontal: percentOfWidth(5),
  },
  header: { ...textStyles.heading, textAlign: 'center' },
  picture: { width: PICTURE, height: PICTURE },
  tag: {
    textAlign: 'center',
    fontFamily: fontFamilies.sofiaExtraBold,
    fontSize: fontRatio(20),
    lineHeight: fontRatio(26),
    color: colorPalette.eggPlant,
  },
  friends: { gap: fontRatio(14), paddingVertical: fontRatio(16) },
  greeting: { gap: fontRatio(4), paddingHorizontal: percentOfWidth(5) },
  band: { height: fontRatio(8), backgroundColor: colorPalette.ligthGrey },
  program: { gap: fontRatio(8), paddingTop: fontRatio(20), paddingHorizontal: percentOfWidth(5) },
  step: { flexDirection: 'row', gap: fontRatio(6) },
  number: { width: fontRatio(18), textAlign: 'right' },
  code: { alignItems: 'center', paddingVertical: fontRatio(20) },
});
