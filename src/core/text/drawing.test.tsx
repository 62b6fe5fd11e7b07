/*
 * Draws texts the way screens do and checks what a reader sees and can press: names and links in a
 * post, a long text that folds, and search matches in colour. No real layout happens in a test, so
 * the folding is driven by hand-made `textLayout` events that say how the lines fell.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { getHighlightText, getSubstringHighlighted } from './highlight';
import { SeeMoreLessText } from './SeeMoreLessText';
import { getSmartBold } from './smartBold';

const record = {
  body: 'Go to <!Restaurant-5> for <!Tag-1>: <!Link-[example.com/menu]>',
  mentions_data: {
    Restaurant: { 5: { id: 5, name: 'Bademiya' } },
    Tag: { 1: { id: 1, name: 'brunch' } },
  },
};

test('names and links in a text can be pressed', () => {
  const pressed = jest.fn();
  render(<Text testID="post">{getSmartBold(record, { onBoldPress: pressed })}</Text>);
  expect(screen.getByTestId('post')).toHaveTextContent(
    'Go to Bademiya for #brunch: example.com/menu',
  );
  fireEvent.press(screen.getByText('Bademiya'));
  fireEvent.press(screen.getByText('#brunch'));
  expect(pressed.mock.calls).toMatchObject([
    [{ text: 'Bademiya', mention: { trigger: '@', id: 5 } }],
    [{ text: '#brunch', mention: { trigger: '#', id: 1 } }],
  ]);
  expect(screen.getAllByRole('link')).toHaveLength(3);

  // Without a handler the names are no longer links; the web address still is.
  screen.rerender(<Text>{getSmartBold(record)}</Text>);
  expect(screen.getAllByRole('link')).toHaveLength(1);
});

test('a text folds when it has more lines than it may show', () => {
  render(
    <SeeMoreLessText lines={3} style={{ lineHeight: 20 }}>
      A long story
    </SeeMoreLessText>,
  );
  const layout = (...texts: string[]) => ({
    nativeEvent: { lines: texts.map((text) => ({ text, height: 20 })) },
  });
  fireEvent(screen.getByText('A long story'), 'textLayout', layout('A', 'long', 'story'));
  expect(screen.queryByRole('button')).toBeNull();
  // Or an iPhone would never tell of a fourth line.
  expect(screen.getByText('A long story')).not.toHaveStyle({ maxHeight: 60 });
  // Four lines are one too many for a limit of three. The blank second line doesn't matter, since
  // the third has words and can carry the label.
  fireEvent(screen.getByText('A long story'), 'textLayout', layout('A', ' ', 'long', 'story'));
  expect(screen.getByText('A long story')).toHaveProp('numberOfLines', 3);
  fireEvent.press(screen.getByRole('button', { name: '...more' }));
  expect(screen.getByText('A long story less')).not.toHaveProp('numberOfLines');
  fireEvent.press(screen.getByRole('button', { name: 'less' }));
  expect(screen.getByText('A long story')).toHaveProp('numberOfLines', 3);

  render(<SeeMoreLessText lines={2}>Two parts</SeeMoreLessText>);
  // Of the two lines allowed, the second is blank. The fold therefore goes back to the last line
  // with words and shows one, so that the label doesn't stand alone.
  fireEvent(screen.getByText('Two parts'), 'textLayout', layout('Two', '\n', 'parts'));
  expect(screen.getByText('Two parts')).toHaveProp('numberOfLines', 1);
});

// Up to 30 characters before the match stay, so the first row is whole. With 31 only the last ten
// are kept, after three dots. In the emoji row those ten would begin with the second half of the
// emoji, which is dropped, and nine letters remain.
test.each([
  ['a'.repeat(30) + 'Pizza!', ' pizza ', 'a'.repeat(30) + 'Pizza!'],
  ['b'.repeat(21) + 'a'.repeat(10) + 'Pizza!', 'pizza', '...aaaaaaaaaaPizza!'],
  ['b'.repeat(21) + '😋' + 'a'.repeat(9) + 'Pizza!', 'pizza', '...aaaaaaaaaPizza!'],
  ['No match here', 'pizza', 'No match here'],
  ['Blank term', '  ', 'Blank term'],
])('%s, searched for %s', (text, term, shown) => {
  render(getHighlightText(text, term, { opacity: 1 }));
  expect(screen.root).toHaveTextContent(shown);
});

test('every match in a title stands alone, whatever signs the term holds', () => {
  const pieces = (text: string, term: string) =>
    getSubstringHighlighted(text, term)?.map(
      ({ props }) => (props as { children: string }).children,
    );
  // The line break is taken out before the search, and the brackets of the term are matched as
  // plain characters.
  expect(pieces('Dal (Fry)\n and DAL (fry)*', 'dal (fry)')).toEqual([
    'Dal (Fry)',
    ' and ',
    'DAL (fry)',
    '*',
  ]);
  expect(pieces('Dal', ' ')).toBeUndefined();
});
