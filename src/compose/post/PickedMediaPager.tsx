/*
 * Shows the picked files as pages with dots below and a button on each to remove it. The files
 * belong to the parent and only the page in front is kept here; it is limited again at each
 * render, because the list can shrink from outside.
 */
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import type { PickedMedia } from '@/core/store/socialTypes';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { MEDIA_SIDE, MediaSquareCard } from '@/feed/cards/MediaSquareCard';
import { IconButton } from '@/ui/buttons/IconButton';
import { PageDots } from '@/ui/carousel/PageDots';
import { Pager } from '@/ui/carousel/Pager';

/**
 * Needs at least one file: an empty list would give page -1.
 */
interface Props {
  files: readonly PickedMedia[];
  onDelete: (file: PickedMedia) => void;
}

/**
 * A page fills the window, and the square in it is narrower.
 */
const WIDTH = percentOfWidth(100);

/** The photos and videos of the post that is being written, one to a page. */
export function PickedMediaPager({ files, onDelete }: Props) {
  const [index, setIndex] = useState(0);
  // Some may have gone.
  const current = Math.min(index, files.length - 1);

  // Elsewhere the page before comes to the front: removing the third of four sets index 1, and the
  // first stays at 0. On an iPhone index 2 remains and shows the former fourth.
  const remove = (file: PickedMedia) => {
    // On an iPhone the next one takes its place.
    if (Platform.OS !== 'ios') setIndex(Math.max(0, current - 1));
    onDelete(file);
  };

  // Pages are keyed by path, or by address when there is no path. Keys by position would pass the
  // state of a removed page to the next one.
  return (
    <View>
      <Pager width={WIDTH} height={MEDIA_SIDE} index={current} onIndexChange={setIndex}>
        {files.map((file, position) => (
          <View key={file.path || file.url} style={styles.page}>
            <MediaSquareCard item={file} active={position === current} fromCreatePost />
            <IconButton
              label={`Remove ${file.type === 'video' ? 'video' : 'photo'} ${position + 1}`}
              icon={imageRegistry.imgRoundClose}
              size={fontRatio(32)}
              onPress={() => remove(file)}
              style={styles.remove}
            />
          </View>
        ))}
      </Pager>
      <View style={styles.dots}>
        <PageDots count={files.length} index={current} />
      </View>
    </View>
  );
}

/**
 * The margins fill up what the square leaves of the width, so each page is exactly `WIDTH` wide.
 * The dots lie over the picture and let touches through.
 */
const styles = StyleSheet.create({
  page: {
    width: MEDIA_SIDE,
    height: MEDIA_SIDE,
    marginHorizontal: (WIDTH - MEDIA_SIDE) / 2,
    overflow: 'hidden',
    borderRadius: fontRatio(8),
  },
  remove: {
    position: 'absolute',
    top: fontRatio(8),
    right: fontRatio(8),
    borderRadius: fontRatio(16),
  },
  dots: { position: 'absolute', right: 0, bottom: fontRatio(12), left: 0, pointerEvents: 'none' },
});
