/*
 * Shows one offer in a bottom popup: its code with a copy button, its title, the conditions that
 * apply, and on request a button to apply it. Opening it is reported once, with the restaurant
 * taken from the store at that moment. The popup doesn't apply or close anything itself, but
 * passes both on to its parent through `applyFilter` and `onClose`. A short notice confirms a
 * copied code.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { store } from '@/core/store/store';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { rupees } from '@/core/text/rupees';
import { copyCode } from '@/core/util/copyCode';
import { IconButton } from '@/ui/buttons/IconButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { AlertText } from '@/ui/frame/AlertText';
import { useBriefly } from '@/ui/frame/useBriefly';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { DashBorder } from '@/ui/widgets/DashBorder';

import type { Offer } from '../offerTypes';

interface Props {
  data: Offer;
  onClose: () => void;
  /** Shows the button that calls `applyFilter`. */
  apply?: boolean;
  /**
   * Optional, as a popup that is just for reading has no use for it. Without it the button still
   * reports the press, but nothing further happens.
   */
  applyFilter?: () => void;
}

/**
 * How long the notice about the copied code stays, in milliseconds.
 */
const COPIED_MS = 2000;

/** Explains an offer and lets its code be copied, for as long as it is mounted. */
export function OfferDetail({ data, onClose, apply = false, applyFilter }: Props) {
  const { id, promotional_code: code, title, category } = data;
  const { minimum_order_value: minimum, maximum_discount: cap } = data;
  const [isCopied, sayCopied] = useBriefly(COPIED_MS);

  // As an effect event it reads the current offer without making the effect depend on it. A new
  // `data` object from the parent therefore doesn't report the same view again.
  const report = useEffectEvent(() => {
    // Read straight from the store and not by a selector, because the restaurant is needed for
    // reporting alone and shouldn't cause a redraw.
    const { activeRestaurant } = store.getState().cartReducer;
    void combinedEvents('view_offer', {
      Offer_ID: id,
      Offer_type: category,
      Promo_code: code,
      Merchant_ID: activeRestaurant.id,
      Chain_ID: activeRestaurant.chain_id,
      Viewed_on_page: 'Restaurant Page',
    });
  });
  useEffect(() => report(), []);

  const copy = async () => {
    // The notice waits for the result, so a copy that failed isn't announced as done.
    if (await copyCode(code)) sayCopied();
  };

  // Reports the press before calling the parent, which may take this popup away. It doesn't call
  // `onClose`, so closing after an attempt is left to the parent.
  const applyOffer = () => {
    void combinedEvents('button_clicked', {
      Button_source: 'Offer Screen',
      Button_title: strings.btnApplyOffer,
    });
    applyFilter?.();
  };

  // Each limit that is present gives one line, and an absent one gives false, which the filter
  // drops. The test is for undefined, so a limit of 0 still gets its line. With a minimum of 500
  // and no maximum, one line remains; with neither, the dashed rule above the lines disappears
  // too.
  const conditions = [
    minimum !== undefined && `${strings.lblOnOrderOf} ${rupees(minimum)} & ${strings.lblAbove}.`,
    cap !== undefined && `${strings.lblMaxDiscountAvail} ${rupees(cap)}`,
  ].filter((line) => line !== false);

  return (
    <BottomPopup onClose={onClose}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={styles.code}>
            {code}
          </Text>
          <Text style={textStyles.detail}>{title}</Text>
        </View>
        <IconButton
          label="Copy the code"
          icon={imageRegistry.offerCopy}
          size={fontRatio(24)}
          onPress={() => void copy()}
        />
      </View>
      {conditions.length > 0 && <DashBorder styles={styles.rule} />}
      {conditions.map((line) => (
        <View key={line} style={styles.condition}>
          <View style={styles.dot} />
          <Text style={styles.line}>{line}</Text>
        </View>
      ))}
      {apply && (
        <View style={styles.foot}>
          <PrimaryButton
            next
            label={strings.btnApplyOffer}
            width={percentOfWidth(86)}
            onPress={applyOffer}
          />
        </View>
      )}
      {isCopied && (
        <View pointerEvents="none" style={[styles.copied, apply && styles.overButton]}>
          <AlertText style={styles.copiedText}>{strings.lblCopied}</AlertText>
        </View>
      )}
    </BottomPopup>
  );
}

/**
 * `overButton` comes after `copied` in the style list, so its `bottom` wins. It lifts the notice
 * from 2% of the window height to 4% plus 44 scaled units, clear of the apply button.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { width: '80%', gap: fontRatio(2) },
  code: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(22),
    lineHeight: fontRatio(28),
    color: colorPalette.black,
  },
  rule: { marginVertical: percentOfHeight(1.5) },
  condition: { flexDirection: 'row', gap: percentOfWidth(2), marginBottom: fontRatio(4) },
  dot: {
    width: fontRatio(5),
    height: fontRatio(5),
    marginTop: fontRatio(6),
    borderRadius: fontRatio(3),
    backgroundColor: colorPalette.silver,
  },
  line: { flex: 1, ...textStyles.detail },
  foot: { alignItems: 'center', marginTop: percentOfHeight(2) },
  copied: {
    position: 'absolute',
    bottom: percentOfHeight(2),
    alignSelf: 'center',
    paddingHorizontal: percentOfWidth(4),
    paddingVertical: fontRatio(4),
    borderRadius: fontRatio(14),
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  overButton: { bottom: percentOfHeight(4) + fontRatio(44) },
  copiedText: { ...textStyles.strongBody, color: colorPalette.white },
});
