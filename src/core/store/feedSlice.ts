import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { settersOf } from './setField';
import type {
  AddNotePopupState,
  FeedPost,
  ListDraft,
  PickedMedia,
  PostType,
  SavedRestaurant,
  SaveListRequest,
  SaveRestaurantTarget,
  SelectedRestaurant,
  SessionInteraction,
  UploadedMedia,
} from './socialTypes';
import type { Id, NudgeStatus } from './types';

export interface FeedState {
  feedData: FeedPost[];
  postSelectedMedia: PickedMedia[];
  saveRestaurantId: SavedRestaurant | '';
  /** The list being made or edited. */
  reastaurantItems: ListDraft;
  restaurantSlug: string;
  refreshFeed: boolean;
  backgroundImage: string | null;
  /** The list that the list page shows, in the form of a draft. */
  postReastaurantItems: ListDraft;
  /** The feed tab is asked to start a post of this type. */
  navigationToCreateRecooPostList: PostType | null;
  /** The slug of a list just deleted, for the profile that still shows it. */
  deleteListData: string | null;
  sessionInteraction: SessionInteraction | null;
  userNudgeStatus: NudgeStatus | null;
  restaurantInfo: SaveRestaurantTarget | null;
  clickSaveList: SaveListRequest | false;
  openMediaPicker: boolean;
  preSignedUrl: UploadedMedia | null;
  successMsgForRestaurant: string | null;
  addNotePopup: AddNotePopupState;
  selectedRestaurantsForList: Id[];
  selectedRestaurantsForListWithDetails: SelectedRestaurant[];
  /** The restaurant whose social page is open. */
  restaurantId: Id | null;
  /** A post just changed, to be put in place wherever it shows; empty when there is none. */
  updatedFeedData: Partial<FeedPost>;
}

const emptyList: ListDraft = {
  post_type: 'list',
  body: '',
  lat: '',
  lon: '',
  tag_names: [],
  is_public: true,
  list_mentions: { Restaurant: {} },
};

const initialState: FeedState = {
  feedData: [],
  postSelectedMedia: [],
  saveRestaurantId: '',
  reastaurantItems: { ...emptyList, description: '' },
  restaurantSlug: '',
  refreshFeed: false,
  backgroundImage: null,
  postReastaurantItems: { ...emptyList, slug: '' },
  navigationToCreateRecooPostList: null,
  deleteListData: null,
  sessionInteraction: null,
  userNudgeStatus: null,
  restaurantInfo: null,
  clickSaveList: false,
  openMediaPicker: false,
  preSignedUrl: null,
  successMsgForRestaurant: null,
  addNotePopup: { merchantId: '', merchantName: '', visible: false, note: '', noteId: '' },
  selectedRestaurantsForList: [],
  selectedRestaurantsForListWithDetails: [],
  restaurantId: null,
  updatedFeedData: {},
};

const set = settersOf<FeedState>();

function forgetDraft(state: FeedState): void {
  state.reastaurantItems = emptyList;
}

export const feedSlice = createSlice({
  name: 'message',
  initialState,
  reducers: {
    setFeedData: set('feedData'),
    setPostSelectedMedia: set('postSelectedMedia'),
    setSaveRestaurantId: set('saveRestaurantId'),
    setRestaurantItems: set('reastaurantItems'),
    setRestaurantSlug: set('restaurantSlug'),
    setRefreshFeed: set('refreshFeed'),
    setBackgroundImage: set('backgroundImage'),
    setPostReastaurantItems: set('postReastaurantItems'),
    setNavigationToCreateRecooPostList: set('navigationToCreateRecooPostList'),
    setDeleteListData: set('deleteListData'),
    setSessionInteraction: set('sessionInteraction'),
    setUserNudgeStatus: set('userNudgeStatus'),
    setRestaurantInfo: set('restaurantInfo'),
    setClickSaveList: set('clickSaveList'),
    setOpenMediaPicker: set('openMediaPicker'),
    setUploadedSignedUrl: set('preSignedUrl'),
    setSuccessMsgForRestaurant: set('successMsgForRestaurant'),
    setAddNotePopup: set('addNotePopup'),
    setRestaurantId: set('restaurantId'),
    setUpdatedFeedData: set('updatedFeedData'),
    setSelectedRestaurantsForList(
      state,
      { payload }: PayloadAction<{ ids: Id[]; items: SelectedRestaurant[] }>,
    ) {
      state.selectedRestaurantsForList = payload.ids;
      state.selectedRestaurantsForListWithDetails = payload.items;
    },
    resetReduxAfterCreateList: forgetDraft,
    resetReduxAfterUpdateList: forgetDraft,
  },
});

export const {
  setFeedData,
  setPostSelectedMedia,
  setSaveRestaurantId,
  setRestaurantItems,
  setRestaurantSlug,
  setRefreshFeed,
  setBackgroundImage,
  setPostReastaurantItems,
  setNavigationToCreateRecooPostList,
  setDeleteListData,
  setSessionInteraction,
  setUserNudgeStatus,
  setRestaurantInfo,
  setClickSaveList,
  setOpenMediaPicker,
  setUploadedSignedUrl,
  setSuccessMsgForRestaurant,
  setAddNotePopup,
  setRestaurantId,
  setUpdatedFeedData,
  setSelectedRestaurantsForList,
  resetReduxAfterCreateList,
  resetReduxAfterUpdateList,
} = feedSlice.actions;
