import { followOtherTabs } from '@/platform/otherTabs';

import { SESSION_NAME } from './storedRecords';
import { viewer } from './viewer';

/** Keeps a tab from showing one person while its requests carry the token of another. */
export function followSession(): void {
  followOtherTabs(SESSION_NAME.USER_INFO, (text) => {
    const stored = text === null ? null : JSON.parse(text);
    return stored?.id === viewer()?.id;
  });
}
