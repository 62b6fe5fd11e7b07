/*
 * Draws a bottom sheet with two rows, camera and gallery, and a separate Cancel button below them.
 * It holds no state: the caller shows it through isVisible and hears either of a choice or of a
 * dismissal. Both rows share one small component, so they differ only in icon, text and the source
 * they report.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ImageRequireSource } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { TurnedScroll } from '@/ui/frame/TurnedScroll';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

import { MEDIA_SOURCE_TYPE, type MediaSource } from './mediaFile';

/**
 * The two callbacks are kept apart: a choice calls selectImageSelectionType alone, without
 * dismissModel, so the caller has to close the sheet in both.
 */
interface Props {
  /** The sheet never hides itself: the caller turns this off, on a choice as on a dismissal. */
  isVisible: boolean;
  /**
   * Left out or empty, the line below the title isn't drawn at all.
   */
  subtile?: string;
  dismissModel: () => void;
  /**
   * Gets 1 for the camera and 2 for the gallery, the values of MEDIA_SOURCE_TYPE.
   */
  selectImageSelectionType: (source: MediaSource) => void;
}

/** Asks whether new photos and videos come from the camera or from the gallery. */
export function MediaSelection({
  isVisible,
  subtile,
  dismissModel,
  selectImageSelectionType,
}: Props) {
  // Cancel stands outside the scrolling card, so it stays in place when the rows have to scroll.
  return (
    <SlidingSheet isVisible={isVisible} onDismiss={dismissModel}>
      <TurnedScroll style={styles.card}>
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={styles.title}>
            {strings.lblSelectOption}
          </Text>
          {!!subtile && <Text style={styles.subtitle}>{subtile}</Text>}
        </View>
        <Row
          icon={imageRegistry.imgCameraWithShadow}
          onPress={() => selectImageSelectionType(MEDIA_SOURCE_TYPE.CAMERA)}
        >
          {strings.btnCamera}
        </Row>
        <Row
          icon={imageRegistry.imgGallery}
          onPress={() => selectImageSelectionType(MEDIA_SOURCE_TYPE.GALLERY)}
        >
          {strings.btnGallery}
        </Row>
      </TurnedScroll>
      <Press
        onPress={dismissModel}
        style={({ pressed }) => [styles.card, styles.cancel, pressed && styles.pressed]}
      >
        <Text style={styles.cancelText}>{strings.btnCancel}</Text>
      </Press>
    </SlidingSheet>
  );
}

interface RowProps {
  icon: ImageRequireSource;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The pressed style comes last in the list, so its background wins while a finger is down.
 */
function Row({ icon, onPress, children }: RowProps) {
  return (
    <Press onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      <Image source={icon} style={styles.icon} />
      <Text style={styles.rowText}>{children}</Text>
    </Press>
  );
}

/**
 * The card style serves both the rows and Cancel, which keeps them equally wide. Its hidden
 * overflow clips a pressed row's grey to the rounded corners. Heights are the larger of 48 and the
 * scaled value: if fontRatio(56) came to 45, a row would still be 48 high.
 */
const styles = StyleSheet.create({
  card: {
    width: percentOfWidth(100) - fontRatio(32),
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: fontRatio(14),
    backgroundColor: colorPalette.pureWhite,
  },
  texts: { gap: fontRatio(4), padding: fontRatio(16) },
  title: {
    color: colorPalette.black,
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(18),
    textAlign: 'center',
  },
  subtitle: {
    color: colorPalette.silver,
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    textAlign: 'center',
  },
  row: {
    minHeight: Math.max(48, fontRatio(56)),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: colorPalette.newLightGrey,
  },
  icon: { width: fontRatio(24), height: fontRatio(24), marginRight: fontRatio(10) },
  rowText: {
    // Both texts take the same room, so that the icons stand below each other.
    minWidth: fontRatio(64),
    color: colorPalette.black,
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(15),
  },
  cancel: {
    minHeight: Math.max(48, fontRatio(52)),
    marginTop: fontRatio(10),
    alignItems: 'center',
    justifyContent: 'center',
  },
  cancelText: {
    color: colorPalette.eggPlant,
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(15),
  },
  pressed: { backgroundColor: colorPalette.ligthGrey },
});
