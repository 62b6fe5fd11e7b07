import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

/** Where the person is can't be found out: they have to name the place. */
export const sayToSearch = (): void =>
  showToastMessage({ type: AlertType.Error, title: strings.LBLLOCATIONDETECTIONERROR });
