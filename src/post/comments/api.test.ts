import { answerRequests } from '@/core/net/testBackend';

import { onPostComments } from './api';

test('a comment that arrived although its reply got lost isn’t sent again', async () => {
  const comment = { body: 'Crisp!', commented_by_user: 1 };
  const requests = answerRequests(({ method, query }) => {
    if (method === 'post') return 'timeout';
    // New ones stand last, and others say the same.
    const isLast = query.get('page_no') === '2';
    const comments = [isLast ? { ...comment, id: 9 } : { ...comment, id: 1, commented_by_user: 0 }];
    return { status: 200, body: { comments, has_next_page: !isLast } };
  });
  const send = (body: string) => onPostComments({ slug: 'dosa', type: 'simple_post', body });
  expect(await send('Crisp! ')).toMatchObject({ ok: false });
  expect(await send('Crisp! ')).toMatchObject({ ok: true, comment: { id: 9 } });
  expect(requests.filter(({ method }) => method === 'post')).toHaveLength(1);
  expect(await send('Crisp, again!')).toMatchObject({ ok: false });
});
