/*
 * Shows a strip of people to follow, which scrolls sideways among the posts. The people come from
 * a list shared outside the component, with skeletons in their place while it loads. Each cell has
 * its own follow state through `useFollowButton`; once a press has gone through, the cell adjusts
 * the person's own count of followed people and reports new follows to analytics. A banner about
 * tokens stands above for as long as its setting allows.
 */
import { useNavigation } from '@react-navigation/native';
import { useDeferredValue } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { openProfile } from '@/core/navigation/openProfile';
import type { AppNavigation } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { TOKEN_EVENT_ID } from '@/core/tokens/tokenEvents';
import { Press } from '@/ui/buttons/Press';
import { UserProfileImage } from '@/ui/images/UserProfileImage';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

import { countFollowing } from '../follow/countFollowing';
import { useFollowButton } from '../follow/useFollowButton';
import { useSuggestedPeople, type SuggestedPerson } from './suggestedPeople';

/** People to follow, among the posts. */
export function SuggestFollowers() {
  // Drawn bit by bit: posts scroll meanwhile.
  const { items, loading } = useDeferredValue(useSuggestedPeople());
  // Once loading is over and nobody was found, the scrolling row is left out, while the title and
  // the rule stay.
  return (
    <View style={styles.strip}>
      <View style={styles.gap} />
      <FollowTokens />
      <Text accessibilityRole="header" style={styles.title}>
        {strings.lblSuggestionFollow}
      </Text>
      <View style={styles.rule} />
      {(loading || items.length > 0) && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.people}
          contentContainerStyle={styles.row}
        >
          {loading
            ? [0, 1, 2].map((key) => <PersonSkeleton key={key} />)
            : items.map((person) => <PersonCell key={person.id} person={person} />)}
        </ScrollView>
      )}
    </View>
  );
}

/** While the first follows still earn something. */
function FollowTokens() {
  const setting = useAppSelector(
    ({ tokenReducer }) => tokenReducer.tokenEventMapping[TOKEN_EVENT_ID.FIRST_FOLLOWS],
  );
  // The mapping may have no entry for this event, and then no banner is drawn.
  const isOpen = setting && setting.status !== 'Completed';
  // Both numbers must be above zero, so that the message cannot promise tokens for the "first 0
  // follows".
  if (!isOpen || !(setting.tokens > 0 && setting.eventsCount > 0)) return null;
  return (
    <TokensBanner
      withFullWidth
      withoutRoundedBorders
      message={`Expand your foodie squad & earn tokens for first ${setting.eventsCount} follows`}
    />
  );
}

/**
 * One person, with two separate targets: photo and names open the profile, the button below
 * follows or unfollows.
 */
function PersonCell({ person }: { person: SuggestedPerson }) {
  const navigation = useNavigation<AppNavigation>();
  const { isFollowed, isSending, press } = useFollowButton(person.id);

  const openUserProfile = () => openProfile(navigation, person.id);

  const onFollowClick = async () => {
    // A falsy result ends it here, so a press that did not go through is neither counted nor
    // reported.
    if (!(await press())) return;
    // `isFollowed` is still the value from the render in which the button was pressed, even after
    // the wait. True therefore means that the person has just been unfollowed: somebody who
    // follows 4 people goes to 5 when it is false, and to 3 when it is true.
    countFollowing(isFollowed ? -1 : 1);
    // Unfollowing is counted above, but the event below stands for new follows.
    if (isFollowed) return;
    void combinedEvents('profile_followed', {
      Profile_ID: person.id,
      Display_name: person.display_name,
      Username: person.username,
      Post_ID: '',
      Comment_ID: '',
      Verified_type: '',
      Status: 'Follow',
      Follow_source: 'Progressive onboarding card',
    });
  };

  // The button is disabled while a request is under way, so a second press cannot send another.
  // Its accessibility label includes the person's name, because the visible text is the same in
  // many cells.
  return (
    <View style={styles.cell}>
      <Press onPress={openUserProfile} style={styles.person}>
        <UserProfileImage name={person.display_name} url={person.image_url} size={PHOTO} />
        <Text numberOfLines={1} style={styles.name}>
          {person.display_name}
        </Text>
        <Text numberOfLines={1} style={styles.username}>
          @{person.username}
        </Text>
      </Press>
      <Press
        accessibilityLabel={`${isFollowed ? strings.lblFollowing : strings.lblFollow} ${person.display_name}`}
        aria-busy={isSending}
        disabled={isSending}
        onPress={() => void onFollowClick()}
        style={[styles.button, isFollowed && styles.followed, isSending && styles.faint]}
      >
        <Text style={[styles.label, isFollowed && styles.followedLabel]}>
          {isFollowed ? strings.lblFollowing : strings.lblFollow}
        </Text>
      </Press>
    </View>
  );
}

/**
 * Uses the cell and button styles of a real person, so the row keeps its height when people
 * replace the skeletons. `noBorder` has to come after `button` to cancel its border.
 */
const PersonSkeleton = () => (
  <View style={styles.cell}>
    <View style={[skeletonStyles.block, { width: PHOTO, height: PHOTO, borderRadius: PHOTO }]} />
    <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.nameSkeleton]} />
    <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.button, styles.noBorder]} />
  </View>
);

/**
 * The components above can use these sizes because they read them when they draw, after the module
 * has run. The style sheet reads them at once, so they must stay above it.
 */
const PHOTO = fontRatio(60);
/**
 * Never lower than 32: if `fontRatio(28)` came to 26, the button would still be 32 high.
 */
const BUTTON = Math.max(32, fontRatio(28));
/**
 * A fixed height for photo, texts and button together. The 12 and 20 are the top margin and line
 * height of `name` below, so a change there belongs here too.
 */
const CELL_HEIGHT = PHOTO + fontRatio(12 + 20 + 16 + 10) + BUTTON;

/**
 * A cell takes the full width divided by 2.65, so two cells and part of a third are in view: at a
 * width of 400, each is about 151 wide.
 */
const styles = StyleSheet.create({
  strip: { backgroundColor: colorPalette.white },
  gap: { height: percentOfHeight(1), backgroundColor: colorPalette.ligthGrey },
  title: {
    ...textStyles.cardTitle,
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: fontRatio(10),
  },
  rule: { height: 1, backgroundColor: colorPalette.antiWhite },
  people: { flexGrow: 0 },
  row: { paddingHorizontal: percentOfWidth(2), paddingVertical: fontRatio(14) },
  cell: {
    width: percentOfWidth(100) / 2.65,
    height: CELL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: percentOfWidth(2),
  },
  person: { width: '100%', alignItems: 'center' },
  faint: { opacity: 0.6 },
  name: { ...textStyles.label, lineHeight: fontRatio(20), marginTop: fontRatio(12) },
  username: textStyles.detail,
  nameSkeleton: { width: '70%', height: fontRatio(14) },
  button: {
    width: '85%',
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: percentOfWidth(2),
  },
  noBorder: { borderWidth: 0 },
  followed: { backgroundColor: colorPalette.eggPlant },
  label: textStyles.link,
  followedLabel: { color: colorPalette.pureWhite },
});
