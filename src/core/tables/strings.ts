import { accountTexts } from './strings/account';
import { cartTexts } from './strings/cart';
import { commonTexts } from './strings/common';
import { feedTexts } from './strings/feed';
import { homeTexts } from './strings/home';
import { listsTexts } from './strings/lists';
import { locationTexts } from './strings/location';
import { ordersTexts } from './strings/orders';
import { paymentTexts } from './strings/payment';
import { restaurantsTexts } from './strings/restaurants';

/**
 * Every fixed text of the app. Texts hold no placeholders: a screen writes text, value, text. Edge
 * blanks, line breaks and odd spellings are part of a text, since screens join texts directly.
 */
export const strings = {
  ...accountTexts,
  ...cartTexts,
  ...commonTexts,
  ...feedTexts,
  ...homeTexts,
  ...listsTexts,
  ...locationTexts,
  ...ordersTexts,
  ...paymentTexts,
  ...restaurantsTexts,
} as const;

export type StringKey = keyof typeof strings;
