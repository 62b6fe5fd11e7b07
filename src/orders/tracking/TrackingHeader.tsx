/*
 * Shows the overall status in large words on a coloured band, with the back arrow and a refresh
 * button. Until there is a status text, just the arrow stands there and the band keeps its minimum
 * height. The text is split in two for display only, while useAnnounced gets it whole. The parent
 * owns isJustRefreshed, which changes the look of the refresh button and blocks it.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { Press } from '@/ui/buttons/Press';
import { useAnnounced } from '@/ui/frame/useAnnounced';

import type { OrderTrackingStatus } from '../trackingTypes';

interface Props {
  /** Missing until the first answer. */
  status?: OrderTrackingStatus['overall_status'];
  /**
   * Nothing here ends this state, so the parent has to set it back to false before anybody can
   * refresh again.
   */
  isJustRefreshed: boolean;
  onRefresh: () => void;
  onBack: () => void;
}

/** What stands before the first comma gets a line of its own, the rest another. */
function splitInTwo(text = ''): [first: string, rest: string] {
  // "Picked up, on the way" becomes "Picked up, " and "on the way". The comma stays with the first
  // line, and the blank after it is trimmed from the second.
  const [first = '', ...others] = text.split(',');
  // Without a comma the whole text is the first part and the second line isn't drawn. A missing
  // text becomes an empty first part, which hides all the words and the refresh button.
  return others.length > 0 ? [`${first}, `, others.join('').trimStart()] : [first, ''];
}

/** How the order is doing in a few large words, and when somebody last asked. */
export function TrackingHeader({ status, isJustRefreshed, onRefresh, onBack }: Props) {
  // Both calls stand before any condition, also while the status is missing, because a hook has to
  // run at each render.
  const [first, rest] = splitInTwo(status?.current_overall_status);
  useAnnounced(status?.current_overall_status);
  // The two lines of the status lie in one accessible header, so a screen reader takes them as
  // one. Below them, missing or empty parts are filtered out before joining: "Late" and "2 items"
  // give "Late • 2 items", and "Late" alone gets no dot.
  return (
    <View style={styles.header}>
      <BackArrow size={ARROW} isWhite onPress={onBack} style={styles.back} />
      {!!first && (
        <View style={styles.texts}>
          <View accessible accessibilityRole="header">
            <Text style={[styles.status, styles.besideArrow]}>{first}</Text>
            {!!rest && <Text style={styles.status}>{rest}</Text>}
          </View>
          <Text style={styles.overview}>
            {[status?.delay_message, status?.order_overview].filter(Boolean).join(' • ')}
          </Text>
          <Press
            // It keeps the focus until it can be pressed again.
            aria-busy={isJustRefreshed}
            disabled={isJustRefreshed}
            hitSlop={8}
            onPress={onRefresh}
            style={[styles.refresh, isJustRefreshed && styles.faint]}
          >
            <Image
              source={isJustRefreshed ? imageRegistry.imgClock : imageRegistry.refresh}
              {...white}
              style={styles.icon}
            />
            <Text style={[styles.overview, !isJustRefreshed && styles.button]}>
              {isJustRefreshed ? 'Refreshed just now' : strings.lblRefresh}
            </Text>
          </Press>
        </View>
      )}
    </View>
  );
}

/**
 * `as const` keeps "contain" a literal type. As a plain string it wouldn't fit contentFit once
 * spread into the image.
 */
const white = { tintColor: colorPalette.pureWhite, contentFit: 'contain' } as const;
/**
 * The arrow is positioned absolutely and takes up no room itself. The header's minimum height
 * therefore counts it in, and the first status line keeps this margin on both sides, which clears
 * the arrow and still leaves the words centred.
 */
const ARROW = fontRatio(28);

const styles = StyleSheet.create({
  header: {
    minHeight: ARROW + percentOfHeight(2),
    paddingVertical: percentOfHeight(1),
    backgroundColor: colorPalette.eggPlant,
  },
  back: { position: 'absolute', top: percentOfHeight(1), left: percentOfWidth(4), zIndex: 1 },
  texts: {
    alignItems: 'center',
    gap: fontRatio(4),
    marginHorizontal: percentOfWidth(5),
  },
  status: {
    ...textStyles.pageTitle,
    lineHeight: percentOfHeight(4),
    textAlign: 'center',
    color: colorPalette.pureWhite,
  },
  besideArrow: { marginHorizontal: ARROW },
  overview: { ...textStyles.body, textAlign: 'center', color: colorPalette.pureWhite },
  refresh: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(6),
    paddingVertical: fontRatio(4),
  },
  faint: { opacity: 0.6 },
  icon: { width: fontRatio(14), height: fontRatio(14) },
  button: { fontFamily: fontFamilies.secondarySemiBold, textTransform: 'uppercase' },
});
