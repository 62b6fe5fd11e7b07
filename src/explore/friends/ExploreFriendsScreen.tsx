/*
 * Shows two tabs of people to follow, pin or invite, under a header with a button for sharing an
 * invitation link. The tab, the visibility of that button and the progress of sharing are kept
 * here; the friends tab reports back when the button should hide and can start the same sharing
 * itself. The referral is loaded by one hook and its getter is handed down to the invitations
 * around both tabs, so header and rows draw on the same source. Guests see none of this, as the
 * content mounts only for members.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { EVENT_NAME_FOR_SCREEN_NAME } from '@/core/analytics/pageNames';
import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { AlertType } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { showToastMessage } from '@/core/util/toast';
import { keyValueStore } from '@/platform/keyValueStore';
import { shareMessage } from '@/sharing/handOn';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { Press } from '@/ui/buttons/Press';
import { Page } from '@/ui/frame/Page';
import { Loader } from '@/ui/loader/Loader';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

import { ADD_FRIEND_COACH_MARK } from '../coachMarks';
import { ForMembers } from '../ForMembers';
import { YourFriendsSection } from './contacts/YourFriendsSection';
import { FriendTabs, type FriendTab } from './FriendTabs';
import { writeInvitation } from './invite/invitation';
import { Invitations } from './invite/Invitations';
import { useReferral } from './invite/useReferral';
import { MorsleFoodiesSection } from './MorsleFoodiesSection';

/**
 * Writes the mark on the first visit only; later visits find a value and stop before the write.
 */
async function updateCoachMarkVisibility(): Promise<void> {
  if (await keyValueStore.get(ADD_FRIEND_COACH_MARK)) return;
  await keyValueStore.set(ADD_FRIEND_COACH_MARK, 'shown');
}

/** Finds the friends whose places the map shows. */
export default function ExploreFriendsScreen(props: ScreenProps<'ExploreFriendsScreen'>) {
  // Friends is a component of its own so that its hooks and its effect run only once ForMembers
  // lets it mount. A guest who opens the page therefore doesn't use up the map's hint.
  return (
    <ForMembers>
      <Friends {...props} />
    </ForMembers>
  );
}

function Friends({ navigation }: ScreenProps<'ExploreFriendsScreen'>) {
  const [tab, setTab] = useState<FriendTab>('friends');
  // Set by YourFriendsSection through shareBtnVisible. The button needs a loaded referral as well,
  // since its banner shows the savings: an offer of 50 reads "+50".
  const [hasShareButton, setHasShareButton] = useState(true);
  const [isSharing, setIsSharing] = useState(false);
  const { referral, getReferral } = useReferral();

  useEffect(() => {
    // The mark is only a hint, so a store that fails is ignored and the screen works on. The worst
    // outcome is that the hint shows again.
    updateCoachMarkVisibility().catch(() => undefined);
  }, []);

  const selectTab = (next: FriendTab) => {
    // The section that hid the button goes away with its tab and may not bring it back, so every
    // choice of a tab starts with the button allowed.
    setHasShareButton(true);
    setTab(next);
  };

  const onShareClick = async () => {
    setIsSharing(true);
    void combinedEvents('invite_link_share_cta_clicked', {
      Source: EVENT_NAME_FOR_SCREEN_NAME.ExploreMapListScreen,
    });
    // The loader covers both waits, for the referral and for the text, and is taken down before
    // the share sheet opens.
    const message = await writeInvitation(await getReferral());
    setIsSharing(false);
    // An empty or absent message means there is nothing to share, so the person gets an error
    // toast in place of the sheet.
    if (message) void shareMessage(message);
    else showToastMessage({ type: AlertType.Error, title: strings.lblSomethingWent });
  };

  return (
    <Page>
      <View style={styles.header}>
        <BackArrow
          size={fontRatio(26)}
          box={fontRatio(36)}
          onPress={navigation.goBack}
          style={styles.back}
        />
        {hasShareButton && referral && (
          <Press hitSlop={6} onPress={() => void onShareClick()} style={styles.share}>
            <Text style={textStyles.link}>{strings.LBLSHAREINVITE.toUpperCase()}</Text>
            <TokensBanner message={`+${referral.offer_savings}`} />
          </Press>
        )}
      </View>
      <FriendTabs active={tab} onSelect={selectTab} />
      <Invitations getReferral={getReferral}>
        {tab === 'friends' ? (
          <YourFriendsSection
            shareBtnVisible={setHasShareButton}
            onShareLink={() => void onShareClick()}
          />
        ) : (
          <MorsleFoodiesSection />
        )}
      </Invitations>
      <Loader loading={isSharing} />
    </Page>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: fontRatio(52),
    paddingHorizontal: percentOfWidth(5),
    borderBottomWidth: 1,
    borderBottomColor: colorPalette.newLightGrey,
  },
  back: { alignItems: 'flex-start' },
  share: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(8) },
});
