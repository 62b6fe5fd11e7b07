/*
 * Opens the comments screen of a list with answered requests and looks for the one text a reader
 * should end up with, once for a list that is gone and once for a list nobody has commented on.
 */
import { screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';

import ListCommentsScreen from './ListCommentsScreen';

test.each<[what: string, list: Answer, says: string]>([
  ['that was deleted', { status: 404 }, 'This list is gone.'],
  [
    'without comments',
    { status: 200, body: { id: 3, slug: 'cakes', post_type: 'list', body: 'Cakes' } },
    'Be the first to say what you think.',
  ],
])('what people say about a list %s', async (_, list, says) => {
  // The comments are empty in both rows of the table, so the answer for the list itself is what
  // makes the difference.
  answerRequests(({ path }) =>
    path.endsWith('comments') ? { status: 200, body: { comments: [] } } : list,
  );
  renderScreen({ Feed: null, ListComments: ListCommentsScreen }, 'ListComments', {
    type: 'list',
    slug: 'cakes',
  });
  expect(await screen.findByText(says)).toBeOnTheScreen();
});
