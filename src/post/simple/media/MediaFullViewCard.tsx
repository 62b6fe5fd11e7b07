import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { isVideo } from '@/compose/postMedia';
import type { PostMediaItem } from '@/core/store/socialTypes';
import { percentOfWidth } from '@/core/tables/windowShare';
import { MEDIA_SIDE } from '@/feed/cards/MediaSquareCard';
import { mediaAddress } from '@/feed/mediaAddress';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { VideoLoader } from '@/ui/media/VideoLoader';
import { CLOSED_TOP } from '@/ui/popups/sheetPoints';

import { Film, type FilmProps } from './Film';
import { RISE_ABOVE, scaleAbove } from './mediaFit';

interface Props extends Omit<FilmProps, 'uri' | 'onReady'> {
  item: PostMediaItem;
  /** The upper edge of the comments, above which it stays. */
  sheetTop: Animated.Value;
}

/** A photo or video as large as the screen lets it be. */
export function MediaFullViewCard({ item, sheetTop, ...playing }: Props) {
  const { active, isNear } = playing;
  const [shape, setShape] = useState<number>();
  const [isThere, setIsThere] = useState(false);
  const uri = mediaAddress(item);

  const show = (drawn = shape) => {
    setShape(drawn);
    setIsThere(true);
  };
  return (
    <Animated.View
      style={[
        styles.page,
        {
          transform: [
            { translateY: sheetTop.interpolate({ ...RISE_ABOVE, extrapolate: 'clamp' }) },
            { scale: sheetTop.interpolate({ ...scaleAbove(shape), extrapolate: 'clamp' }) },
          ],
        },
      ]}
    >
      {isVideo(item) ? (
        <>
          {isNear && !!item.thumbnail_url && (
            <Picture uri={item.thumbnail_url} onReady={setShape} />
          )}
          {uri !== '' && <Film {...playing} uri={uri} onReady={show} />}
        </>
      ) : (
        isNear && <Picture uri={uri} onReady={show} />
      )}
      {!isThere && <VideoLoader isMoving={active} />}
    </Animated.View>
  );
}

const Picture = ({ uri, onReady }: { uri: string; onReady: (shape: number) => void }) => (
  <GumletScaledImage
    source={{ uri }}
    placeHolderImageType="post"
    contentFit="contain"
    seenAt={ON_CARD}
    onReady={onReady}
    style={styles.page}
  />
);

const ON_CARD = { width: MEDIA_SIDE, height: MEDIA_SIDE };

const styles = StyleSheet.create({
  page: { width: percentOfWidth(100), height: CLOSED_TOP },
});
