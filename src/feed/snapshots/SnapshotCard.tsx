/*
 * Draws one snapshot as a bubble with a tail: a header with the kind and those who viewed the
 * post, up to two lines of text, and the pictures. It holds no state, and a press hands the whole
 * snapshot back, so one handler can serve all cards.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { getSmartBold } from '@/core/text/smartBold';
import { FEED_TYPE } from '@/core/util/kinds';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';
import { OverlappedImages } from '@/ui/images/OverlappedImages';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { AssetsSection } from './AssetsSection';
import type { FeedSnapshot } from './snapshot';

interface Props {
  data: FeedSnapshot;
  onPress: (feed: FeedSnapshot) => void;
}

/**
 * Has an entry for each kind a snapshot can be, so the lookup below needs no fallback. A new kind
 * in `FEED_TYPE` needs one here too. The icons are functions, so the registry is read on
 * rendering.
 */
const KINDS = {
  [FEED_TYPE.post]: { icon: () => imageRegistry.postsProfile, title: 'Join the conversation' },
  [FEED_TYPE.recco]: { icon: () => imageRegistry.reccoProfile, title: 'Seeking food gems' },
  [FEED_TYPE.list]: { icon: () => imageRegistry.listsProfile, title: 'Top food picks' },
};

/** A post in a speech bubble. */
export const SnapshotCard = memo(function SnapshotCard({ data, onPress }: Props) {
  const { type, post, assets } = data;
  const { icon, title } = KINDS[type];
  return (
    <View style={styles.slot}>
      <Press onPress={() => onPress(data)} style={styles.card}>
        <View style={styles.header}>
          <SmallPicture source={icon()} style={styles.icon} />
          <Text numberOfLines={1} style={styles.kind}>
            {title}
          </Text>
          <OverlappedImages
            images={post.views?.profile_images ?? []}
            totalCount={post.views?.count ?? 0}
          />
        </View>
        <Text numberOfLines={2} style={styles.text}>
          {getSmartBold(post, { fontSize: fontRatio(16), font: fontFamilies.secondaryBold })}
        </Text>
        <AssetsSection assets={assets} />
      </Press>
      <SmallPicture source={imageRegistry.dialogueTail} style={styles.tail} />
    </View>
  );
});

/**
 * Less the padding of 4.5 on both sides, 81 percent of the window is left, which is the row width
 * that `AssetsSection` reckons with. Change them together.
 */
const FEED_SNAPSHOT_CARD_WIDTH = percentOfWidth(90);
const TAIL = fontRatio(26);
/**
 * Serves as line height and, doubled, as the least height of the text, so a short text takes as
 * much room as one of two lines.
 */
const LINE = fontRatio(23);

/**
 * The slot is as wide as a page of the carousel and centres the bubble, whose left edge is thus at
 * 5 percent. The tail leaves that centring and begins at 12, 7 percent further in. Bubble and tail
 * together have to fit the carousel's height.
 */
const styles = StyleSheet.create({
  slot: { width: percentOfWidth(100), alignItems: 'center' },
  card: {
    width: FEED_SNAPSHOT_CARD_WIDTH,
    height: percentOfWidth(65),
    justifyContent: 'space-between',
    padding: percentOfWidth(4.5),
    borderWidth: 1,
    borderColor: colorPalette.black,
    borderRadius: fontRatio(14),
    backgroundColor: colorPalette.pureWhite,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(8) },
  icon: { width: fontRatio(22), height: fontRatio(22) },
  kind: { flex: 1, ...textStyles.label },
  text: {
    // Of two lines, also before the font is there.
    minHeight: 2 * LINE,
    // The dots of a text that is cut.
    fontFamily: fontFamilies.secondaryBold,
    fontSize: fontRatio(16),
    lineHeight: LINE,
    color: colorPalette.black,
  },
  tail: {
    width: TAIL,
    height: TAIL,
    alignSelf: 'flex-start',
    marginLeft: percentOfWidth(12),
    // The picture begins with a little air, and opens the bubble's edge.
    marginTop: -0.24 * TAIL,
  },
});
