/*
 * Holds the token balance, the settings that say what earns tokens, and the choice to redeem them.
 * Totals arrive as loosely typed values and become whole numbers in the reducer, so readers of the
 * state get plain numbers. Most other fields are stored as they come, by setters from `settersOf`.
 * Sign-out clears the state in two steps: `sessionEnded` resets all but the redeem choice, and
 * `personForgotten` resets that.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { id, number, personName, record, text, type Read } from '@/core/net/records';

import { personForgotten, sessionEnded } from './sessionEnded';
import { settersOf } from './settersOf';
import type { TokenSetting } from './types';

/** A number, or a text that begins with one. */
const total = id;

export type TokenTotals = Read<typeof readTokenTotals>;
export const readTokenTotals = record({
  total_tokens: total,
  total_earned_tokens: total,
  total_redeemed_tokens: total,
  rupee_value_of_tokens: total,
});

/** Whom a new user follows because of the referral code. */
export type ReferringUser = Read<typeof readReferringUser>;
export const readReferringUser = record({
  name: personName,
  user_id: number,
  username: personName,
  image_url: text,
});

export interface TokenState {
  tokens: number;
  /** The totals have come at least once; until then they are all 0. */
  areTokensKnown: boolean;
  tokensEarned: number;
  tokensRedeemed: number;
  onBoardingTokensEarned: number;
  referralCodeUserDetail: ReferringUser;
  tokensValueInRupees: number;
  shouldRedeemTokens: boolean;
  settings: TokenSetting[];
  /** `settings` by the id of their event. */
  tokenEventMapping: Record<string, Omit<TokenSetting, 'event'> | undefined>;
  isTokenEarnedModalVisible: boolean;
  /** Shown as it is. */
  maxRedemptionTokenPercentage: string;
  /** Tokens for one rupee, whatever the name says. */
  tokenToRupeesConversationInPercentage: number;
}

const initialState: TokenState = {
  tokens: 0,
  areTokensKnown: false,
  tokensEarned: 0,
  tokensRedeemed: 0,
  onBoardingTokensEarned: 0,
  referralCodeUserDetail: {},
  tokensValueInRupees: 0,
  shouldRedeemTokens: true,
  settings: [],
  tokenEventMapping: {},
  isTokenEarnedModalVisible: false,
  maxRedemptionTokenPercentage: '40%',
  tokenToRupeesConversationInPercentage: 10,
};

/**
 * Cuts off decimals and trailing words: "12.9" gives 12. Undefined or a text without a leading
 * number parses to NaN, which `|| 0` turns into 0.
 */
const wholeNumber = (value: unknown): number => parseInt(String(value), 10) || 0;

/**
 * The state type is fixed here so that each call below can infer its payload type from the field
 * name.
 */
const set = settersOf<TokenState>();

export const tokenSlice = createSlice({
  name: 'token',
  initialState,
  reducers: {
    // Replaces all four totals at once: one that is missing from the payload becomes 0 and doesn't
    // keep its old value. `areTokensKnown` tells a real balance of 0 from one that hasn't come
    // yet.
    setTokensData(state, { payload }: PayloadAction<TokenTotals>) {
      state.tokens = wholeNumber(payload.total_tokens);
      state.areTokensKnown = true;
      state.tokensEarned = wholeNumber(payload.total_earned_tokens);
      state.tokensRedeemed = wholeNumber(payload.total_redeemed_tokens);
      state.tokensValueInRupees = wholeNumber(payload.rupee_value_of_tokens);
    },
    setSettings(state, { payload }: PayloadAction<TokenSetting[]>) {
      state.settings = payload;
      // Built anew from the whole list, so events that are no longer in it disappear. Where two
      // settings name the same event, the later one wins.
      state.tokenEventMapping = Object.fromEntries(
        payload.map(({ event, ...setting }) => [event, setting]),
      );
    },
    setOnBoardingTokensEarned: set('onBoardingTokensEarned'),
    setReferralCodeUserDetail: set('referralCodeUserDetail'),
    setShouldRedeemTokens: set('shouldRedeemTokens'),
    setTokenEarnedModalVisible: set('isTokenEarnedModalVisible'),
    setMaxRedemptionTokenPercentage: set('maxRedemptionTokenPercentage'),
    setTokenToRupeesConversationInPercentage: set('tokenToRupeesConversationInPercentage'),
  },
  // Someone who switched redeeming off still has it off after `sessionEnded`; only
  // `personForgotten` turns it on again.
  extraReducers: (builder) =>
    builder
      .addCase(sessionEnded, ({ shouldRedeemTokens }) => ({ ...initialState, shouldRedeemTokens }))
      // The first tokens of who has just signed up are here already.
      .addCase(personForgotten, (state) => {
        state.shouldRedeemTokens = initialState.shouldRedeemTokens;
      }),
});

export const {
  setTokensData,
  setSettings,
  setOnBoardingTokensEarned,
  setReferralCodeUserDetail,
  setShouldRedeemTokens,
  setTokenEarnedModalVisible,
  setMaxRedemptionTokenPercentage,
  setTokenToRupeesConversationInPercentage,
} = tokenSlice.actions;
