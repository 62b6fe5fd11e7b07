/*
 * Shows a popup that sets the outlet in front against the first of the suggested ones, each with
 * its location and, where known, its reach. The reach of both is worked out for the same mode, and
 * the gain is derived from the two. The present outlet is plain content marked as selected; the
 * other one is a button that closes the popup with its id. Nothing is switched here: the parent
 * acts on what `onClose` brings.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import type { MerchantDetail } from '@/cart/outletTypes';
import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { BottomPopup } from '@/ui/popups/BottomPopup';

import type { SiblingOutlet } from '../outletTypes';
import { gainOf, reachOfPresent, reachOfSibling } from './reach';
import { ReachLine } from './ReachLine';

/**
 * `onClose` serves both ways out. The popup's own closing is wrapped in a function that passes no
 * argument, so an undefined id reliably means that the person stays.
 */
interface Props {
  restaurantData: MerchantDetail;
  /**
   * Decides what counts as reach for both outlets, so the comparison is between like and like.
   */
  deliveryMethod: OrderingType;
  /** Best first. */
  outlets: readonly SiblingOutlet[];
  /** Gets the better outlet, or nothing when the person stays with theirs. */
  onClose: (merchantId?: number) => void;
  /**
   * Called on its own, without `onClose`, so taking the popup away before an address is chosen is
   * up to the parent.
   */
  onChangeAddress: () => void;
}

/** Suggests the outlet that is nearer to the person than the one in front. */
export function Outlets({
  restaurantData,
  deliveryMethod: mode,
  outlets: [best],
  onClose,
  onChangeAddress,
}: Props) {
  // Only the first entry is used, so the order of the list decides what is suggested. An empty
  // list renders nothing.
  if (!best) return null;
  // May come out empty, in which case the panel shows the location without a reach line. The same
  // goes for the sibling's reach below.
  const present = reachOfPresent(restaurantData, mode);
  const reach = reachOfSibling(best, mode);
  // An empty gain leaves out the tab above the better outlet; the suggestion itself stays.
  const gain = gainOf(present, reach, mode);
  return (
    <BottomPopup heading={strings.lblGetOrderEarly} onClose={() => onClose()}>
      <Text style={styles.intro}>{strings.lblNearOutletText}</Text>
      <View style={[styles.outlet, styles.present]}>
        <View style={styles.texts}>
          <Text style={textStyles.label}>{restaurantData.location}</Text>
          {present && <ReachLine reach={present} mode={mode} />}
        </View>
        <Image source={imageRegistry.imgSelected} contentFit="contain" style={styles.mark} />
      </View>
      <Press onPress={() => onClose(best.id)} style={styles.better}>
        {!!gain && (
          <View style={styles.gain}>
            <Image source={imageRegistry.light} contentFit="contain" style={styles.light} />
            <Text style={styles.gainText}>{gain}</Text>
          </View>
        )}
        <View style={[styles.outlet, styles.outlined]}>
          <View style={styles.texts}>
            <Text style={textStyles.label}>{best.location}</Text>
            {reach && <ReachLine reach={reach} mode={mode} />}
          </View>
          <Image source={imageRegistry.imgUnSelected} contentFit="contain" style={styles.mark} />
        </View>
      </Press>
      <Text
        accessibilityRole="button"
        suppressHighlighting
        onPress={onChangeAddress}
        style={styles.address}
      >
        Change address
      </Text>
    </BottomPopup>
  );
}

/**
 * Shared by the panels and the tab on top of the better one, so that their curves match.
 */
const CORNER = percentOfWidth(2);

/**
 * Both panels get their border width from `outlet`. The present one draws it in its own background
 * colour, which hides the line but keeps the two equally inset. The tab rounds only its upper
 * corners, and has no margin below, so it sits right on the panel's edge.
 */
const styles = StyleSheet.create({
  intro: { marginVertical: percentOfHeight(1.5), ...textStyles.detail },
  outlet: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: percentOfWidth(4),
    borderWidth: 1,
    borderRadius: CORNER,
  },
  present: { borderColor: colorPalette.antiWhite, backgroundColor: colorPalette.antiWhite },
  outlined: { borderColor: colorPalette.eggPlant, backgroundColor: colorPalette.pureWhite },
  texts: { flex: 1, gap: fontRatio(4) },
  mark: { width: fontRatio(20), height: fontRatio(20) },
  better: { marginTop: percentOfHeight(1.5) },
  /** A tab on the panel below it. */
  gain: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(4),
    marginLeft: percentOfWidth(4),
    paddingHorizontal: percentOfWidth(2.5),
    paddingVertical: fontRatio(3),
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: colorPalette.eggPlant,
  },
  light: { width: fontRatio(12), height: fontRatio(12) },
  gainText: { ...textStyles.strongBody, color: colorPalette.white },
  address: {
    alignSelf: 'center',
    marginTop: percentOfHeight(1),
    paddingVertical: percentOfHeight(1),
    paddingHorizontal: percentOfWidth(4),
    ...textStyles.link,
    color: colorPalette.slate,
  },
});
