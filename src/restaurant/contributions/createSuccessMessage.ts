import type { Contribution } from '../types';

/** Thanks somebody for a detail that they added to the page of a restaurant. */
export const createSuccessMessage = (detail: Contribution, restaurantName: string): string =>
  detail.attribute_name === 'cuisines'
    ? `${detail.attribute_value.length} cuisines added to ${restaurantName}`
    : `Cost for two added to ${restaurantName}`;
