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
 * The app's fixed texts. One that a single component says may also stand in that component. Texts
 * hold no placeholders: a screen writes text, value, text. So blanks at the ends and line breaks
 * belong to a text.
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
