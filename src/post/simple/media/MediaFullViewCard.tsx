import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { PostMediaItem } from '@/core/store/socialTypes';
import { percentOfWidth } from '@/core/tables/windowShare';
import { MovingVideo } from '@/platform/video/MovingVideo';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { VideoLoader } from '@/ui/media/VideoLoader';

import { RISE_ABOVE, scaleAbove } from './mediaFit';
import { isVideo } from './mediaKind';
import { CLOSED_TOP } from './sheetPoints';

interface Props {
  item: PostMediaItem;
  /** The one in view, on a page in view. */
  active: boolean;
  /** In view or beside it. */
  isNear: boolean;
  muteVideo: boolean;
  /** Gets how much of the video has been played, from 0 to 1. */
  played: Animated.Value;
  /** The upper edge of the comments, above which it stays. */
  sheetTop: Animated.Value;
}

const SCREEN_SHAPE = percentOfWidth(100) / CLOSED_TOP;

/** A photo or video as large as the screen lets it be. */
export function MediaFullViewCard({ item, sheetTop, ...playing }: Props) {
  const { active, isNear } = playing;
  const [shape, setShape] = useState(SCREEN_SHAPE);
  const [isThere, setIsThere] = useState(false);
  // The image service adds a query of its own.
  const [uri = ''] = item.media_url.split('?');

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

function Picture({ uri, onReady }: { uri: string; onReady: (shape: number) => void }) {
  const [isReady, setIsReady] = useState(uri === '');
  return (
    // While it loads: the placeholder is far too bright for a dark screen.
    <View style={!isReady && styles.unseen}>
      <GumletScaledImage
        source={{ uri }}
        placeHolderImageType="post"
        contentFit="contain"
        onReady={(shape) => {
          setIsReady(true);
          onReady(shape);
        }}
        style={styles.page}
      />
    </View>
  );
}

interface FilmProps extends Omit<Props, 'item' | 'sheetTop'> {
  uri: string;
  onReady: (shape?: number) => void;
}

/** Fetched once it comes into view. After that it goes on where it was. */
function Film({ uri, active, isNear, muteVideo, played, onReady }: FilmProps) {
  const position = useRef(0);
  const [wasActive, setWasActive] = useState(active);
  if (active && !wasActive) setWasActive(true);
  if (!wasActive || !isNear) return null;

  return (
    <MovingVideo
      uri={uri}
      isPaused={!active}
      isMuted={muteVideo}
      isLooping
      fit="contain"
      startsAt={() => position.current}
      onReady={onReady}
      onProgress={(share, seconds) => {
        position.current = seconds;
        if (active) played.setValue(share);
      }}
      style={StyleSheet.absoluteFill}
    />
  );
}

const styles = StyleSheet.create({
  page: { width: percentOfWidth(100), height: CLOSED_TOP },
  unseen: { opacity: 0 },
});
