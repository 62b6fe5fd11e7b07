/*
 * Draws one dish's cart control in either of two forms, chosen by whether `count` is above zero: a
 * single add button, or a `FilledStepper`. Crossing zero swaps one form for the other, so the
 * button that was just pressed leaves the screen while it may hold keyboard focus. Presses that
 * can cause the swap are therefore noted in a ref, and a layout effect passes the current target
 * to `takeLostFocus`. The count itself belongs to the parent and changes only through the
 * callbacks.
 */
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { takeLostFocus } from '@/platform/keyboard/takeLostFocus';
import { Press } from '@/ui/buttons/Press';

import { FilledStepper } from './FilledStepper';

interface Props {
  name: string;
  count: number;
  /** The first press opens a sheet. */
  isCustomisable: boolean;
  onAdd: () => void;
  onPlus: () => void;
  onMinus: () => void;
}

/** "ADD +", or how many there are between a minus and a plus. */
export function StepperFace({ name, count, isCustomisable, onAdd, onPlus, onMinus }: Props) {
  /** The plus, or "ADD +" in its place. */
  const more = useRef<View>(null);
  // A ref and not state, so noting a press causes no render of its own.
  const wasPressed = useRef(false);
  const hasSome = count > 0;
  // Runs on mount and whenever `hasSome` flips. By then the new buttons are in place and refs are
  // attached, yet nothing has been painted. On mount the flag is still false, so a list of dishes
  // that appears takes no focus. Taking out the last one, 1 to 0, mounts "ADD +" and hands that
  // button over.
  useLayoutEffect(() => {
    if (wasPressed.current) takeLostFocus(more.current);
    wasPressed.current = false;
  }, [hasSome]);
  // The flag is set before the handler runs, so it is there even when the handler changes the
  // count at once. `onPlus` goes without it: a plus on a count above zero doesn't flip `hasSome`.
  const noted = (press: () => void) => () => {
    wasPressed.current = true;
    press();
  };

  return (
    <View style={[styles.box, isCustomisable && styles.withCaption]}>
      {hasSome ? (
        <FilledStepper
          plus={more}
          name={name}
          count={count}
          onPlus={onPlus}
          onMinus={noted(onMinus)}
        />
      ) : (
        <>
          <Press
            ref={more}
            accessibilityLabel={`Add ${name}`}
            hitSlop={8}
            onPress={noted(onAdd)}
            style={styles.add}
          >
            <Text style={isCustomisable ? styles.addOptions : styles.addPlain}>ADD +</Text>
          </Press>
          {isCustomisable && <Text style={styles.caption}>{strings.btnCustomize}</Text>}
        </>
      )}
    </View>
  );
}

const WIDTH = percentOfWidth(20);
const HEIGHT = percentOfHeight(3.6);
/**
 * Line height of the caption and also a part of `withCaption`, which adds up button, the caption's
 * margin of 2 and this. Change the margin in both places.
 */
const CAPTION = fontRatio(12);

const styles = StyleSheet.create({
  // As high with a number as before: the rows below stay where they are.
  box: { width: WIDTH, minHeight: percentOfHeight(4), alignItems: 'center' },
  withCaption: { minHeight: HEIGHT + 2 + CAPTION },
  add: {
    width: WIDTH,
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorPalette.black,
    borderRadius: percentOfHeight(1),
    backgroundColor: colorPalette.white,
  },
  addPlain: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(12),
    color: colorPalette.black,
  },
  addOptions: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: percentOfHeight(1.6),
    color: colorPalette.black,
  },
  caption: {
    marginTop: 2,
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(8),
    lineHeight: CAPTION,
    color: colorPalette.black,
  },
});
