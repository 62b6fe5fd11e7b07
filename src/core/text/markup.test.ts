/*
 * Follows mentions and links all the way round: from the editor's text to the stored one, back
 * again, and on to drawn runs and titles. The cases share one set of mentions, so an id outside it
 * is one that nothing resolves. The last tests measure processor time on long texts, and compare
 * two lengths instead of setting a limit in seconds, so that the speed of the machine matters
 * little.
 */
import { toEditorText, toStoredText } from './editorMarkup';
import { getShareLink, handleAnchorTags } from './links';
import { readMentionsData, type MentionsData } from './mentions';
import { getPostTitle, textRuns } from './textRuns';

const mentions: MentionsData = {
  Restaurant: {
    12: { id: 12, name: 'Café $& Sons' },
    13: { id: 13, name: 'Five * Star' },
  },
  Tag: {
    7: { id: 7, name: 'brunch' },
    9: { id: 9, name: 'streetfood' },
    4: { id: 4, name: 'मसाला' },
  },
};

/** Runs in short: plain text as it is, *bold*, [link]. */
const MARKS = { plain: ['', ''], bold: ['*', '*'], link: ['[', ']'] };
/**
 * `join` puts the text between the two marks of its kind, so a bold `#brunch` reads `*#brunch*`.
 * What is sent passes through `readMentionsData` first, which lets a case hand over an object,
 * JSON text or null.
 */
const drawn = (body: string, sent: unknown = mentions) =>
  textRuns(body, { mentions_data: readMentionsData(sent) }).map(({ kind, text }) =>
    MARKS[kind].join(text),
  );

test.each<[what: string, body: string, runs: string[]]>([
  [
    'restaurants and tags',
    'At <!Restaurant-12> for <!Tag-7>',
    ['At ', '*Café $& Sons*', ' for ', '*#brunch*'],
  ],
  ['a mention twice', '<!Tag-7><!Tag-7>', ['*#brunch*', '*#brunch*']],
  ['a tag by its name', '<!Tag-streetfood> ', ['*#streetfood*', ' ']],
  ['a name with an asterisk', '<!Restaurant-13> ok', ['*Five * Star*', ' ok']],
  ['a mention that nothing resolves', 'a <!Restaurant-99> b', ['a ', ' b']],
  ['a heart before a mention', 'Love it <3 <!Restaurant-12>', ['Love it <3 ', '*Café $& Sons*']],
  ['signs that compare', '1 < 2 <!-- a-1> 3 > 2', ['1 < 2 <!-- a-1> 3 > 2']],
  [
    'tokens in tokens',
    '<!Restaurant-<!Tag-7>12> <!Link-[<!Tag-7>]>',
    ['<!Restaurant-', '*#brunch*', '12> <!Link-[', '*#brunch*', ']>'],
  ],
  ['unclosed tokens', '<!Restaurant-12 <!Link-[a.com', ['<!Restaurant-12 <!Link-[a.com']],
  ['a tag of another script', '<!Tag-मसाला_> <!Tag-मसाला>', ['<!Tag-मसाला_> ', '*#मसाला*']],
  ['an id that is no id', '<!Tag-street_food>', ['<!Tag-street_food>']],
  ['emoji', '😋<!Tag-7>👨‍👩‍👧', ['😋', '*#brunch*', '👨‍👩‍👧']],
  ['typed asterisks', 'so *very* good*', ['so ', '*very*', ' good']],
  ['a link', 'See <!Link-[https://a.com/x>y*z]>!', ['See ', '[https://a.com/x>y*z]', '!']],
  ['inherited names', '<!constructor-name> <!Restaurant-constructor>', [' ']],
])('reads %s', (_, body, runs) => {
  expect(drawn(body)).toEqual(runs);
});

test('mentions may come as JSON text, and a broken one resolves nothing', () => {
  expect(drawn('<!Tag-7>!', JSON.stringify(mentions))).toEqual(['*#brunch*', '!']);
  expect(drawn('<!Tag-7>!', '{"Tag":')).toEqual(['!']);
  expect(drawn('<!Tag-7>!', null)).toEqual(['!']);
});

test('a title is the text as read', () => {
  const body = 'The *best* <!Tag-7> at <!Restaurant-12>: <!Link-[a.com/menu]>';
  expect(getPostTitle({ body, mentions_data: mentions })).toBe(
    'The best #brunch at Café $& Sons: a.com/menu',
  );
});

