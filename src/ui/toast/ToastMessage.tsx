/*
 * Draws one toast as a coloured box with an icon, a text and up to two controls. The toast's type
 * picks a default colour and icon, and its own custom colours or icon component win over these.
 * The length of the message decides whether the controls stand beside the text or under it. Both
 * controls end in hide, which the owner passes in, as nothing here keeps state or a timer.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import type { Toast } from '@/core/util/toast';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';

/** A longer message needs its controls below it. */
const LONGEST_ROW = 40;

/**
 * The const assertion keeps each icon name a literal, so that it can index imageRegistry below.
 */
const looks = {
  success: { color: colorPalette.green, icon: 'successToast' },
  error: { color: colorPalette.meatRed, icon: 'warningToast' },
  warning: { color: colorPalette.toastOrange, icon: 'errorToast' },
  info: { color: colorPalette.toastInfo, icon: 'infoToast' },
  custom: { color: colorPalette.toastInfo, icon: 'infoToast' },
} as const;

export function ToastMessage({ toast, hide }: { toast: Toast; hide: () => void }) {
  // customInfo must be an object, even an empty one, because its fields are read without a guard.
  const { title, message, customInfo } = toast;
  // A type without an entry here falls back to the info look.
  const look = looks[toast.type] ?? looks.info;
  // Only the message is measured: 40 characters still make a row, 41 make a column. A missing
  // message counts as 0, so a toast with just a title is laid out as a row.
  const isLong = (message?.length ?? 0) > LONGEST_ROW;

  // The toast's own action runs before hide. If it throws, hide is not reached and the toast
  // stays.
  function pressButton() {
    toast.buttonPressed();
    hide();
  }

  return (
    <View
      accessibilityRole="alert"
      // What lies under a mere message can still be pressed.
      pointerEvents={toast.showCustomButton || toast.isDismissable ? 'auto' : 'none'}
      style={[
        styles.box,
        isLong && styles.longBox,
        { backgroundColor: customInfo.bgColor ?? look.color },
      ]}
    >
      {customInfo.iconComponent ?? <Image source={imageRegistry[look.icon]} style={styles.icon} />}
      <View style={isLong ? styles.column : styles.row}>
        <Text
          style={[
            styles.text,
            isLong ? styles.longText : styles.shortText,
            { color: customInfo.textColor ?? colorPalette.pureWhite },
          ]}
        >
          {message || title}
        </Text>
        {toast.showCustomButton && (
          <Press style={styles.button} onPress={pressButton}>
            <Text style={[styles.text, styles.buttonText]}>{toast.buttonTitle}</Text>
          </Press>
        )}
        {toast.isDismissable && (
          <IconButton
            label="Close"
            icon={imageRegistry.imgClose}
            size={fontRatio(24)}
            onPress={hide}
          />
        )}
      </View>
    </View>
  );
}

/**
 * In both layouts the button's automatic left margin pushes it to the right. In a row the short
 * text may shrink, which leaves the controls their room.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: percentOfWidth(90),
    marginTop: fontRatio(24),
    marginHorizontal: fontRatio(10),
    paddingVertical: percentOfWidth(2),
    paddingHorizontal: percentOfWidth(4),
    gap: percentOfWidth(2),
    borderRadius: fontRatio(8),
    elevation: 6,
    boxShadow: '0 4px 14px #00000026',
  },
  longBox: { alignItems: 'flex-start' },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: percentOfWidth(2) },
  column: { flex: 1, gap: percentOfWidth(2) },
  text: { fontFamily: fontFamilies.secondarySemiBold, fontSize: fontRatio(12) },
  shortText: { maxWidth: percentOfWidth(70), flexShrink: 1 },
  longText: { maxWidth: percentOfWidth(73) },
  icon: { width: fontRatio(24), height: fontRatio(24) },
  button: {
    marginLeft: 'auto',
    paddingVertical: fontRatio(4),
    paddingHorizontal: fontRatio(10),
    borderWidth: 1,
    borderColor: colorPalette.pureWhite,
    borderRadius: fontRatio(4),
  },
  buttonText: { color: colorPalette.white },
});
