/*
 * Runs the tokens screen against a queue of prepared answers and checks what a person would see.
 * Each request shifts one answer off the queue, so the order of the array is the order in which
 * the backend replies. One test follows paging through a failure, the other a first request that
 * gets no answer.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';
import { answerRequests, type Answer } from '@/core/net/testBackend';

import TokensScreen from './TokensScreen';

const row = (message: string, type: string, tokens: number) => ({
  message,
  created_date: '05 Mar 2027',
  created_time: '09:05 AM',
  no_of_tokens: tokens,
  transaction_type: type,
});
const page = (rows: object[], hasNextPage = false): Answer => ({
  status: 200,
  body: {
    transactions: rows,
    total_tokens: 850,
    rupee_value_of_redeemed_tokens: 40,
    has_next_page: hasNextPage,
  },
});

/**
 * getByText throws when the button is absent, so each call also proves that another page is still
 * offered, even after the failed one.
 */
const loadMore = async () => {
  fireEvent.press(screen.getByText('Load more'));
  await settle();
};

test('a page that failed is asked for again, and none is passed over', async () => {
  const answers = [
    page([row('Post shared', 'earn', 20), row('Order from Soam', 'redeem', 400)], true),
    { status: 500 },
    page([row('Unused for a year', 'expire', 100)]),
  ];
  const requests = answerRequests(() => answers.shift()!);
  renderScreen({ Tokens: TokensScreen });
  await settle();
  await loadMore();
  await loadMore();
  // The 500 doesn't move the page number on, so the second press asks for page 2 again.
  expect(requests.map(({ query }) => query.get('page_no'))).toEqual(['1', '2', '2']);
  // The rows hold 400 and 100 without a sign; the minus comes from the transaction type.
  for (const label of ['+20 tokens', '-400 tokens', '-100 tokens']) screen.getByLabelText(label);
  expect(screen.getAllByText('05 Mar 2027 • 09:05 AM')).toHaveLength(3);
  expect(screen.queryByText('Load more')).toBeNull();
});

test('without an answer nobody is told that they have no tokens', async () => {
  const answers: Answer[] = ['offline', page([])];
  answerRequests(() => answers.shift()!);
  renderScreen({ Tokens: TokensScreen });
  await settle();
  // With no rows and a failure the whole band is left out, not just its number.
  expect(screen.queryByText('available')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'REFRESH' }));
  await settle(600);
  screen.getByText('850');
});
