import { apiEndpoints } from '@/core/net/endpoints';
import { listOf, needed, number, or, record, text, type Read } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { latestOnly } from '@/core/paging/latestOnly';
import { untilBack } from '@/core/session/person';
import { store } from '@/core/store/store';
import {
  readTokenTotals,
  setMaxRedemptionTokenPercentage,
  setSettings,
  setTokensData,
  setTokenToRupeesConversationInPercentage,
} from '@/core/store/tokenSlice';
import type { TokenSetting } from '@/core/store/types';

const readSetting = record({
  title: or(text, ''),
  name: or(text, ''),
  event: needed(text),
  no_of_tokens: or(number, 0),
  no_of_events: or(number, 0),
  status: or(text, ''),
});

export type TokenSettingsReply = Read<typeof readTokenSettings>;
const readTokenSettings = record({
  /** "40%" */
  percentage_token_value_user_can_redeem: text,
  /** Tokens for one rupee, whatever the name says. */
  token_to_rupees_conversation_in_percentage: number,
  token_settings: listOf(readSetting),
});

const transformSetting = (reply: Read<typeof readSetting>): TokenSetting => ({
  title: reply.title,
  tokens: reply.no_of_tokens,
  status: reply.status,
  event: reply.event,
  eventsCount: reply.no_of_events,
  name: reply.name,
});

const turns = latestOnly();

/** Brings the token state up to date. Without an answer it stays as it is. */
export const tokenService = {
  async fetchTokens(): Promise<void> {
    // An earlier answer may not know of what was earned or spent since.
    const signal = turns.next();
    // A guest has none, which says nothing about who was signed out.
    await untilBack();
    if (signal.aborted) return;
    const { data } = await getRequestCall(apiEndpoints.TOKENS_TOTAL, {}, 'v1/', {
      read: readTokenTotals,
      signal,
    });
    if (data && !signal.aborted) store.dispatch(setTokensData(data));
  },

  async fetchTokenSettings(): Promise<void> {
    const { data } = await getRequestCall(apiEndpoints.TOKEN_SETTINGS, {}, 'v1/', {
      read: readTokenSettings,
    });
    if (!data) return;
    const {
      percentage_token_value_user_can_redeem: share,
      token_to_rupees_conversation_in_percentage: tokensPerRupee,
      token_settings: settings,
    } = data;
    if (share) store.dispatch(setMaxRedemptionTokenPercentage(share));
    if (tokensPerRupee) store.dispatch(setTokenToRupeesConversationInPercentage(tokensPerRupee));
    if (settings) store.dispatch(setSettings(settings.map(transformSetting)));
  },
};

/** The largest multiple of `step` that is not above `value`. */
export const roundDownNearest = (value: number, step: number): number =>
  Math.floor(value / step) * step;
