/*
 * Draws the card that tells a new user who referred them: a title and an invitation built around
 * the friend's name, a dashed rule, and a row with photo, name, username and the word Following.
 * It takes all it shows from the friend prop and keeps no state. The ground and the title style
 * come from cardStyles, which the cards in TokenIntroCards use as well; the local styles add only
 * what is particular to this card.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ReferringUser } from '@/core/store/tokenSlice';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';
import { UserProfileImage } from '@/ui/images/UserProfileImage';
import { DashBorder } from '@/ui/widgets/DashBorder';
import { DotSeparatedChildren } from '@/ui/widgets/DotSeparatedChildren';

import { cardStyles } from './TokenIntroCards';

/** The friend whose code brought the new user here, and whom they now follow. */
export function FriendCard({ friend }: { friend: Partial<ReferringUser> }) {
  // Each field may be absent. A missing name becomes an empty string, though null would pass
  // through, and a missing or empty username leaves out the @ entry while Following stays.
  const { name = '', username, image_url: photo } = friend;
  return (
    <View style={[cardStyles.card, styles.card]}>
      <Text style={cardStyles.title}>{name} trusts your foodie instincts</Text>
      <Text style={styles.invitation}>
        Check out all the restaurant {name} has been to and start exploring together!
      </Text>
      <DashBorder bgColor={colorPalette.textPlaceHolderColor} styles={styles.rule} />
      <View style={styles.friend}>
        <UserProfileImage name={name} url={photo} size={fontRatio(40)} withBorder />
        <View style={styles.who}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <DotSeparatedChildren fontStyle={styles.detail}>
            {username ? <Text style={styles.detail}>@{username}</Text> : null}
            <Text style={styles.detail}>Following</Text>
          </DotSeparatedChildren>
        </View>
      </View>
    </View>
  );
}

/**
 * The local card style stands second in the style array, so its padding is added to
 * cardStyles.card and would win over a padding set there.
 */
const styles = StyleSheet.create({
  card: { padding: percentOfWidth(4) },
  invitation: {
    marginTop: 2,
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    color: colorPalette.textPlaceHolderColor,
  },
  rule: { marginVertical: percentOfWidth(3) },
  friend: { flexDirection: 'row', alignItems: 'center', gap: percentOfWidth(3) },
  who: { flex: 1 },
  name: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(14),
    color: colorPalette.pureWhite,
  },
  detail: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(11),
    color: colorPalette.textPlaceHolderColor,
  },
});
