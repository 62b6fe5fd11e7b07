/*
 * Shows one comment on a page of its own, with a button to the post it was written on. The comment
 * arrives with the route and is then held in state, where news from elsewhere in the app is merged
 * into it. News of its deletion removes the page from the stack, even when another page lies on
 * top.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { pressedRestaurant, type PressedName } from '@/core/text/mentions';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { commentNews } from '@/post/comments/commentNews';
import { BackButton } from '@/ui/buttons/BackButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';

import { ProfileCommentListItem } from './ProfileCommentListItem';

/** A comment that somebody opened on a profile, with the way to its post. */
export default function SingleCommentScreen({ navigation, route }: ScreenProps<'SingleComment'>) {
  // The route gives the starting value alone. Later edits live in this state and are not written
  // back to the parameters.
  const [comment, setComment] = useState(route.params.commentData);
  const { id, post_info: post } = comment;

  // Listens for as long as the page is mounted, covered or not, and what `listen` returns is
  // handed to React as the clean-up.
  useEffect(
    () =>
      commentNews.listen((news) => {
        if (news.id !== id) return;
        // Changes may hold just some fields: `{ body: 'New' }` replaces the body and keeps the
        // rest. Building on `before` lets several pieces of news in a row add up. Without changes
        // the comment was deleted, and the code goes on to the removal below.
        if (news.changes) return setComment((before) => ({ ...before, ...news.changes }));
        // Whoever deleted it on the post's page, above this one, goes back to the profile.
        navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
      }),
    [id, navigation],
  );

  // `line` tells whose mentions to search: "title" means the post, "subtitle" the comment. The
  // same name could be pressed in either, so the caller has to say which. Nothing opens when the
  // post is missing, the name matches no restaurant or the restaurant has no `merchant_info`.
  function openRestaurant(name: PressedName, line: 'title' | 'subtitle'): void {
    const pressed = line === 'title' ? post : comment;
    const restaurant = pressed && pressedRestaurant(pressed, name);
    if (!restaurant?.merchant_info) return;
    // From here to the end of the function `id` is the restaurant's and hides the comment's, which
    // is why the last argument spells out `comment.id`.
    const { id, cuisines, full_address, locality, merchant_id, chain_id } = restaurant;
    navigateToRestaurantDetails(
      navigation,
      {
        restaurantId: id,
        name,
        cuisines,
        outlet_address: full_address || locality,
        restaurant_id: id,
        merchant_id,
        chain_id,
        merchantData: restaurant,
      },
      { id: comment.id, type: 'Feed::Comment' },
    );
  }

  // The button is drawn only when there is a post; the check here also narrows the type for the
  // lines below.
  const openPost = () => {
    if (!post) return;
    const { id: feedId, slug, post_type: type } = post;
    navigation.navigate('HorizontalFeed', { type, slug, feedId });
  };

  return (
    <Page color={colorPalette.palePurple}>
      <View style={styles.top}>
        <BackButton onPress={navigation.goBack} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <ProfileCommentListItem comment={comment} onPressMerchant={openRestaurant} />
        </View>
      </ScrollView>
      {post && (
        <View style={styles.foot}>
          <PrimaryButton next label={strings.lblSeePost.toUpperCase()} onPress={openPost} />
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  top: { paddingHorizontal: percentOfWidth(5), paddingVertical: percentOfWidth(2.5) },
  content: { paddingTop: percentOfHeight(2) },
  card: { paddingVertical: percentOfHeight(2), backgroundColor: colorPalette.pureWhite },
  foot: { paddingHorizontal: percentOfWidth(5), paddingVertical: percentOfHeight(2) },
});
