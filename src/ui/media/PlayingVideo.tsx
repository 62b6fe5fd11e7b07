import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { MovingVideo } from '@/platform/video/MovingVideo';
import { Press } from '@/ui/buttons/Press';

import { PlayedShare } from './PlayedShare';
import { VideoLoader } from './VideoLoader';

interface Props {
  uri: string;
  /** Only then is anything of it fetched. It goes on where it was when it last was active. */
  isActive: boolean;
  fit?: 'cover' | 'contain';
  /** Stands in its place until it plays. */
  still?: ReactNode;
  hasProgress?: boolean;
  /** Whatever stands there is darkened until it plays. */
  isVeiled?: boolean;
  /** Begins with a press, and rests at its end. Others play by themselves, over and over. */
  waitsForPress?: boolean;
  style: StyleProp<ViewStyle>;
}

/** A video that plays in its place among others, without sound. At rest on a covered screen. */
export function PlayingVideo({
  uri,
  isActive,
  fit = 'cover',
  still,
  hasProgress = false,
  isVeiled = false,
  waitsForPress = false,
  style,
}: Props) {
  const [isLoaded, setIsLoaded] = useState(false);
  const [isPaused, setIsPaused] = useState(waitsForPress);
  const position = useRef(0);
  const [played] = useState(() => new Animated.Value(0));

  if (!isActive && waitsForPress && !isPaused) setIsPaused(true);
  if (!isActive && !waitsForPress && isLoaded) setIsLoaded(false);

  return (
    <View style={style}>
      {still}
      {isActive && uri !== '' && (
        <FocusedVideo
          uri={uri}
          isPaused={isPaused}
          isMuted
          isLooping={!waitsForPress}
          fit={fit}
          startsAt={() => position.current}
          onReady={() => setIsLoaded(true)}
          onProgress={(share, seconds) => {
            position.current = seconds;
            played.setValue(share);
          }}
          onEnd={() => {
            position.current = 0;
            played.setValue(0);
            setIsPaused(true);
          }}
          style={StyleSheet.absoluteFill}
        />
      )}
      {isActive && hasProgress && <PlayedShare value={played} />}
      {!isLoaded && <VideoLoader isMoving={isActive || uri === ''} isVeiled={isVeiled} />}
      {isActive && waitsForPress && isLoaded && (
        <Press
          accessibilityLabel={isPaused ? 'Play' : 'Pause'}
          onPress={() => setIsPaused(!isPaused)}
          style={styles.press}
        >
          {isPaused && <Image source={imageRegistry.playVideo} style={styles.play} />}
        </Press>
      )}
    </View>
  );
}

function FocusedVideo({ isPaused, ...props }: Parameters<typeof MovingVideo>[0]) {
  const isFocused = useIsFocused();
  return <MovingVideo {...props} isPaused={isPaused || !isFocused} />;
}

const styles = StyleSheet.create({
  press: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: { width: fontRatio(64), height: fontRatio(64) },
});
