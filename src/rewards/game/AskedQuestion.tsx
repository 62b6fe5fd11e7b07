/*
 * Draws the asker of a game question, with picture, name and username in one row, and the question
 * below, cut after five lines. It returns a fragment, so both parts become direct children of
 * whatever holds it and follow that layout.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { getSmartBoldWithCustomColors } from '@/core/text/smartBold';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import type { GameQuestion } from './types';

/** Who asks, and what. */
export function AskedQuestion({ question }: { question: GameQuestion }) {
  // A question may come without user_data; the row is then drawn with no username behind the name.
  const { name = '', username, image_url: url } = question.user_data ?? {};
  return (
    <>
      <View style={styles.asker}>
        <UserProfileImage name={name} url={url} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
          {!!username && <Text style={styles.username}>{` @${username.toLowerCase()}`}</Text>}
        </Text>
      </View>
      <Text numberOfLines={5} style={styles.text}>
        {getSmartBoldWithCustomColors(question, { boldColor: colorPalette.pureWhite })}
      </Text>
    </>
  );
}

/**
 * The name may shrink, so a long one is cut at the end of its line instead of pushing the picture
 * aside. The username is nested in it and shares that one line, its line height and its colour.
 */
const styles = StyleSheet.create({
  asker: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(8),
  },
  name: {
    flexShrink: 1,
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(13),
    lineHeight: fontRatio(18),
    color: colorPalette.pureWhite,
  },
  username: { fontFamily: fontFamilies.secondaryPoppinsRegular, fontSize: fontRatio(11) },
  text: {
    marginTop: fontRatio(8),
    fontSize: fontRatio(14),
    lineHeight: fontRatio(20),
    textAlign: 'center',
    // Of the dots at the end of a long one.
    color: colorPalette.pureWhite,
  },
});
