import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { copyText } from '@/platform/clipboard';

import { showToastMessage } from './toast';

/** Copies a code that people see. Resolves to false where that is refused, and says so. */
export async function copyCode(code: string): Promise<boolean> {
  const isCopied = await copyText(code);
  if (!isCopied) showToastMessage({ type: AlertType.Error, title: strings.msgCodeNotCopied });
  return isCopied;
}
