/*
 * Constant tables that are looked up by post type, filter or tab; nothing here runs beyond
 * building them. The Record types demand an entry for each filter and tab, so a member added to
 * either union doesn't compile until it has its texts here.
 */
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';

import { POST_TYPE_ID, type ProfileFilter, type ProfileTab } from './types';

/** What the tabs of a profile are called, and what they say while they are empty. */

/** To choose from. Lists have a page of their own. */
export const POST_TYPE_OPTIONS = [
  { id: POST_TYPE_ID.recco, name: 'Reccos' },
  { id: POST_TYPE_ID.post, name: 'Posts' },
  { id: POST_TYPE_ID.comments, name: 'Comments' },
] as const;

/** As reports call the filters. */
export const POST_FILTER_TAB_NAME: Record<ProfileFilter, string> = {
  posted_by_user: 'PostByYou',
  like_by_user: 'LikeByYou',
};

/**
 * What a tab shows in place of its rows: a message, a button and a picture.
 */
interface ZeroStateData {
  message: string;
  ctaLabel: string;
  /**
   * Takes its type from one image of the registry, so the other pictures used below must fit that
   * type, too.
   */
  image: (typeof imageRegistry)['zeroStateProfileList'];
  /**
   * Left out where there is nothing to announce; below, two tabs of posted_by_user have it.
   */
  tokenBannerMessage?: string;
}

/**
 * Looked up by filter first, then by tab: like_by_user with simple_post gives msgLikedEmptyPost.
 * The tabs of liked entries all lead to the feed, while among one's own posts just the comments
 * do.
 */
export const ZERO_STATE_DATA_FOR_FILTER_TYPE: Record<
  ProfileFilter,
  Record<ProfileTab, ZeroStateData>
> = {
  posted_by_user: {
    list: {
      message: strings.msgPostedEmptyList,
      ctaLabel: strings.lblCreateList,
      image: imageRegistry.zeroStateProfileList,
      tokenBannerMessage: 'Create your food bucket list, inspire other foodies & earn tokens!',
    },
    question: {
      message: strings.msgPostedEmptyRecco,
      ctaLabel: strings.lblAskRecos,
      image: imageRegistry.zeroStateProfileRecoo,
    },
    simple_post: {
      message: strings.msgPostedEmptyPost,
      ctaLabel: strings.lblWritePost,
      image: imageRegistry.zeroStateProfilePost,
      tokenBannerMessage: 'Help others by sharing your food experiences & earn tokens',
    },
    comments: {
      message: strings.msgPostedEmptyComment,
      ctaLabel: strings.ctaGoToFeed,
      image: imageRegistry.zeroStateProfileComment,
    },
  },
  like_by_user: {
    list: {
      message: strings.msgLikedEmptyList,
      ctaLabel: strings.ctaGoToFeed,
      image: imageRegistry.zeroStateProfileList,
    },
    question: {
      message: strings.msgLikedEmptyRecco,
      ctaLabel: strings.ctaGoToFeed,
      image: imageRegistry.zeroStateProfileRecoo,
    },
    simple_post: {
      message: strings.msgLikedEmptyPost,
      ctaLabel: strings.ctaGoToFeed,
      image: imageRegistry.zeroStateProfilePost,
    },
    comments: {
      message: strings.msgLikedEmptyComment,
      ctaLabel: strings.ctaGoToFeed,
      image: imageRegistry.zeroStateProfileComment,
    },
  },
};
