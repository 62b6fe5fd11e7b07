/*
 * Files the drawn portraits under the plain letters of their first name once at load, so that
 * "Asha-2" and "asha" share a key and keep the order of the masters.
 */
import { masters } from './masters';

export const lettersOf = (name: string): string => name.toLowerCase().replace(/[^a-z]/g, '');

const faces = new Map<string, string[]>();
for (const { kind, name } of masters) {
  if (kind !== 'people') continue;
  const address = `/pictures/people/${name}.webp`;
  faces.set(lettersOf(name), [...(faces.get(lettersOf(name)) ?? []), address]);
}

/** Photos of people with a first name. */
export const facesOf = (first: string): readonly string[] => faces.get(lettersOf(first)) ?? [];
