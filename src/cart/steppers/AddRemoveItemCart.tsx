/*
 * Steps the quantity of one cart line, or gives back a line that was added with an offer. A plus
 * or minus locks the line at once, takes a hold on the cart's settling and is sent after a pause;
 * a gift goes back without that pause. The local wait and the shared mark of the line together
 * make up the busy state that both faces show.
 */
import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { useDebounce } from '@/core/util/debounce';
import { Press } from '@/ui/buttons/Press';

import type { CartLine } from '../cartTypes';
import { keepBack } from '../changeCart';
import { isAutoAdded, lineMark, useIsUnderWay } from '../dishCounts';
import { ButtonBackground } from './ButtonBackground';
import { FilledStepper } from './FilledStepper';
import { addSame, dishOfLine, removeOne, returnGift, type SteppedDish } from './steppedDish';

const PAUSE_MS = 500;

/** One more or one less of a line. Until the cart has answered, the line takes no other press. */
export function AddRemoveItemCart({ item: line }: { item: CartLine }) {
  const [isWaiting, setIsWaiting] = useState(false);
  const isUnderWay = useIsUnderWay(lineMark(line.id));
  // `isWaiting` covers the pause before anything is sent, `isUnderWay` the request after it.
  const isBusy = isWaiting || isUnderWay;
  const dish: SteppedDish = { item: dishOfLine(line), place: 'cart' };

  /** Ends the wait of those who want to know what the cart comes to. */
  const letGo = useRef<() => void>(undefined);
  // The ref is read at unmount, not at mount, so a hold taken by a later press is released too.
  useEffect(() => () => letGo.current?.(), []);

  const send = useDebounce((change: typeof addSame) => {
    setIsWaiting(false);
    void change(dish, line);
    // Let go only after the change has been started, so the hold spans the whole pause.
    letGo.current?.();
    // Cleared so that the next press takes a new hold; `??=` would otherwise keep the spent one.
    letGo.current = undefined;
  }, PAUSE_MS);
  const press = (change: typeof addSame) => {
    setIsWaiting(true);
    // One hold at a time: a second would overwrite the first release, which nobody could then
    // call.
    letGo.current ??= keepBack();
    send(change);
  };

  // Stands below the hooks, which must run in the same order on each render.
  if (isAutoAdded(line)) {
    return (
      <AddedChip name={line.name} isBusy={isBusy} onPress={() => void returnGift(dish, line)} />
    );
  }
  return (
    <FilledStepper
      name={line.name}
      count={line.quantity}
      isBusy={isBusy}
      isLocked={isBusy}
      onPlus={() => press(addSame)}
      onMinus={() => press(removeOne)}
    />
  );
}

interface ChipProps {
  name: string;
  isBusy: boolean;
  onPress: () => void;
}

/** For a line that came with an offer, and goes with it. */
const AddedChip = ({ name, isBusy, onPress }: ChipProps) => (
  <Press
    accessibilityLabel={`Give ${name} back`}
    aria-busy={isBusy}
    disabled={isBusy}
    hitSlop={8}
    onPress={onPress}
    style={styles.chip}
  >
    <ButtonBackground width={WIDTH} height={HEIGHT} />
    {isBusy ? (
      <Image source={imageRegistry.rolling} style={styles.spinner} />
    ) : (
      <>
        <Text style={styles.added}>ADDED</Text>
        <Image source={imageRegistry.times} tintColor={colorPalette.white} style={styles.cross} />
      </>
    )}
  </Press>
);

/**
 * `AddedChip` reads these sizes only when it renders, but `styles` needs them while the module
 * loads, so they stay above it.
 */
const WIDTH = percentOfWidth(20);
const HEIGHT = percentOfHeight(4);

const styles = StyleSheet.create({
  chip: {
    width: WIDTH,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(5),
    // The shadow takes the last two points to the right and at the foot.
    paddingRight: 2,
    paddingBottom: 2,
  },
  added: { fontFamily: fontFamilies.sofiaBold, fontSize: fontRatio(12), color: colorPalette.white },
  cross: { width: fontRatio(7), height: fontRatio(7) },
  spinner: { width: percentOfHeight(2), height: percentOfHeight(2) },
});
