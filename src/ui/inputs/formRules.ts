import type { FieldErrors, FieldValues, ResolverResult } from '@/platform/forms/forms';

/** What must hold for the text of a field, and what to say when it doesn't. */
export type Rule = readonly [holds: (text: string) => boolean, message: string];

/** The message of the first rule that the text breaks; undefined when it breaks none. */
export const brokenRule = (rules: readonly Rule[], text: string): string | undefined =>
  rules.find(([holds]) => !holds(text))?.[1];

/**
 * What a form's `resolver` answers: the values as they are to be sent, or what is wrong with them.
 * An empty message stops the form without a word.
 */
export function judged<Values extends FieldValues, Sent>(
  sent: Sent,
  problems: { [Field in keyof Values]?: string },
): ResolverResult<Values, Sent> {
  const errors = Object.entries(problems)
    .filter(([, message]) => message !== undefined)
    .map(([field, message]) => [field, { type: 'rule', message }]);
  return errors.length === 0
    ? { values: sent, errors: {} }
    : { values: {}, errors: Object.fromEntries(errors) as FieldErrors<Values> };
}
