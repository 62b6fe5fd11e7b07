/*
 * Chooses what the person sees from the state of useFriendsData and a profile search: a spinner, a
 * retry screen, the share prompt, or a search box with either hits or the friends list beneath.
 * The early returns come first because the prompt is only right once a reply has told whether
 * contacts are shared. The permission pop-up and the sending loader stand outside the choice
 * between prompt and list, so they survive the switch from one to the other after a successful
 * upload.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { Loader } from '@/ui/loader/Loader';

import { ExploreSearchBox } from '../search/ExploreSearchBox';
import { SearchHits } from '../search/SearchHits';
import { useProfileSearch } from '../search/useProfileSearch';
import { TabSpinner } from '../TabSpinner';
import { ContactPermissionPopUp } from './ContactPermissionPopUp';
import { FriendsList } from './FriendsList';
import { SharePrompt } from './SharePrompt';
import { useFriendsData } from './useFriendsData';

interface Props {
  /** Hears whether the page has a use for its own invite button. */
  shareBtnVisible: (isVisible: boolean) => void;
  onShareLink: () => void;
}

/** The person's contacts: those who are members, and those to bring along. */
export function YourFriendsSection({ shareBtnVisible, onShareLink }: Props) {
  const data = useFriendsData(shareBtnVisible);
  const search = useProfileSearch('friend');
  const { members, isContactShared, contactsFoundCount, onShareClick } = data;
  // Looks at members alone. Somebody who has shared contacts, none of whom is a member, has an
  // empty list here but still gets the friends list, because isContactShared is then true.
  const isEmpty = members.items.length === 0;

  // isContactShared starts as false and the list as empty, so without this line the share prompt
  // would appear during the first load even to those who have shared already.
  if (members.loading === 'first') return <TabSpinner />;
  // A failure takes the whole screen only when there are no rows to keep. If a later page fails,
  // the members loaded so far stay visible.
  if (members.failed && isEmpty) return <LoadFailure onRetry={() => void members.loadNext()} />;
  return (
    <>
      {!isContactShared && isEmpty ? (
        <SharePrompt onShareClick={onShareClick} onShareLink={onShareLink} />
      ) : (
        <>
          <ExploreSearchBox search={search} />
          {contactsFoundCount > 0 && <FoundBand count={contactsFoundCount} />}
          {search.isSearching ? <SearchHits search={search} /> : <FriendsList data={data} />}
        </>
      )}
      <ContactPermissionPopUp
        isVisible={data.showContactPermissionDeniedPopUp}
        dismissModal={() => data.setShowContactPermissionDeniedPopUp(false)}
      />
      <Loader loading={data.showContactLoader} />
    </>
  );
}

/**
 * Appears only for a count above zero, which useFriendsData sets just for the load that follows an
 * upload.
 */
const FoundBand = ({ count }: { count: number }) => (
  <View style={styles.band}>
    <Image source={imageRegistry.imgCheckCircle} contentFit="contain" style={styles.check} />
    <Text style={styles.found}>{`We’ve found ${count} of your contacts on Morsle.`}</Text>
  </View>
);

/**
 * flexShrink lets the sentence wrap beside the icon instead of running past the edge.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    paddingVertical: fontRatio(10),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.accentGreen,
  },
  check: { width: fontRatio(18), height: fontRatio(18) },
  found: { flexShrink: 1, ...textStyles.strongBody },
});
