/*
 * Collects tags from cuisine names, the post files and the asides, and finds them by name or
 * number. The set drops exact repeats before numbering from 301, so a new cuisine moves the
 * numbers of later tags.
 */
import { cuisineNames } from './kitchens';
import { readLines, readSections } from './textFiles';

export interface Tag {
  id: number;
  name: string;
}

export const POST_FILES = ['posts-south', 'posts-north', 'posts-coast', 'posts-world'] as const;

/** "South Indian" as people tag it: "SouthIndian". */
export const asTag = (words: string): string => words.replace(/[^\p{L}\p{N}]+/gu, '');

/**
 * A "#" counts only at the start or after white space: "a#b" has no tag, "#Fish!" gives "Fish".
 */
export const HASHTAG = /(?<!\S)#([\p{L}\p{N}]+)/gu;

/** Every tag that people have used so far. */
export const tags: readonly Tag[] = [
  ...new Set([
    ...cuisineNames.map(asTag),
    ...[...[...readSections(...POST_FILES).values()].flat(), ...readLines('asides')].flatMap(
      (text) => [...text.matchAll(HASHTAG)].map(([, name]) => name!),
    ),
  ]),
].map((name, index) => ({ id: 301 + index, name }));

const byName = new Map(tags.map((tag) => [tag.name.toLowerCase(), tag]));
/**
 * Keyed by text, so "301" finds the first tag and "0301" finds nothing.
 */
const byId = new Map(tags.map((tag) => [String(tag.id), tag]));

export const tagNamed = (name: string): Tag | undefined => byName.get(name.toLowerCase());
export const tagWithId = (id: string): Tag | undefined => byId.get(id);
