import { createContext, useContext } from 'react';

import type { CartLine } from '../cartTypes';
import type { SteppedDish } from '../steppers/steppedDish';

/** What the steppers of a screen ask for. The screen has one sheet and one of each pop-up. */
export interface DishSheetControls {
  /** A dish with its options, to be put together and added. */
  choose: (dish: SteppedDish) => void;
  /** "Repeat last customization?" */
  askToRepeat: (dish: SteppedDish, last: CartLine) => void;
  /** Which of several lines shall lose one. */
  askWhichLine: (dish: SteppedDish) => void;
}

const nothing = () => undefined;

export const DishSheetContext = createContext<DishSheetControls>({
  choose: nothing,
  askToRepeat: nothing,
  askWhichLine: nothing,
});

export const useDishSheets = (): DishSheetControls => useContext(DishSheetContext);
