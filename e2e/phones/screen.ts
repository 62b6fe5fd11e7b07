/*
 * Lets a test act on the app as a person would: it looks for a view by the words that show, and
 * sends it a click or text. Everything rests on `until`, which looks again and again, so tests
 * need no pauses of their own. Views are looked up afresh each time, because React replaces them
 * instead of changing them.
 */
import { nameOf, send, shownViews, type NativeView } from './nativeViews';

type Words = string | RegExp;

/** Long enough for a machine under load: only what hangs waits for it. */
const PATIENCE_MS = 30_000;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Anything falsy counts as not found, so `look` can't return 0 or an empty string as its result.
 * `complaint` is called only after the time is up, and so describes the screen as it is then.
 */
export async function until<Found>(
  look: () => Found | undefined | false,
  complaint: () => string,
): Promise<Found> {
  for (const latest = Date.now() + PATIENCE_MS; Date.now() < latest; await pause(20)) {
    const found = look();
    if (found) return found;
  }
  throw new Error(complaint());
}

export const shownTexts = (): string[] =>
  shownViews().flatMap(({ name, props }) =>
    name === 'RCTRawText' ? props.text : (props.accessibilityLabel ?? []),
  );

/**
 * A string has to be the whole name, while a RegExp may match a part. The list runs from the
 * ground up with parents before children, so the last match is the uppermost and innermost.
 */
const find = (words: Words, isMeant: (view: NativeView) => boolean): Promise<NativeView> => {
  const fits = (name: string) => (typeof words === 'string' ? name === words : words.test(name));
  return until(
    () => shownViews().findLast((view) => isMeant(view) && fits(nameOf(view))),
    () => `There is no ${words} among:\n${shownTexts().join('\n')}`,
  );
};

/** Waits until it shows, as do the next two. */
export const see = (words: Words) => find(words, () => true);

/**
 * The name of a view is joined from its children, so the words of a label find the clickable view
 * around it.
 */
export async function press(words: Words): Promise<void> {
  send(await find(words, ({ props }) => props.onClick), 'topClick');
}

export async function type(words: Words, text: string): Promise<void> {
  const field = await find(words, ({ name }) => /TextInput/.test(name));
  send(field, 'topFocus');
  send(field, 'topChange', { text });
}

/** Waits until a page says something, and has what it asked for. */
export async function settle(page: string): Promise<void> {
  let calm = 0;
  await until(
    () => {
      // Four looks in a row, 20 ms apart, must find no reply pending and some text. One that
      // doesn't sets the count back to 0, as when a reply leads to another request.
      calm = outside.waiting() === 0 && shownTexts().length > 0 ? calm + 1 : 0;
      return calm > 3;
    },
    () => `${page} waits for ${outside.waiting()} replies, and says "${shownTexts().slice(0, 20)}"`,
  );
}
