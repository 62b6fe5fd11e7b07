import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import type { PressProps } from '@/ui/buttons/pressProps';

import { ButtonBackground } from './ButtonBackground';

interface Props {
  /** The dish, for those who can't see to which one the buttons belong. */
  name: string;
  count: number;
  /** The number is about to change. The buttons can be pressed all the same. */
  isBusy?: boolean;
  /** They can't until it has. */
  isLocked?: boolean;
  height?: number;
  onPlus: () => void;
  onMinus: () => void;
}

/** How many there are, between a minus and a plus. */
export const FilledStepper = ({
  name,
  count,
  isBusy = false,
  isLocked = false,
  height = percentOfHeight(4),
  onPlus,
  onMinus,
}: Props) => (
  <View style={[styles.box, { height }]}>
    <ButtonBackground width={WIDTH} height={height} />
    <Sign
      sign={isBusy ? '' : '-'}
      hitSlop={{ ...ROOM, left: ASIDE }}
      label={`Remove one ${name}`}
      isLocked={isLocked}
      onPress={onMinus}
    />
    {isBusy ? (
      <Image source={imageRegistry.rolling} style={styles.spinner} />
    ) : (
      <Text accessibilityLabel={`${count} in the cart`} style={styles.count}>
        {count}
      </Text>
    )}
    <Sign
      sign={isBusy ? '' : '+'}
      hitSlop={{ ...ROOM, right: ASIDE }}
      label={`Add one more ${name}`}
      isLocked={isLocked}
      onPress={onPlus}
    />
  </View>
);

interface SignProps extends Pick<PressProps, 'hitSlop'> {
  sign: string;
  label: string;
  isLocked: boolean;
  onPress: () => void;
}

const Sign = ({ sign, label, isLocked, hitSlop, onPress }: SignProps) => (
  <Press
    accessibilityLabel={label}
    aria-busy={isLocked}
    disabled={isLocked}
    hitSlop={hitSlop}
    onPress={onPress}
    style={styles.sign}
  >
    <Text style={styles.signText}>{sign}</Text>
  </Press>
);

const WIDTH = percentOfWidth(20);
/** The buttons are smaller than a finger. */
const ROOM = { top: 8, bottom: 8 };
const ASIDE = 12;

const styles = StyleSheet.create({
  // The shadow takes the last two points to the right and at the foot.
  box: {
    width: WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 2,
    paddingBottom: 2,
  },
  sign: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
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
  spinner: { width: percentOfHeight(2), height: percentOfHeight(2) },
});
