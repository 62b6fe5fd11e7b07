import type { MerchantDetail } from '@/cart/outletTypes';
import type { OrderingType } from '@/core/store/types';
import { getTimeDistanceColor } from '@/listings/cards/deliveryColors';

import type { SiblingOutlet } from '../outletTypes';

/** How far an outlet is: in minutes until the food is there, or in kilometres to fetch it. */
export interface Reach {
  amount: number;
  text: string;
  color: string;
}

/** To the nearest tenth, without a trailing zero. */
const kilometres = (distance: number): number => Math.round(distance * 10) / 10;

const reachOf = (amount: number, mode: OrderingType): Reach =>
  mode === 'delivery'
    ? {
        amount,
        text: `${amount} minutes`,
        color: getTimeDistanceColor(`${amount} mins`, 'mins', 'time'),
      }
    : {
        amount,
        text: `${kilometres(amount)} km`,
        color: getTimeDistanceColor(`${amount} km`, 'km', 'distance'),
      };

/** Null when the outlet doesn't tell it, here and below. */
export function reachOfSibling(outlet: SiblingOutlet, mode: OrderingType): Reach | null {
  const amount = mode === 'delivery' ? outlet.delivery_time : outlet.distance;
  return amount === undefined ? null : reachOf(amount, mode);
}

/** Of the outlet in front, which tells it in words: "45 Mins", "4.2 Kms". */
export function reachOfPresent(outlet: MerchantDetail, mode: OrderingType): Reach | null {
  const amount = parseFloat(
    (mode === 'delivery' ? outlet.delivery_time : outlet.delivery_distance) ?? '',
  );
  return Number.isNaN(amount) ? null : reachOf(amount, mode);
}

/** What the other outlet is better by. Empty when nothing is gained, or when that can't be told. */
export function gainOf(present: Reach | null, other: Reach | null, mode: OrderingType): string {
  const gain = present && other ? kilometres(present.amount - other.amount) : 0;
  if (gain <= 0) return '';
  return mode === 'delivery' ? `${gain} minutes faster` : `${gain} km nearer`;
}
