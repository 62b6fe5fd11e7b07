/*
 * Names the steps of the tour and holds the texts that go with each.
 */
import { strings } from '@/core/tables/strings';

export type TourStep = 'delivery' | 'pickup' | 'clock' | 'pick' | 'picked' | 'scheduled';

interface Texts {
  heading: string;
  message: string;
  /** Without one the user goes on in the panel. */
  button?: string;
}

/**
 * Shared by both modes, so that switching between them leaves heading, message and button as they
 * are.
 */
const MODES: Texts = {
  heading: strings.LBLCOACHMARKHEADING,
  message: strings.LBLCOACHMARKSTEP1,
  button: strings.btnNext,
};

/**
 * The Record makes a step without texts a type error. The strings are read once, when the module
 * loads.
 */
export const tourTexts: Readonly<Record<TourStep, Texts>> = {
  delivery: MODES,
  pickup: MODES,
  clock: {
    heading: strings.LBLCOACHMARKHEADING2,
    message: strings.LBLCOACHMARKSTEP2,
    button: strings.BTNGOTITTHANKS,
  },
  pick: { heading: strings.LBLCOACHMARKHEADING3, message: strings.LBLCOACHMARKSTEP3 },
  picked: { heading: strings.LBLCOACHMARKHEADING3, message: strings.LBLCOACHMARKSTEP4 },
  scheduled: {
    heading: strings.LBLCOACHMARKHEADING4,
    message: strings.LBLCOACHMARKSTEP5,
    button: strings.BTNGOTITTHANKS,
  },
};
