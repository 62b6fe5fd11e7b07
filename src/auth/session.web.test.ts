/*
 * Signs a user in and out once for each of three endings, and checks that the chat service hears
 * of both steps in that order.
 */
import { answerRequests } from '@/core/net/testBackend';
import { signOut } from '@/core/session/signOut';
import { listenToServices } from '@/platform/services/testCalls';

import { startSession } from './session';

test.each(['rejected', 'logout', 'accountDeleted'] as const)(
  'the support chat follows who is signed in, also when that ends as "%s"',
  async (end) => {
    answerRequests(() => 'offline');
    const heard = listenToServices();
    await startSession({ id: 7, token: 'ashas-token' });
    await signOut(end);
    const calls = (await heard()).filter(([call]) => call?.startsWith('Zoho'));
    // startSession passes the id through String, so 7 arrives here as '7'.
    expect(calls).toEqual([
      ['Zoho SalesIQ registerVisitor', '7'],
      ['Zoho SalesIQ unregisterVisitor'],
    ]);
  },
);
