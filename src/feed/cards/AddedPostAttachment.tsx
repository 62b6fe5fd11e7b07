/*
 * Shows a post's media either as one still photo or as pages that are drawn little by little. The
 * exported component chooses by the number and kind of items. The paged path watches whether its
 * box is in sight, and keeps both the current page and how far drawing has got. Both paths draw an
 * item with the same pressable page, which hands its position back to the caller.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PostMediaItem } from '@/core/store/socialTypes';
import { fontRatio } from '@/core/tables/fontRatio';
import { Press } from '@/ui/buttons/Press';
import { ringInside } from '@/ui/buttons/ringInside';
import { PageDots } from '@/ui/carousel/PageDots';
import { Pager } from '@/ui/carousel/Pager';
import { useInSight } from '@/ui/carousel/useInSight';

import { MEDIA_SIDE, MediaSquareCard } from './MediaSquareCard';

interface Props {
  data: readonly PostMediaItem[];
  /** Gets the position of the photo or video, from 0. */
  onMediaClick: (position: number) => void;
}

const isPhoto = ({ media_type: type }: PostMediaItem) => type === 'image';

/** The photos and videos of a post, one to a page. Give it the post's id as `key`. */
export function AddedPostAttachment({ data, onMediaClick }: Props) {
  const [first] = data;
  // One video still takes the paged path, since that is where an item learns whether it is in
  // sight and so active. Empty data goes there too and draws no page.
  const isStill = data.length === 1 && first && isPhoto(first);
  return (
    <View style={styles.box}>
      {isStill ? (
        <MediaPage item={first} position={0} count={1} onPress={onMediaClick} />
      ) : (
        <MovingPages data={data} onMediaClick={onMediaClick} />
      )}
    </View>
  );
}

function MovingPages({ data, onMediaClick }: Props) {
  const box = useRef<View>(null);
  const isInSight = useInSight(box);
  const [page, setPage] = useState(0);
  /** The last page that is drawn. The next one comes when somebody looks at the one before it. */
  const [reached, setReached] = useState(0);
  // Setting state while rendering makes React render again at once; the condition is then false,
  // so it can't loop. In sight on page 0, `reached` goes from 0 to 1; a swipe to page 1 makes it
  // 2. Swiping back doesn't lower it, so drawn pages stay. A value past the last item draws
  // nothing more.
  if (isInSight && reached <= page) setReached(page + 1);

  // A page not yet reached is an empty box of full size, so the pager has its final number of
  // pages from the start.
  const pages = data.map((item, position) => (
    <View key={position} style={styles.page}>
      {position <= reached && (
        <MediaPage
          item={item}
          position={position}
          count={data.length}
          isActive={isInSight && position === page}
          onPress={onMediaClick}
        />
      )}
    </View>
  ));
  return (
    <View ref={box} collapsable={false}>
      {pages.length > 1 ? (
        <Pager width={MEDIA_SIDE} height={MEDIA_SIDE} index={page} onIndexChange={setPage}>
          {pages}
        </Pager>
      ) : (
        pages
      )}
      {/* Each page says its number itself. */}
      <View aria-hidden style={styles.dots}>
        <PageDots count={data.length} index={page} />
      </View>
    </View>
  );
}

interface PageProps {
  item: PostMediaItem;
  position: number;
  count: number;
  isActive?: boolean;
  onPress: (position: number) => void;
}

/**
 * The label for position 1 of 3 photos is "Photo 2 of 3". With a count of 1 the middle part is
 * `false` and gets filtered out, which leaves "Photo" or "Video".
 */
const MediaPage = ({ item, position, count, isActive = false, onPress }: PageProps) => (
  <Press
    {...ringInside}
    accessibilityRole="link"
    accessibilityLabel={[
      isPhoto(item) ? 'Photo' : 'Video',
      count > 1 && `${position + 1} of ${count}`,
    ]
      .filter(Boolean)
      .join(' ')}
    onPress={() => onPress(position)}
  >
    <MediaSquareCard item={item} active={isActive} />
  </Press>
);

const styles = StyleSheet.create({
  box: { width: MEDIA_SIDE, overflow: 'hidden', borderRadius: fontRatio(8) },
  page: { width: MEDIA_SIDE, height: MEDIA_SIDE },
  dots: { position: 'absolute', right: 0, bottom: fontRatio(20), left: 0, pointerEvents: 'none' },
});
