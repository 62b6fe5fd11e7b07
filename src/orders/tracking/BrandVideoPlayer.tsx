/*
 * Shows a video in a modal layer with its own controls for closing, pausing and sound, and a strip
 * along the lower edge for the progress. The player holds all state itself: the video reports
 * through callbacks that it is ready, waiting, moving on or refused, and those reports decide
 * which controls are drawn. The end of the video closes the layer in the same way as the close
 * button, through onClose, so the parent has to stop rendering it there.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { MovingVideo } from '@/platform/video/MovingVideo';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { useMoveTo } from '@/ui/frame/useMoveTo';
import { ModalLayer } from '@/ui/popups/ModalLayer';
import { CLOSE, popupStyles } from '@/ui/popups/popupStyles';

interface Props {
  address: string;
  onReady: () => void;
  onClose: () => void;
}

/** Plays a video once, over the whole screen. */
export function BrandVideoPlayer({ address, onReady, onClose }: Props) {
  // Until this is true there is nothing to press but the close button. It never goes back to false
  // here; a later stall shows in isWaiting, which brings the spinner back but leaves the controls
  // in place.
  const [isReady, setIsReady] = useState(false);
  const [isWaiting, setIsWaiting] = useState(false);
  // Set by a press, and also when the video refuses to play. The play icon then takes the
  // spinner's place, and the next press tries again.
  const [isPaused, setIsPaused] = useState(false);
  const [isMuted, setIsMuted] = useState(false);
  // A share from 0 to 1, not seconds.
  const [played, setPlayed] = useState(0);

  return (
    <ModalLayer animationType="fade" onClose={onClose}>
      <View style={styles.backdrop}>
        <IconButton
          label="Close the video"
          icon={imageRegistry.popupClose}
          size={CLOSE}
          box={CLOSE + 2}
          onPress={onClose}
          style={[popupStyles.closePopupImageView, styles.close]}
        />
        <View style={styles.frame}>
          <MovingVideo
            uri={address}
            isPaused={isPaused}
            isMuted={isMuted}
            onReady={() => {
              setIsReady(true);
              onReady();
            }}
            onWaiting={setIsWaiting}
            onProgress={setPlayed}
            onEnd={onClose}
            onRefused={() => setIsPaused(true)}
            style={StyleSheet.absoluteFill}
          />
          {isReady && (
            <Press
              accessibilityLabel={isPaused ? 'Play' : 'Pause'}
              onPress={() => setIsPaused(!isPaused)}
              style={styles.pause}
            >
              {isPaused && <Image source={imageRegistry.playIc} style={styles.play} />}
            </Press>
          )}
          {(!isReady || isWaiting) && !isPaused && (
            <ActivityIndicator size="large" style={styles.spinner} />
          )}
          {isReady && (
            <IconButton
              label={isMuted ? 'Sound on' : 'Sound off'}
              icon={isMuted ? imageRegistry.audioMute : imageRegistry.audioUnmute}
              size={SOUND}
              onPress={() => setIsMuted(!isMuted)}
              style={styles.sound}
            />
          )}
          <ProgressStrip share={played} />
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * Glides to each newly reported share instead of jumping, at an even speed, so that separate
 * reports look like one movement.
 */
function ProgressStrip({ share }: { share: number }) {
  // The native driver can't animate a width, so this has to run in JavaScript.
  const drawn = useMoveTo(share, {
    from: 0,
    duration: 200,
    easing: Easing.linear,
    useNativeDriver: false,
  });
  // A share of 0.25 becomes a width of 25%.
  const width = drawn.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View style={styles.strip}>
      <Animated.View style={[styles.played, { width }]} />
    </View>
  );
}

/**
 * An upper bound: on a narrow window the frame takes 92 percent of the width instead.
 */
const WIDTH = fontRatio(Platform.OS === 'ios' ? 300 : 330);
const SOUND = fontRatio(32);

/**
 * The pause area covers the upper 85% of the frame, which leaves the lower edge to the sound
 * button and the strip. The spinner lies over the whole frame, so it must let touches through or
 * pausing would be impossible while the video waits.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: fontRatio(10),
    backgroundColor: '#00000080',
  },
  close: { marginBottom: fontRatio(10) },
  frame: {
    width: Math.min(WIDTH, percentOfWidth(92)),
    flexShrink: 1,
    height: Math.min(fontRatio(540), percentOfHeight(80)),
    overflow: 'hidden',
    borderRadius: fontRatio(16),
    backgroundColor: colorPalette.pureWhite,
  },
  pause: { height: '85%', alignItems: 'center', justifyContent: 'center' },
  play: { width: fontRatio(48), height: fontRatio(48) },
  spinner: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  sound: { position: 'absolute', right: fontRatio(12), bottom: fontRatio(16) },
  strip: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 4,
    backgroundColor: colorPalette.pureWhite,
  },
  played: { height: 4, backgroundColor: colorPalette.eggPlant },
});
