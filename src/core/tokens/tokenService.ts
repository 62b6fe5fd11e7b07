import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { store } from '@/core/store/store';
import {
  setMaxRedemptionTokenPercentage,
  setSettings,
  setTokensData,
  setTokenToRupeesConversationInPercentage,
  type TokenTotals,
} from '@/core/store/tokenSlice';
import type { TokenSetting } from '@/core/store/types';

interface SettingReply {
  title: string;
  no_of_tokens: number;
  status: string;
  event: string;
  no_of_events: number;
  name: string;
}

interface TokenSettingsReply {
  percentage_token_value_user_can_redeem?: string;
  /** Tokens for one rupee, whatever the name says. */
  token_to_rupees_conversation_in_percentage?: number;
  token_settings?: SettingReply[];
}

const transformSetting = (reply: SettingReply): TokenSetting => ({
  title: reply.title,
  tokens: reply.no_of_tokens,
  status: reply.status,
  event: reply.event,
  eventsCount: reply.no_of_events,
  name: reply.name,
});

/** Brings the token state up to date. Without an answer it stays as it is. */
export const tokenService = {
  async fetchTokens(): Promise<void> {
    const { data } = await getRequestCall<TokenTotals | null>(apiEndpoints.TOKENS_TOTAL);
    if (data) store.dispatch(setTokensData(data));
  },

  async fetchTokenSettings(): Promise<void> {
    const { data } = await getRequestCall<TokenSettingsReply | null>(apiEndpoints.TOKEN_SETTINGS);
    if (!data) return;
    const {
      percentage_token_value_user_can_redeem: share,
      token_to_rupees_conversation_in_percentage: tokensPerRupee,
      token_settings: settings,
    } = data;
    if (share) store.dispatch(setMaxRedemptionTokenPercentage(share));
    if (tokensPerRupee) store.dispatch(setTokenToRupeesConversationInPercentage(tokensPerRupee));
    if (Array.isArray(settings)) store.dispatch(setSettings(settings.map(transformSetting)));
  },
};

/** The largest multiple of `step` that is not above `value`. */
export const roundDownNearest = (value: number, step: number): number =>
  Math.floor(value / step) * step;
