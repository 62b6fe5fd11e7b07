import { followOtherTabs } from '@/platform/otherTabs';

import { globalSession } from './globalSession';
import { SESSION_NAME } from './storedRecords';

/** Keeps a tab from showing one person while its requests carry the token of another. */
export function followSession(): void {
  followOtherTabs(SESSION_NAME.USER_INFO, (text) => {
    const stored = text === null ? null : JSON.parse(text);
    return stored?.id === globalSession.userObject?.id;
  });
}
