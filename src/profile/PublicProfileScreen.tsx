/*
 * Shows another person's profile: the header, the ways to their lists, and their posts and
 * comments, or what stands in for these while the profile loads, is gone or could not be fetched.
 * The id from the route drives two sources, the profile itself and the paged entries. They are
 * tied together, since a page of entries asks for the profile again. Two flags are kept here: one
 * follows the scrolled-down look that the entries report, the other opens the share panel.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { useIsViewer } from '@/core/session/viewer';
import { colorPalette } from '@/core/tables/colors';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { BackButton } from '@/ui/buttons/BackButton';
import { DeferRender } from '@/ui/frame/DeferRender';
import { Gone } from '@/ui/frame/Gone';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { useWhenStale } from '@/ui/frame/useWhenStale';

import { createDataMessages } from './createDataMessages';
import { FollowButton } from './page/FollowButton';
import { Lists } from './page/Lists';
import { ProfileBar } from './page/ProfileBar';
import { ProfileEntries } from './page/ProfileEntries';
import { ProfileShare } from './page/ProfileShare';
import { ProfileSkeleton } from './page/ProfileSkeleton';
import { useProfileEntries } from './page/useProfileEntries';
import { usePublicProfile } from './page/usePublicProfile';
import { UserProfileHeaderView } from './page/UserProfileHeaderView';
import { reportProfileShared, reportPublicProfile } from './profileEvents';
import { publicRules } from './profileRules';

/** Somebody else, as the person who uses the app sees them. */
export default function PublicProfileScreen({ navigation, route }: ScreenProps<'PublicProfile'>) {
  // The route calls this parameter `userData`, but it is used as the plain id of the person, hence
  // the new name.
  const { userData: userId, isFromFeedSearch, cardPosition } = route.params;
  // The card's position goes into the report when the route says that the feed search led here;
  // otherwise the report gets undefined in its place.
  const { profile, trouble, ask } = usePublicProfile(userId, (arrived) =>
    reportPublicProfile(arrived, isFromFeedSearch ? { cardPosition } : undefined),
  );
  // The viewer's own id can end up here too. Then the follow button is left out and the lists use
  // their wording for oneself.
  const isOwn = useIsViewer(userId);
  // Set by the entries through `onCompact`. It switches the page colour, the name in the bar and
  // the shadow of the back button together, so these three cannot disagree.
  const [isCompact, setIsCompact] = useState(false);
  const [isShared, setIsShared] = useState(false);
  const rules = publicRules(userId);
  // Counts are asked for again with every page.
  const entries = useProfileEntries(rules, { userId, onPage: () => void ask() });
  // Asks for the list alone; the profile comes along through `onPage` above.
  useWhenStale(() => void entries.list.renew());

  // The bar offers this while the profile is still loading as well, and takes it away once there
  // is trouble and no profile. A press during loading is reported but opens nothing, because the
  // flag is then set to false.
  const share = () => {
    reportProfileShared();
    setIsShared(profile !== undefined);
  };

  // A profile that is there wins over trouble: each of the other branches asks for `!profile`
  // first, so a later request that fails leaves the content standing instead of replacing it with
  // a failure notice.
  return (
    <Page
      color={isCompact ? colorPalette.pureWhite : colorPalette.palePurple}
      clearOf={TOP_AND_SIDES}
    >
      <ProfileBar
        name={isCompact ? profile?.name : undefined}
        onShare={profile || !trouble ? share : undefined}
      >
        <BackButton isShadow={!isCompact} onPress={navigation.goBack} />
      </ProfileBar>
      <DeferRender meanwhile={<ProfileSkeleton />}>
        {profile && (
          <>
            <ProfileEntries
              rules={rules}
              entries={entries}
              header={
                <UserProfileHeaderView
                  profileData={profile}
                  bottomButton={!isOwn && <FollowButton profile={profile} />}
                />
              }
              lists={
                <Lists
                  isSelfProfile={isOwn}
                  userId={userId}
                  userName={profile.profile?.display_name}
                  data={profile}
                />
              }
              empty={(tab) => <Nothing {...createDataMessages(profile)[tab]} />}
              onCompact={setIsCompact}
            />
            <ProfileShare profile={profile} isOpen={isShared} onClose={() => setIsShared(false)} />
          </>
        )}
        {!profile && trouble === 'gone' && (
          <Gone
            title="This profile is gone."
            subtitle="Whoever it was has left the table."
            onLeave={navigation.goBack}
          />
        )}
        {!profile && trouble === 'failed' && (
          <LoadFailure
            // Each page of posts brings the profile along.
            onRetry={() => void (entries.list.failed ? entries.list.loadNext() : ask())}
          />
        )}
        {!profile && !trouble && <ProfileSkeleton />}
      </DeferRender>
    </Page>
  );
}

/**
 * The texts for one empty tab, spread in from the record that `createDataMessages` builds for this
 * profile.
 */
const Nothing = ({ heading, subheading }: { heading: string; subheading: string }) => (
  <View style={styles.nothing}>
    <Text style={styles.heading}>{heading}</Text>
    <Text style={styles.subheading}>{subheading}</Text>
  </View>
);

const styles = StyleSheet.create({
  nothing: {
    gap: percentOfHeight(1),
    paddingHorizontal: percentOfWidth(10),
    paddingVertical: percentOfHeight(6),
  },
  heading: { ...textStyles.heading, textAlign: 'center' },
  subheading: { ...textStyles.body, textAlign: 'center' },
});
