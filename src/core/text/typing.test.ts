/*
 * Checks how an edit of the shown field is carried back into the text with its mentions, how the
 * keyword before the caret is found, and how a picked mention replaces it. Inputs hold markup, but
 * carets and keyword starts count characters of the field, where a mention is shorter.
 */
import { applyTyping, insertMention, keywordAt, shownText } from './typing';

const bo = '@[Bo](12)';
const tag = '#[मसाला](मसाला)';

test.each<[what: string, text: string, field: string, result: string, caret: number]>([
  ['a letter', `Hi ${bo}`, 'Hi @Bo!', `Hi ${bo}!`, 7],
  ['the letter that a mention ends in', bo, '@Boo', `${bo}o`, 4],
  ['the sign that a mention begins with', bo, '@@Bo', `@${bo}`, 1],
  ['a letter inside a mention', `${bo} ${tag}`, '@Bro #मसाला', `@Bro ${tag}`, 3],
  ['a backspace behind a mention', `a ${bo} b`, 'a @B b', 'a @B b', 4],
  ['a backspace behind a doubled letter', `${bo}o`, '@Bo', bo, 3],
  ['a selection across mentions', `a ${bo} and ${tag}, b`, 'a , b', 'a , b', 2],
  ['a paste over half a mention', `${bo} ${tag}`, '@Bx मसाला', '@Bx मसाला', 4],
  ['a paste over everything', `${bo} ${tag}`, 'new', 'new', 3],
  ['an emoji in place of its twin', `😀 ${bo}`, `😁 @Bo`, `😁 ${bo}`, 2],
  ['nothing', bo, '@Bo', bo, 3],
])('takes over %s', (_, text, field, result, caret) => {
  expect(applyTyping(text, field)).toEqual({ text: result, caret });
});

// A "|" marks the caret, which otherwise stands at the end. "@" allows 5 blanks and "#" none: the
// name up to "Parel" has 5 and is found, the one up to "seven" has 6 and isn't.
test.each<[field: string, found: string | null]>([
  ['@', '@'],
  ['Try @bad|, ok', '@bad'],
  ['Try @The Bombay Canteen at Lower Parel', '@The Bombay Canteen at Lower Parel'],
  ['@one two three four five six seven', null],
  ['see you @ five', null],
  ['mail a@b.in', null],
  ['(@b', '@b'],
  ['@cafe\nnext', null],
  ['#brunch', '#brunch'],
  ['#brunch now', null],
  ['@Cafe #brunch', '#brunch'],
  [`${bo}`, null],
  [`${bo} `, null],
  [`${bo} @x`, '@x'],
  ['nothing', null],
])('finds what %j looks for', (marked, found) => {
  const text = marked.replace('|', '');
  const caret = marked.includes('|') ? marked.indexOf('|') : shownText(text).length;
  const keyword = keywordAt(text, caret, { '@': 5, '#': 0 });
  expect(keyword && keyword.trigger + keyword.word).toBe(found);
  if (keyword) expect(shownText(text)[keyword.start]).toBe(keyword.trigger);
});

test('a "#" belongs to the name where tags are not offered', () => {
  expect(keywordAt('@Cafe #9', 8, { '@': 5 })).toMatchObject({ trigger: '@', word: 'Cafe #9' });
});

test.each<[text: string, result: string, caret: number]>([
  ['@bo', '@[Café 9](9) ', 8],
  ['@bo and', '@[Café 9](9) and', 8],
])('puts a mention into %j', (text, result, caret) => {
  const keyword = keywordAt(text, 3, { '@': 5 })!;
  expect(insertMention(text, keyword, { id: 9, name: 'Café [9]' })).toEqual({
    text: result,
    caret,
  });
});
