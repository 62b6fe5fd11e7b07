import type { AppNavigation } from '@/core/navigation/screens';
import { askToSignIn } from '@/core/session/askToSignIn';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';

import { viewer } from './viewer';

/**
 * For a form that could not be saved. It keeps what was typed: for another try, or for after the sign-in
 * where the session has ended.
 */
export function meetUnsaved(
  navigation: Pick<AppNavigation, 'isFocused' | 'navigate'>,
  news: { title: string; message?: string },
): void {
  if (viewer()) showToastMessage({ type: AlertType.Error, ...news });
  else if (navigation.isFocused()) askToSignIn(navigation);
}
