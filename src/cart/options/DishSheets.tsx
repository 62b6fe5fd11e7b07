/*
 * Keeps the one question that a screen is asking about a dish and draws the matching sheet or
 * pop-up beside the children. Dishes below reach it through the context, whose three functions
 * each replace the current question. Answers go on to the stepper functions that change the cart,
 * or lead to the next question, as from "one more" to the options.
 */
import { useState, type ReactNode } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';

import type { CartLine } from '../cartTypes';
import { isAutoAdded, linesOf } from '../dishCounts';
import { addSame, refreshPage, removeOne, type SteppedDish } from '../steppers/steppedDish';
import { AddMoreItem } from './AddMoreItem';
import { EditCustomization } from './EditCustomization';
import { ItemDetails } from './ItemDetails';
import { DishSheetContext, type DishSheetControls } from './useDishSheets';

/**
 * The last line travels with the 'oneMore' question alone, so checking `for` is what makes it
 * available.
 */
type Question = { dish: SteppedDish } & (
  { for: 'options' } | { for: 'oneMore'; last: CartLine } | { for: 'line' }
);

/** The sheet or pop-up that was asked for last. It stays drawn while it slides out. */
type Front = Question & { number: number; isOpen: boolean };

/** Lends a screen its sheet and pop-ups for dishes, one of each however many dishes it shows. */
export function DishSheets({ children }: { children: ReactNode }) {
  const [front, setFront] = useState<Front>();

  // The number grows with each question and serves as the key, so asking about the same dish twice
  // starts with fresh state. It also guards closing: a close made for question 1 finds question 2
  // in front and changes nothing.
  const ask = (question: Question) =>
    setFront((before) => ({ ...question, number: (before?.number ?? 0) + 1, isOpen: true }));
  /** A late reply closes only what it belongs to. */
  const close = () =>
    setFront((now) => (now && now.number === front?.number ? { ...now, isOpen: false } : now));
  const choose = (dish: SteppedDish) => ask({ for: 'options', dish });
  const controls: DishSheetControls = {
    choose,
    askToRepeat: (dish, last) => ask({ for: 'oneMore', dish, last }),
    askWhichLine: (dish) => ask({ for: 'line', dish }),
  };

  return (
    <DishSheetContext value={controls}>
      {children}
      {front?.for === 'options' && (
        <ItemDetails
          key={front.number}
          visible={front.isOpen}
          itemDetails={front.dish.item}
          free_item_offer_id={front.dish.giftOfferId}
          onClose={(isFreeItem) => {
            close();
            // An undefined argument means a plain close, after which the page isn't refreshed;
            // false still refreshes it.
            if (isFreeItem !== undefined) refreshPage(front.dish);
          }}
        />
      )}
      {front?.for === 'oneMore' && (
        <AddMoreItem
          key={front.number}
          isShowModal={front.isOpen}
          onRequestClose={close}
          item={front.last}
          OnRepeatCallBack={() => {
            close();
            void addSame(front.dish, front.last);
          }}
          OnAddNewCallback={() => {
            // Closing has to come first: choosing replaces the question, and this pop-up would
            // vanish without sliding out.
            close();
            // A phone shows a new window only once the one before has gone.
            afterInteractions(() => choose(front.dish));
          }}
        />
      )}
      {front?.for === 'line' && (
        <LinesOfDish key={front.number} dish={front.dish} isOpen={front.isOpen} onClose={close} />
      )}
    </DishSheetContext>
  );
}

function LinesOfDish({
  dish,
  isOpen,
  onClose,
}: {
  dish: SteppedDish;
  isOpen: boolean;
  onClose: () => void;
}) {
  // Subscribed to the store, so counts in the open pop-up follow each change of the cart.
  const cart = useAppSelector(({ cartReducer }) => cartReducer.cart);
  const { id } = dish.item;

  const removeOneOf = async (line: CartLine) => {
    await removeOne(dish, line);
    // Read from the store again, because `cart` is still the one from before the wait. `every` is
    // true for an empty list too, so taking away the last line closes the pop-up, as does having
    // just automatically added lines left.
    if (linesOf(store.getState().cartReducer.cart, id).every(isAutoAdded)) onClose();
  };

  return (
    <EditCustomization
      isShowModal={isOpen}
      onRequestClose={onClose}
      arrData={linesOf(cart, id)}
      clickMinus={(line) => void removeOneOf(line)}
      clickPlus={(line) => void addSame(dish, line)}
    />
  );
}