/** Every stored text ends in a space; links are written here as [link]. */
test.each<[typed: string, stored: string]>([
  ['no address 3.5 stars', 'no address 3.5 stars'],
  ['at foo.com', 'at [foo.com]'],
  ['foo.com, later', 'foo.com, later'],
  ['http://foo.com and http://foo.com', '[http://foo.com] and [http://foo.com]'],
  ['(https://my-site.in/a?b=1&c=$&#d)', '([https://my-site.in/a?b=1&c=$&#d)]'],
  ['my-site.co.in/menu is up', '[my-site.co.in/menu] is up'],
  ['foo.com/go?to=https://bar.com/x', '[foo.com/go?to=https://bar.com/x]'],
  ['www.foo.com\nnext line', '[www.foo.com]\nnext line'],
  ['foo.com/menu<!Restaurant-12>', '[foo.com/menu]<!Restaurant-12>'],
  ['<!Tag-a.bc.de/fg> <!Tag-7>', '<!Tag-a.bc.de/fg> <!Tag-7>'],
])('makes links of the addresses in %j', (typed, short) => {
  // Spells out the short form: `at [foo.com]` becomes `at <!Link-[foo.com]>`. A bracket only
  // closes a link before white space, a `<` or the end.
  const stored = short.replace(/\[(.*?)\](?=[\s<]|$)/g, '<!Link-[$1]>');
  expect(handleAnchorTags(typed)).toBe(`${stored} `);
  // The blank that storing adds is trimmed here. With no mentions given, the tokens of tags and
  // restaurants stay as they were typed.
  expect(toEditorText(handleAnchorTags(typed), {})).toBe(typed);
  // Storing a text again must not wrap a link in a second one: tokens are passed over whole.
  expect(handleAnchorTags(stored)).toBe(`${stored} `);
});

test('writes what the editor holds and gives it back', () => {
  const edited = '  Try @[Café $& Sons](12) or @[New](gp1) #[brunch](7) #[rooftop]() at foo.com ';
  const stored = toStoredText(edited, { resolveId: (id) => (id === 'gp1' ? 40 : id) });
  // `gp1` becomes 40 through `resolveId`, and `rooftop`, which has no id, is stored by its name.
  // The outer blanks are trimmed; the one at the end comes from making links.
  expect(stored).toBe(
    'Try <!Restaurant-12> or <!Restaurant-40> <!Tag-7> <!Tag-rooftop> at <!Link-[foo.com]> ',
  );
  // With `onlyRestaurants` even a `#` mention becomes a restaurant, and without a resolver `gp1`
  // stays the id.
  expect(toStoredText('#[New](gp1) at foo.com', { onlyRestaurants: true, withLinks: false })).toBe(
    '<!Restaurant-gp1> at foo.com',
  );
  // Neither 40 nor `rooftop` is among the mentions, so both keep their tokens.
  expect(toEditorText(stored, mentions)).toBe(
    'Try @[Café $& Sons](12) or <!Restaurant-40> #[brunch](7) <!Tag-rooftop> at foo.com',
  );
});

test.each([
  ['मसाला', '<!Tag-मसाला>'],
  ['top10', '<!Tag-top10>'],
  ['must_try', '#must_try'],
  ['veg-only', '#veg-only'],
  // The number of another tag.
  ['343', '#343'],
])('a made-up tag %s is stored as %s', (name, stored) =>
  expect(toStoredText(`#[${name}](${name}) `, { withLinks: false })).toBe(stored),
);

test('who goes on after a mention at the end begins a new word', () => {
  expect(toEditorText('Try <!Restaurant-12>', mentions)).toBe('Try @[Café $& Sons](12) ');
});

const TEXT_LENGTH = 50_000;
const TIMES_LONGER = 8;
/** Well above what one pass costs when memory has to be cleaned on the way. */
const ONE_PASS = 30;
/** Microseconds in which some systems count the processor's time. */
const TICK = 4000;

/**
 * How many times longer `work` takes for a text of eight times the length: about 8 in one pass, 64
 * when every part is searched for in the rest. The quickest of several runs is the one undisturbed.
 */
function slowdown(work: (size: number) => () => void): number {
  const quickest = (size: number) => {
    const run = work(size);
    const times = Array.from({ length: 5 }, () => {
      // The processor's time, not the clock's: other programs take their share of the latter.
      const started = process.cpuUsage();
      run();
      return process.cpuUsage(started).user;
    });
    return Math.min(...times);
  };
  // The divisor is never below one tick, or a short run measured as 0 would make the ratio
  // endless. Runs of 1 ms and 8 ms therefore give 8000 / 4000 = 2, not 8.
  return quickest(TIMES_LONGER * TEXT_LENGTH) / Math.max(TICK, quickest(TEXT_LENGTH));
}

test('looks up thousands of made-up tags in one pass', () => {
  const readTags = (size: number) => {
    // That makes 5,000 tags for the short text and 40,000 for the long one, looked up by name, not
    // by id. All of it is built before the returned function runs, so only the reading is timed.
    const names = Array.from({ length: size / 10 }, (_, index) => `tag${index}`);
    const Tag = Object.fromEntries(names.map((name, id) => [id, { id, name }]));
    const body = names.map((name) => `<!Tag-${name}>`).join('');
    return () => expect(textRuns(body, { mentions_data: { Tag } })).toHaveLength(names.length);
  };
  expect(slowdown(readTags)).toBeLessThan(ONE_PASS);
});

test.each(['<!Restaurant-1', '<!Link-[a', '@[a](', 'a.bc', 'a', '-a', '<!', 'http://', '1.'])(
  'takes one pass over a text of many %j',
  (part) => {
    const readAll = (size: number) => {
      // `repeat` drops the fraction of the count, so the text may end a few characters short of
      // `size`.
      const long = part.repeat(size / part.length);
      return () => {
        textRuns(long, {});
        toStoredText(long);
        toEditorText(long, {});
        getShareLink(long);
      };
    };
    expect(slowdown(readAll)).toBeLessThan(ONE_PASS);
  },
);
