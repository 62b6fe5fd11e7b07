/*
 * Draws one person as a photo, a title and a detail, with a single action at the end of the row.
 * Membership decides both halves: a member's row opens the profile and ends in MemberAction, while
 * a contact's row ignores touches on the person and ends in InviteLink. When MemberAction reports
 * a pin it calls the tip's showOnce, and the row draws PinTip beneath itself for as long as the
 * hook says it is shown.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { openProfile } from '@/core/navigation/openProfile';
import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { sanitiseName } from '@/core/util/values';
import { Press } from '@/ui/buttons/Press';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import { InviteLink } from './InviteLink';
import { MemberAction } from './MemberAction';
import { PinTip } from './PinTip';
import type { ShownPerson } from './shownPerson';
import { usePinTip } from './usePinTip';

/** A person, and the one thing to do about them: invite, follow or pin. */
export function PersonRow({ person }: { person: ShownPerson }) {
  const navigation = useNavigation<AppNavigation>();
  // Called here and not in the button, because the tip spans the width below the whole row while
  // the button only reports the pin.
  const tip = usePinTip(person.id);
  // title is the text to show and name feeds the picture. For a contact without a name, title is
  // the phone number while name stays empty, so the two can't replace each other. An empty detail
  // gets no line at all.
  const { isMember, title, detail, name, imageUrl } = person;
  return (
    <View>
      <View style={styles.row}>
        <Press
          disabled={!isMember}
          accessibilityRole={isMember ? 'button' : 'none'}
          onPress={() => openProfile(navigation, person.profile)}
          style={styles.person}
        >
          <View style={styles.ring}>
            <UserProfileImage name={sanitiseName(name) ?? ''} url={imageUrl} size={FACE} />
          </View>
          <View style={styles.texts}>
            <Text numberOfLines={1} style={isMember ? textStyles.label : styles.plain}>
              {title}
            </Text>
            {detail !== '' && (
              <Text numberOfLines={1} style={textStyles.detail}>
                {detail}
              </Text>
            )}
          </View>
        </Press>
        {isMember ? (
          <MemberAction person={person} onPinned={tip.showOnce} />
        ) : (
          <InviteLink person={person} />
        )}
      </View>
      {tip.isShown && <PinTip />}
    </View>
  );
}

/**
 * Serves as the photo's size and as the ring's corner radius. Padding and border make the ring 6
 * units wider than the photo, yet its half width is still below FACE, so it comes out as a full
 * circle.
 */
const FACE = fontRatio(44);

/**
 * The person part takes all the width that the action leaves, and the texts take what the photo
 * leaves. Without these flex values a long name could push the button off the row instead of being
 * cut to one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: fontRatio(6),
  },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: fontRatio(12) },
  ring: {
    padding: 2,
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: FACE,
  },
  texts: { flex: 1, gap: fontRatio(1) },
  plain: { ...textStyles.body, fontSize: fontRatio(13) },
});
