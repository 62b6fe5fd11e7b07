/*
 * Asks the backend for the tags of one kind and shapes them into filter options, none of them
 * selected. A failed request gives an empty list, so callers need no error path of their own.
 */
import { apiEndpoints } from '@/core/net/endpoints';
import { id, listOf, needed, record, text } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';

import type { CategoryOption } from './filterOptions';

const readCategories = listOf(
  record({
    id: needed(id),
    name: needed(text),
    image_url: text,
    background_image_color: text,
  }),
);

/** The cuisines or quarters that posts are tagged with; none when they can't be had. */
export async function fetchOptions(tagType: 'cuisine' | 'location'): Promise<CategoryOption[]> {
  const { data } = await getRequestCall(
    apiEndpoints.FEED_CATEGORIES,
    { tag_type: tagType },
    'v1/',
    { read: readCategories },
  );
  const isCuisine = tagType === 'cuisine';
  // An `image_url` that is missing, empty or only spaces becomes undefined, and the packaged
  // picture is then drawn alone. A quarter without a colour keeps undefined, leaving the choice to
  // the disc.
  return (data ?? []).map((tag) => ({
    id: tag.id,
    name: tag.name,
    isSelected: false,
    address: tag.image_url?.trim() || undefined,
    image: isCuisine ? imageRegistry.imgAllCuisine : imageRegistry.imgLocation,
    bgColor: tag.background_image_color ?? (isCuisine ? colorPalette.newLightYellow : undefined),
  }));
}
