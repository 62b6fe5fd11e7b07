import { strings } from '@/core/tables/strings';

/** What can be seen of a username without asking anybody, with the words for it. */
const RULES = {
  /** An emptied field needs no words, but it is no username either. */
  given: { holds: (name: string) => name !== '', message: '' },
  length: {
    holds: (name: string) => name.length >= 3 && name.length <= 20,
    message: strings.lblUsernameLengthError,
  },
  spaces: { holds: (name: string) => !/\s/.test(name), message: strings.lblUsernameSpaceError },
  characters: {
    holds: (name: string) => /^\w*$/.test(name),
    message: strings.lblUsernameSpecialCharError,
  },
};

/** How a form treats the username that is typed into it. */
export interface UsernameForm {
  /** In the order in which they are tried: the first one that the name breaks gives the message. */
  rules: readonly (keyof typeof RULES)[];
  /** For how long typing has to rest before the backend is asked. */
  pauseMs: number;
  /** Whether the backend's reply means that the name can be had. */
  isFree: (reply: unknown) => boolean;
  /** The name as the form saves it. */
  toSave: (name: string) => string;
  /** The property in which the event "suggested_username_clicked" names the chosen one. */
  clickedAs: 'selectedSuggestion' | 'username';
}

export const signUpUsername: UsernameForm = {
  rules: ['length', 'spaces', 'characters'],
  pauseMs: 200,
  isFree: (reply) => reply === true,
  toSave: (name) => name,
  clickedAs: 'selectedSuggestion',
};

/** The forms in which a signed-in user completes or edits the social profile. */
export const profileUsername: UsernameForm = {
  rules: ['given', 'spaces', 'length', 'characters'],
  pauseMs: 0,
  isFree: Boolean,
  toSave: (name) => name.toLowerCase(),
  clickedAs: 'username',
};

/** What is wrong with the name, as the form says it; undefined when nothing is. */
export function usernameProblem(form: UsernameForm, name: string): string | undefined {
  const broken = form.rules.find((rule) => !RULES[rule].holds(name));
  return broken && RULES[broken].message;
}
