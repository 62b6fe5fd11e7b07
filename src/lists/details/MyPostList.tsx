/*
 * The page of a list: a header, a row for each restaurant and, for the owner, the tools to change
 * it. The rows are derived from the stored record at each render, so a change of that record shows
 * up without any copy kept here. `useListOwner` holds the state of swiping, removing and writing
 * notes; its actions reach the rows of the owner alone. The follow nudge is kept here because two
 * things start it, a like in the header and a return from the comments.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { useIsViewer, viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { namedRestaurants, type MentionedRestaurant } from '@/core/text/mentions';
import { DeletePostModel } from '@/feed/DeletePostModel';
import { postShownEventsOnItemChanged } from '@/feed/events/restaurantEvents';
import { viewabilityConfig } from '@/feed/events/viewabilityConfig';
import { postOf, usePost } from '@/feed/postRecords';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { LongList } from '@/platform/longList/LongList';
import { CornerButton, PostFrame } from '@/post/page/PostFrame';
import { reportFoundPost } from '@/post/page/reportFoundPost';
import { useFollowNudge } from '@/post/page/useFollowNudge';
import type { PostPageProps } from '@/post/types';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { NoDataFound } from '@/ui/frame/NoDataFound';
import { useReturn } from '@/ui/frame/useReturn';
import { FullScreenLoader } from '@/ui/loader/FullScreenLoader';

import { openEditRestaurants, openListSettings } from '../editSavedList';
import { AddNotePopup } from './AddNotePopup';
import { ListHeader } from './ListHeader';
import { callEventForCuriousList, merchantCardPressed, reportListPage } from './listPageEvents';
import { takeTalk } from './listTalk';
import { RestaurantItem } from './RestaurantItem';
import { useListOwner } from './useListOwner';

/**
 * Without a record nothing is drawn. The split lets `ListDetails` count on a post in all its
 * hooks, which couldn't be skipped halfway through one component.
 */
export default function MyPostList(props: PostPageProps) {
  const post = usePost(props.slug);
  return post ? <ListDetails {...props} post={post} /> : null;
}

/** A list of restaurants, with what its owner says about each. The owner changes it in place. */
function ListDetails({
  slug,
  post,
  params,
  position,
  isVisible,
}: PostPageProps & { post: FeedPost }) {
  const navigation = useNavigation<AppNavigation>();
  // The author may be missing from the record, so the id can be undefined here.
  const isSelf = useIsViewer(post.user_data?.id);
  const [isDeleting, setIsDeleting] = useState(false);
  const nudge = useFollowNudge(slug, 'List detail');
  // Called for other viewers too, as hooks can't be conditional; what they may do is decided by
  // `isSelf` further down.
  const owner = useListOwner(slug);
  const rows = namedRestaurants(post);

  // The comments screen leaves a mark when something other than a deletion happened there. Coming
  // back without one starts no nudge.
  useReturn(isVisible, () => {
    if (takeTalk(slug)) nudge.start();
  });
  // An effect event sees the current props without being a dependency, so the effect below can run
  // once and still read them.
  const reportOpened = useEffectEvent(() => {
    // The result is ignored on purpose: a mark from before this page was opened shouldn't count as
    // talk from this visit.
    takeTalk(slug);
    reportListPage();
    // Pages further down the feed report the page view and stop: position 2 gets no further,
    // position 0 goes on to the curated card and the found post.
    if (position > 0) return;
    if (params.isCuratedList) callEventForCuriousList(post);
    // Needs somebody signed in.
    if (viewer()) reportFoundPost(post, params);
  });
  // Once per mount, so coming back to the page doesn't report it as opened again.
  useEffect(() => reportOpened(), []);

  const onMerchantPress = (item: MentionedRestaurant, index: number) => {
    // Read at the time of the press, not of the render, so a list that has gone since opens
    // nothing.
    const list = postOf(slug);
    // A second press of a burst.
    if (!list || !navigation.isFocused()) return;
    navigateToRestaurantDetails(
      navigation,
      { restaurantId: item.id, merchantData: { ...item, postId: list.id } },
      { id: list.id, type: 'Feed::Post' },
    );
    // `index` still counts from 0 here; the event adds the one.
    merchantCardPressed(navigation, list, item, index);
  };

  // `onShown` is left undefined while the page is out of view, so neighbouring pages don't report
  // their rows as seen. Rows without `owner` can't be swiped or annotated. `setIsDeleting` is
  // passed on as it is, which makes the argument of `onRequestClose` the new state. The note form
  // is mounted only while `owner.noted` holds a restaurant.
  return (
    <>
      <PostFrame
        corner={
          isSelf && (
            <>
              <CornerButton
                label="Delete list"
                icon="deletePostProfile"
                onPress={() => setIsDeleting(true)}
              />
              <CornerButton
                label="List settings"
                icon="editPostProfile2"
                onPress={() => openListSettings(navigation, post)}
              />
            </>
          )
        }
        composer={
          isSelf && (
            <View style={styles.bar}>
              <PrimaryButton
                next
                label={rows.length > 0 ? strings.lblEditRestaurant : strings.lblAddRestaurant}
                onPress={() => {
                  // The first press moves the focus to the next screen, so a quick second one is
                  // ignored here.
                  if (navigation.isFocused()) openEditRestaurants(navigation, post);
                }}
              />
            </View>
          )
        }
      >
        <View style={styles.list}>
          <FullScreenLoader isLoading={owner.isRemoving}>
            <LongList
              data={rows}
              keyExtractor={({ id }) => String(id)}
              above={<ListHeader post={post} isSelf={isSelf} nudge={nudge} />}
              renderItem={({ item, index }) => (
                <RestaurantItem
                  item={item}
                  index={index}
                  postId={post.id}
                  onMerchantPress={onMerchantPress}
                  owner={isSelf ? owner.actions : undefined}
                  isOpen={owner.swiped === item.id}
                />
              )}
              below={
                rows.length === 0 ? (
                  <NoDataFound
                    heading={strings.lblNoRestaurantShowedHeading}
                    subheading={strings.lblClickBellowFindRestaurant}
                  />
                ) : (
                  <View style={styles.end} />
                )
              }
              onShown={
                isVisible
                  ? (shown) => postShownEventsOnItemChanged(shown, navigation, post, 'card')
                  : undefined
              }
              shownWhen={viewabilityConfig}
            />
          </FullScreenLoader>
        </View>
      </PostFrame>
      <DeletePostModel
        isShowModal={isDeleting}
        modalType={2}
        slug={slug}
        isFromProfile={params.isFromProfile}
        navigation={navigation}
        onRequestClose={setIsDeleting}
      />
      {owner.noted && (
        <AddNotePopup list={post} restaurant={owner.noted} onClose={owner.closeNote} />
      )}
    </>
  );
}

/**
 * `end` keeps some room under the last row, and the negative offset of the shadow casts it upwards
 * from the bar.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  end: { height: fontRatio(24) },
  bar: {
    alignItems: 'center',
    paddingVertical: fontRatio(10),
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
});
