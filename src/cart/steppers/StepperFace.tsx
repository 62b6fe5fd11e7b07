import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { ButtonBackground } from './ButtonBackground';

interface Props {
  /** The dish, for those who can't see to which one the buttons belong. */
  name: string;
  count: number;
  /** The first press opens a sheet. */
  isCustomisable: boolean;
  isBusy?: boolean;
  onAdd: () => void;
  onPlus: () => void;
  onMinus: () => void;
}

/** "ADD +", or how many there are between a minus and a plus. */
export function StepperFace({
  name,
  count,
  isCustomisable,
  isBusy = false,
  onAdd,
  onPlus,
  onMinus,
}: Props) {
  if (count === 0) {
    return (
      <View style={styles.box}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Add ${name}`}
          hitSlop={ROOM}
          onPress={onAdd}
          style={({ pressed }) => [styles.add, pressed && styles.pressed]}
        >
          {isBusy ? (
            <Image source={imageRegistry.rollingBlack} style={styles.spinner} />
          ) : (
            <Text style={isCustomisable ? styles.addOptions : styles.addPlain}>ADD +</Text>
          )}
        </Pressable>
        {isCustomisable && <Text style={styles.caption}>{strings.btnCustomize}</Text>}
      </View>
    );
  }
  return (
    <View style={[styles.box, styles.filled]}>
      <ButtonBackground width={WIDTH} height={HEIGHT} />
      <Sign sign="-" label={`Remove one ${name}`} onPress={onMinus} />
      <Text accessibilityLabel={`${count} in the cart`} style={styles.count}>
        {count}
      </Text>
      <Sign sign="+" label={`Add one more ${name}`} onPress={onPlus} />
    </View>
  );
}

const Sign = ({ sign, label, onPress }: { sign: string; label: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={ROOM}
    onPress={onPress}
    style={({ pressed }) => [styles.sign, pressed && styles.pressed]}
  >
    <Text style={styles.signText}>{sign}</Text>
  </Pressable>
);

const WIDTH = percentOfWidth(20);
const HEIGHT = percentOfHeight(4);
/** The buttons are lower than a finger is wide. */
const ROOM = { top: 8, bottom: 8 };

const styles = StyleSheet.create({
  box: { width: WIDTH, alignItems: 'center' },
  pressed: { opacity: 0.6 },
  add: {
    width: WIDTH,
    height: percentOfHeight(3.6),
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
    color: colorPalette.black,
  },
  spinner: { width: percentOfHeight(2), height: percentOfHeight(2) },
  filled: { height: HEIGHT, flexDirection: 'row' },
  sign: { flex: 1, height: HEIGHT - 2, alignItems: 'center', justifyContent: 'center' },
  signText: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(15),
    lineHeight: fontRatio(18),
    color: colorPalette.white,
  },
  count: {
    minWidth: fontRatio(16),
    textAlign: 'center',
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(14),
    color: colorPalette.white,
  },
});
