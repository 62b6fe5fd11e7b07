import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import type { PostMediaItem } from '@/core/store/socialTypes';
import { hasNativeDriver } from '@/platform/hasNativeDriver';

import { MediaItem } from './MediaItem';

interface Props {
  media: readonly PostMediaItem[];
  width: number;
  height: number;
  /** The one in view. */
  index: number;
  isPlaying: boolean;
}

const SLIDE = { duration: 300, useNativeDriver: hasNativeDriver };

/** The photos and videos of a card, side by side. Nobody moves them by hand. */
export function MediaRow({ media, width, height, index, isPlaying }: Props) {
  const [offset] = useState(() => new Animated.Value(-index * width));
  const headedFor = useRef(index);
  /** The next one has to be there before it slides in. */
  const [drawn, setDrawn] = useState(1);
  if (isPlaying && drawn < index + 2) setDrawn(index + 2);

  useEffect(() => {
    if (headedFor.current === index) return;
    headedFor.current = index;
    const slide = Animated.timing(offset, { toValue: -index * width, ...SLIDE });
    slide.start();
    return () => slide.stop();
  }, [offset, index, width]);

  return (
    <Animated.View style={[styles.row, { transform: [{ translateX: offset }] }]}>
      {media.slice(0, drawn).map((item, position) => (
        <MediaItem
          key={position}
          mediaData={item}
          width={width}
          height={height}
          active={isPlaying && position === index}
        />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
