/*
 * Draws the field for typing a coupon code, with either an apply button or an error icon lying
 * over its end. The parent holds both the code and the outcome of the last try, so typing and
 * applying only call back. After a refusal nothing here applies a code until the parent sets
 * `errorMsg` back to null.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { AlertText } from '@/ui/frame/AlertText';
import { CustomInput } from '@/ui/inputs/CustomInput';

interface Props {
  couponCode: string;
  /** Why the last coupon was refused, maybe without a word; null when it wasn't. */
  errorMsg: string | null;
  /**
   * Gets the text at each change. The field only asks the keyboard for capitals, so small letters
   * can still arrive.
   */
  setCouponCode: (code: string) => void;
  /**
   * Called by the button and by the keyboard's done key, without the code and even when the field
   * is empty.
   */
  applyCoupon: () => void;
}

/** Takes a code that isn't in the list. */
export function CouponInputBox({ couponCode, errorMsg, setCouponCode, applyCoupon }: Props) {
  // Compared with null because an empty message is a refusal too: '' gives the red field and the
  // icon but no text below, while 'Expired' gives all three.
  const isRefused = errorMsg !== null;
  // Only the look depends on the code: the button is grey while the field is empty, yet it can be
  // pressed.
  const color = couponCode ? colorPalette.eggPlant : colorPalette.silver;
  return (
    <View style={styles.box}>
      <Text style={styles.label}>{strings.lblAlreadyHaveCoupon}</Text>
      <View>
        <CustomInput
          value={couponCode}
          active={couponCode !== ''}
          accessibilityLabel={strings.lblAlreadyHaveCoupon}
          placeholder={strings.lblEnterCouponCode}
          placeholderTextColor="#86868659"
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="done"
          style={[styles.field, isRefused && styles.refused]}
          onChangeText={setCouponCode}
          onSubmitEditing={isRefused ? undefined : applyCoupon}
        />
        {isRefused ? (
          <Image source={imageRegistry.iconError} contentFit="contain" style={styles.error} />
        ) : (
          <Press
            accessibilityLabel="Apply the code"
            hitSlop={10}
            onPress={applyCoupon}
            style={styles.apply}
          >
            <Text style={[textStyles.link, { color }]}>APPLY</Text>
            <Image
              source={imageRegistry.imgArrow}
              tintColor={color}
              contentFit="contain"
              style={styles.arrow}
            />
          </Press>
        )}
      </View>
      {!!errorMsg && <AlertText style={styles.message}>{errorMsg}</AlertText>}
    </View>
  );
}

const END = percentOfWidth(3);
/**
 * Top and bottom of 0 stretch the overlay over the height of the inner view, which holds just the
 * field, so label and message don't shift it. `as const` keeps 'absolute' a literal, as the style
 * types demand.
 */
const atEnd = { position: 'absolute', top: 0, right: END, bottom: 0 } as const;

/**
 * The field's right padding of 24 percent of the width keeps a long code from running under the
 * button. `refused` comes after `field` in the style list, so its colours win.
 */
const styles = StyleSheet.create({
  box: {
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: percentOfHeight(2),
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0px -4px 12px rgba(0, 0, 0, 0.08)',
  },
  label: { ...textStyles.detail, marginBottom: fontRatio(6) },
  field: { paddingRight: percentOfWidth(24), letterSpacing: 0 },
  refused: {
    borderColor: colorPalette.meatRed,
    color: colorPalette.meatRed,
    backgroundColor: colorPalette.accentRed,
  },
  apply: { ...atEnd, flexDirection: 'row', alignItems: 'center', gap: fontRatio(4) },
  arrow: { width: fontRatio(12), height: fontRatio(12) },
  error: { ...atEnd, width: fontRatio(18) },
  message: { ...textStyles.detail, marginTop: fontRatio(6), color: colorPalette.meatRed },
});
