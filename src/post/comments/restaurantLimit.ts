import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { editorPieces } from '@/core/text/editorMarkup';
import { showToastMessage } from '@/core/util/toast';

const MAX_RESTAURANTS = 10;

/** Whether a comment that is being written may name one more restaurant. Who may not is told. */
export function mayNameAnother(text: string): boolean {
  const named = editorPieces(text).filter(({ mention }) => mention).length;
  if (named < MAX_RESTAURANTS) return true;
  showToastMessage({
    type: AlertType.Error,
    title: strings.lblAlert,
    message: strings.errorMaxTenRestaurantTag,
  });
  return false;
}
