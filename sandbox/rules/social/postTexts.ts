/*
 * Reads the markup of a text for three uses: the restaurants it names, its plain wording, and a
 * table that explains its mentions. Wording and table both resolve tags through tagOf, so a tag
 * has the same name in each.
 */
import { readMarkup } from '@/core/text/markup';
import type { MentionsData } from '@/core/text/mentions';

import { findEatery } from '../../data/eateries';
import { tagNamed, tagWithId } from '../../data/tags';
import type { Person } from '../../records/people';
import type { Sent } from '../../sent';
import { toMentioned } from '../restaurants/eateries';

/**
 * Tries the id, then the name; an unknown tag stands for itself, so it still shows.
 */
const tagOf = (id: string) => tagWithId(id) ?? tagNamed(id) ?? { id, name: id };

/** Numbers of the restaurants that a text names, each once. */
export const restaurantsIn = (body: string): number[] => [
  ...new Set(
    readMarkup(body).flatMap((piece) =>
      piece.kind === 'mention' && piece.type === 'Restaurant' ? [Number(piece.id)] : [],
    ),
  ),
];

/** The text as people read it. */
export const plainText = (body: string): string =>
  readMarkup(body)
    .map((piece) => {
      if (piece.kind === 'text') return piece.text;
      if (piece.kind === 'link') return piece.address;
      if (piece.type === 'Tag') return `#${tagOf(piece.id).name}`;
      // Any mention but a tag is looked up as an eatery, and an unknown one leaves no text.
      return findEatery(Number(piece.id))?.name ?? '';
    })
    .join('')
    .trim();

/** What the names in a text stand for. */
export function mentionsIn(body: string, person: Person | null): Sent<MentionsData> {
  const restaurants = restaurantsIn(body).flatMap((id) => toMentioned(id, person) ?? []);
  // Repeated tags need no filter, as Object.fromEntries keeps one entry for a key.
  const tags = readMarkup(body).flatMap((piece) =>
    piece.kind === 'mention' && piece.type === 'Tag' ? [[piece.id, tagOf(piece.id)] as const] : [],
  );
  return {
    Restaurant: restaurants.length
      ? Object.fromEntries(restaurants.map((one) => [one.id, one]))
      : null,
    Tag: tags.length ? Object.fromEntries(tags) : null,
  };
}
