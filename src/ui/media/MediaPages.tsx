import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { VideoFrame } from '@/platform/video/VideoFrame';
import { IconButton } from '@/ui/buttons/IconButton';

import { DOT_STEP, PageDots } from '../carousel/PageDots';
import { Pager } from '../carousel/Pager';
import { GumletScaledImage } from '../images/GumletScaledImage';

export interface ViewedMedia {
  /** Tells the pages apart where some may be taken away. Elsewhere their places do. */
  id?: string;
  uri?: string;
  isVideo?: boolean;
}

interface Props {
  media: readonly ViewedMedia[];
  /** The page in view. */
  index: number;
  onIndexChange: (index: number) => void;
  /** Videos stand still here. With this they have a button that plays them elsewhere. */
  onPlay?: (position: number) => void;
  videoFit?: 'cover' | 'contain';
  /** How large the photos were on the page before: that copy shows until the whole one has come. */
  seenAt?: { width: number; height: number };
  /** Left out, they fill the screen. */
  height?: number;
  /** From the foot of the pages up to the dots, which follow when it changes. Left out, there are none. */
  dotsAt?: number;
  /** Lies over the pages and below the dots. */
  children?: ReactNode;
}

/** Photos and videos for a black ground, one to a page. The screen around keeps the place. */
export function MediaPages({
  media,
  index,
  onIndexChange,
  onPlay,
  videoFit = 'contain',
  seenAt,
  height,
  dotsAt,
  children,
}: Props) {
  const room = useRoom();
  const { width } = room;
  const size = { width, height: height ?? room.height };
  const dots = useRef<ScrollView>(null);
  // Many dots reach beyond the screen.
  useEffect(
    () => dots.current?.scrollTo({ x: Math.max(0, index * DOT_STEP - width / 2) }),
    [index, width],
  );

  const [rise] = useState(() => new Animated.Value(-(dotsAt ?? 0)));
  useEffect(() => {
    if (dotsAt === undefined) return;
    const move = Animated.spring(rise, {
      toValue: -dotsAt,
      useNativeDriver: hasNativeDriver,
    });
    move.start();
    return () => move.stop();
  }, [dotsAt, rise]);

  const draw = ({ uri, isVideo = false }: ViewedMedia, position: number) => {
    if (!isVideo) {
      return (
        <GumletScaledImage
          source={{ uri }}
          accessibilityLabel="Photo"
          contentFit="contain"
          seenAt={seenAt ?? null}
          style={size}
        />
      );
    }
    return (
      <>
        {!!uri && <VideoFrame uri={uri} fit={videoFit} style={size} />}
        {onPlay && (
          <View style={styles.centre}>
            <IconButton
              label="Play"
              icon={imageRegistry.imgPlay}
              size={PLAY}
              onPress={() => onPlay(position)}
              style={styles.play}
            />
          </View>
        )}
      </>
    );
  };

  return (
    <View>
      <Pager {...size} index={index} onIndexChange={onIndexChange}>
        {media.map((item, position) => (
          <View key={item.id ?? position} style={size}>
            {Math.abs(position - index) <= 1 && draw(item, position)}
          </View>
        ))}
      </Pager>
      {children}
      {dotsAt !== undefined && media.length > 1 && (
        <Animated.View style={[styles.dots, { transform: [{ translateY: rise }] }]}>
          <ScrollView
            ref={dots}
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.dotRow}
          >
            <PageDots isWhite count={media.length} index={index} />
          </ScrollView>
        </Animated.View>
      )}
    </View>
  );
}

const PLAY = percentOfHeight(5);

const styles = StyleSheet.create({
  centre: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // Also seen on a white picture.
  play: { borderRadius: PLAY, backgroundColor: colorPalette.modalBackground },
  dots: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  dotRow: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: percentOfWidth(5) },
});
