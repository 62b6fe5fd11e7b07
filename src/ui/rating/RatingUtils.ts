import { colorPalette } from '@/core/tables/colors';

import { RATING_ID } from './ratings';

/** The bands of a score from 0 to 10, the best one first. Each begins above its bound. */
const bands = [
  {
    above: 7.5,
    id: RATING_ID.good,
    color: colorPalette.green,
    accentColor: colorPalette.accentGreen,
  },
  {
    above: 3.5,
    id: RATING_ID.ok,
    color: colorPalette.orange,
    accentColor: colorPalette.accentOrange,
  },
  {
    above: -Infinity,
    id: RATING_ID.bad,
    color: colorPalette.meatRed,
    accentColor: colorPalette.accentRed,
  },
] as const;

const unrated = {
  id: RATING_ID.noRating,
  color: colorPalette.black,
  accentColor: colorPalette.newLightYellow,
} as const;

type Score = number | null | undefined;

/** 0 is no score, either. */
const bandOf = (score: Score) => (score && bands.find(({ above }) => score > above)) || unrated;

export const getRatingId = (score: Score) => bandOf(score).id;

/** The strong colour of a score, and the pale one for the ground that it stands on. */
export function getRatingColor(score: Score) {
  const { color, accentColor } = bandOf(score);
  return { color, accentColor };
}
