import { strings } from '@/core/tables/strings';

import type { ZeroStateMessage } from '../merchantTypes';

/** What an empty list of restaurants says. */
export function emptyListTexts(why?: ZeroStateMessage): { title: string; subtitle: string } {
  if (why?.type === 'location_not_serviciable') {
    return {
      title: strings.lblSorryRestaurantNotFoundLocation,
      // The table's own text knows one city only.
      subtitle:
        "We're currently operating in select locations, but fear not! We're coming to you soon.",
    };
  }
  // No filter is to blame at night.
  if (why?.type === 'late_night_delivery_disabled' && why.message) {
    return { title: why.message, subtitle: '' };
  }
  return {
    title: strings.lblSorryRestaurantNotFoundFilter,
    subtitle: strings.lblRestaurantNotFoundNearYouFilter,
  };
}
