import type { OrderingType } from '@/core/store/types';

import type { WrittenDish } from '../data/menuTexts';
import type { OptionSet } from '../data/optionSets';

export interface MenuDish extends WrittenDish {
  /** Empty where nobody took one. */
  picture: string;
  /** Its number in the menu. */
  posId: number;
  /** Its number in the cart. */
  id: number;
  options: OptionSet;
  hours: readonly [number, number] | null;
  isAhead: boolean;
  isBestseller: boolean;
  isVegKitchen: boolean;
  category: MenuPart;
}

export interface MenuPart {
  posId: number;
  /** Equal in every restaurant. */
  id: number;
  name: string;
}

interface OpenCartLine {
  id: number;
  /** The dish's number in the menu. */
  dish: number;
  /** Numbers of the chosen options. */
  options: readonly number[];
  quantity: number;
  /** The offer that put it there. */
  gift: number | null;
}

export interface OpenCart {
  id: number;
  restaurantId: number;
  /** Null until somebody who is signed in uses it. */
  personId: number | null;
  orderType: OrderingType;
  addressId: number | null;
  /** Epoch milliseconds of the slot; null for an order for now. */
  slot: number | null;
  instructions: string;
  lines: OpenCartLine[];
  redeemsTokens: boolean;
  /** The offer that the person chose. */
  offerId: number | null;
  /** They took an offer off: none comes by itself any more. */
  refusesOffers: boolean;
  /** What it came to when the person last saw it. */
  shownTotal: number;
  usedAt: number;
}

/** What has changed in a kitchen since its menu was written. */
export interface KitchenNews {
  /** Percent on every price. */
  priceChange: number;
  /** Names of dishes that have run out. */
  soldOut: readonly string[];
}

export type RewardCategory =
  | 'Rupees Off'
  | 'Percentage Off'
  | 'Free Delivery'
  | 'Free Item'
  | 'Free Item from Category'
  | 'BOGO'
  | 'BOGO - Buy 1, Get 1'
  | 'Deal of the Day';

export interface KitchenOffer {
  id: number;
  code: string;
  title: string;
  category: RewardCategory;
  /** Rupees or percent. */
  value: number;
  /** Rupees that have to be spent. */
  minimum: number;
  cap: number | null;
  /** The cart gets it by itself. */
  isAuto: boolean;
  /** The dish that it is about. */
  dish?: MenuDish;
  /** The part of the menu that it is about. */
  part?: MenuPart;
  /** Dishes to choose one from. */
  gifts?: readonly MenuDish[];
  /** For what an invitation brought, and for restaurants on the wishlist. */
  kind?: 'referral' | 'favourite';
}
