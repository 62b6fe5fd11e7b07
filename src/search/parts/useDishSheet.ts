import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { MenuItem } from '@/cart/itemTypes';
import type { AppNavigation } from '@/core/navigation/screens';
import type { OrderingType } from '@/core/store/types';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import { openMenu } from '@/listings/openMenu';
import { wait } from '@/platform/wait';
import { useTurns } from '@/ui/frame/useTurns';

import { fetchDish } from '../api';
import type { FoundDish } from '../searchTypes';

/** The sheet has left the screen by then. */
const MENU_AFTER_MS = 500;

interface Sheet {
  /** Each has its own, also when the same dish is opened again. */
  number: number;
  dish: FoundDish;
  item: MenuItem;
  /** It stays drawn while it slides out. */
  isOpen: boolean;
}

/**
 * The sheet of a dish that `text` has found. It waits for the dish as the kitchen has it now, and for
 * nobody who has gone on meanwhile.
 */
export function useDishSheet(text: string, orderType: OrderingType) {
  const navigation = useNavigation<AppNavigation>();
  const turns = useTurns();
  const [awaited, setAwaited] = useState<FoundDish>();
  const [sheet, setSheet] = useState<Sheet>();

  const openMenuSoon = async ({ merchant, pos_item_id }: FoundDish) => {
    const turn = turns.next();
    await wait(MENU_AFTER_MS);
    if (turn.aborted) return;
    openMenu(navigation, {
      merchantId: merchant.id,
      orderType,
      jump_to_category: 2,
      search_query: text,
      search_pos_item_id: pos_item_id,
    });
  };

  return {
    /** The dish that was pressed, until its sheet opens. */
    awaited,
    sheet,
    async open(dish: FoundDish): Promise<void> {
      if (dish === awaited) return;
      setAwaited(dish);
      const turn = turns.next();
      const item = await fetchDish(dish, orderType, turn);
      setAwaited((now) => (now === dish ? undefined : now));
      if (turn.aborted) return;
      if (item) {
        setSheet((last) => ({ number: (last?.number ?? 0) + 1, dish, item, isOpen: true }));
      } else {
        showToastMessage({ type: AlertType.Error, title: strings.lblSomethingWent });
      }
    },
    close(how: 'popup_close' | 'item_added'): void {
      setSheet((last) => last && { ...last, isOpen: false });
      if (how === 'item_added' && sheet) void openMenuSoon(sheet.dish);
    },
  };
}
