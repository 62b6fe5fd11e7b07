/*
 * Fits one photo or video into a box as large as the room and moves and shrinks it as the comments
 * come up. The picture or film reports its shape, on which the scale depends, and a loader shows
 * until the item itself is ready.
 */
import { useState } from 'react';
import { Animated } from 'react-native';

import { isVideo } from '@/compose/postMedia';
import type { PostMediaItem } from '@/core/store/socialTypes';
import { useRoom } from '@/core/tables/room';
import { MEDIA_SIDE } from '@/feed/cards/MediaSquareCard';
import { mediaAddress } from '@/feed/mediaAddress';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { VideoLoader } from '@/ui/media/VideoLoader';

import { Film, type FilmProps } from './Film';
import { riseAbove, scaleAbove } from './mediaFit';

interface Props extends Omit<FilmProps, 'uri' | 'onReady'> {
  item: PostMediaItem;
  /** The upper edge of the comments, above which it stays. */
  sheetTop: Animated.Value;
}

/** A photo or video as large as the screen lets it be. */
export function MediaFullViewCard({ item, sheetTop, ...playing }: Props) {
  // Far items draw no picture, but their box keeps its size, so the others stay in place in the
  // strip.
  const { active, isNear } = playing;
  const room = useRoom();
  const size = { width: room.width, height: room.height };
  const [shape, setShape] = useState<number>();
  const [isThere, setIsThere] = useState(false);
  const uri = mediaAddress(item);

  // A film may report no shape, and then the one from its thumbnail is kept. The thumbnail itself
  // calls only setShape, so the loader stays until the film is ready.
  const show = (drawn = shape) => {
    setShape(drawn);
    setIsThere(true);
  };
  // The shift stands before the scale and so isn't shrunk by it: 100 points remain 100 at a scale
  // of 0.5.
  return (
    <Animated.View
      style={[
        size,
        {
          transform: [
            { translateY: sheetTop.interpolate({ ...riseAbove(room), extrapolate: 'clamp' }) },
            { scale: sheetTop.interpolate({ ...scaleAbove(room, shape), extrapolate: 'clamp' }) },
          ],
        },
      ]}
    >
      {isVideo(item) ? (
        <>
          {isNear && !!item.thumbnail_url && (
            <Picture uri={item.thumbnail_url} size={size} onReady={setShape} />
          )}
          {uri !== '' && <Film {...playing} uri={uri} onReady={show} />}
        </>
      ) : (
        isNear && <Picture uri={uri} size={size} onReady={show} />
      )}
      {!isThere && <VideoLoader isMoving={active} />}
    </Animated.View>
  );
}

interface PictureProps {
  uri: string;
  size: { width: number; height: number };
  onReady: (shape: number) => void;
}

const Picture = ({ uri, size, onReady }: PictureProps) => (
  <GumletScaledImage
    source={{ uri }}
    placeHolderImageType="post"
    contentFit="contain"
    seenAt={ON_CARD}
    onReady={onReady}
    style={size}
  />
);

/**
 * May stand below Picture, which reads it only when it renders.
 */
const ON_CARD = { width: MEDIA_SIDE, height: MEDIA_SIDE };
