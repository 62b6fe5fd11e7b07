import { Image } from 'expo-image';
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { CartLines } from './CartLines';
import { useFormPresses, type Action } from './formPresses';
import { Press } from './Press';
import { SolidShadowWrapper } from './SolidShadowWrapper';
import { usePressAfterPause } from './usePressAfterPause';
import { useRunning } from './useRunning';

interface Props {
  label?: string;
  /**
   * Runs half a second after the last press of a burst, also when the screen has gone by then. Give
   * back a promise, and the button turns and takes no press until it is settled.
   */
  onPress?: Action;
  /** Runs the action at once, on every press. */
  noDebounce?: boolean;
  disabled?: boolean;
  /** Turns for another reason than its own press. */
  loading?: boolean;
  type?: 'default' | 'delete';
  width?: number;
  height?: number;
  fontSize?: number;
  /** An arrow after the label. */
  next?: boolean;
  /** The sign for "takes you there" after the label. */
  direct?: boolean;
  /** A number of items to pay for, shown under the label. */
  pay?: string | number;
  /** Shows the number of items in the cart under the label. */
  item_count?: boolean;
  /** Stands in place of everything else on the face. */
  children?: ReactNode;
}

const faceColor = (type: Props['type'], disabled: boolean) => {
  if (type === 'delete') return disabled ? colorPalette.silver : colorPalette.meatRed;
  return disabled ? colorPalette.newLightYellow : colorPalette.newYellow;
};

/** The app's call to action. In a form the keyboard's return key presses it, too. */
export function PrimaryButton({
  label = '',
  onPress,
  noDebounce = false,
  disabled = false,
  loading = false,
  type = 'default',
  width = percentOfWidth(90),
  height = fontRatio(44),
  fontSize = percentOfHeight(2),
  next = false,
  direct = false,
  pay,
  item_count: itemCount = false,
  children,
}: Props) {
  const pressAfterPause = usePressAfterPause();
  const [isRunning, showRunning] = useRunning();
  const isBusy = loading || isRunning;
  const { returnKey, run } = useFormPresses();
  const tint = type === 'delete' ? colorPalette.pureWhite : colorPalette.black;
  const hasLines = Boolean(pay) || itemCount;
  // White on grey says enough.
  const isFaint = disabled && type !== 'delete';

  const press = () => {
    if (!onPress) return;
    const action = () => showRunning(onPress);
    if (noDebounce) run(action);
    else pressAfterPause(action);
  };

  const pressByKey = useEffectEvent(() => {
    if (!disabled && !isBusy) press();
  });
  useEffect(() => returnKey.listen(() => pressByKey()), [returnKey]);

  const content = isBusy ? (
    <Image source={imageRegistry.rollingBlack} style={styles.spinner} />
  ) : (
    <>
      <View style={styles.row}>
        <Text
          numberOfLines={hasLines ? 1 : 2}
          style={[styles.label, { fontSize, lineHeight: fontSize * 1.2, color: tint }]}
        >
          {label}
        </Text>
        {next && (
          <Image
            source={imageRegistry.next}
            style={styles.next}
            contentFit="contain"
            tintColor={tint}
          />
        )}
        {direct && (
          <Image
            source={imageRegistry.direct}
            style={styles.direct}
            contentFit="contain"
            tintColor={colorPalette.black}
          />
        )}
      </View>
      {hasLines && <CartLines pay={pay} itemCount={itemCount} />}
    </>
  );

  return (
    <Press
      // The spinner takes the place of the words that name the button.
      aria-label={isBusy && !children ? label : undefined}
      aria-busy={isBusy}
      disabled={disabled || isBusy}
      hitSlop={Math.max(0, (TARGET - height) / 2)}
      onPress={press}
      style={[styles.button, { width, height }]}
    >
      <SolidShadowWrapper>
        <View style={[styles.face, { width, height, backgroundColor: faceColor(type, disabled) }]}>
          {children ?? <View style={[styles.content, isFaint && styles.faint]}>{content}</View>}
        </View>
      </SolidShadowWrapper>
    </Press>
  );
}

/** What a finger needs, also where the button is lower. */
const TARGET = 44;

const styles = StyleSheet.create({
  // The ring that a browser draws around the focused button follows its corners.
  button: { borderRadius: percentOfWidth(2) },
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorPalette.black,
    borderRadius: percentOfWidth(2),
  },
  content: { maxWidth: '100%', alignItems: 'center', paddingHorizontal: percentOfWidth(2) },
  faint: { opacity: 0.25 },
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center', fontFamily: fontFamilies.sofiaBold },
  spinner: { width: percentOfHeight(2), height: percentOfHeight(2) },
  next: {
    width: percentOfHeight(1.5),
    height: percentOfHeight(1.5),
    marginLeft: percentOfWidth(1.5),
  },
  direct: {
    width: percentOfHeight(1.8),
    height: percentOfHeight(1.8),
    marginLeft: percentOfWidth(1.5),
  },
});
