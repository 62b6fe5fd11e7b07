/*
 * Shows a card for a video named by a feature flag, and plays it at a press or by itself. The flag
 * client is told the outlet first, and the flag's address is used only after a wait; without an
 * address nothing is drawn. When an address arrives, the player may open unasked, but only if the
 * key-value store has no mark for it yet. A press is reported as a click, and the player's being
 * ready as a view, however it was opened.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setFlagOutlet } from '@/core/analytics/flagClient';
import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { useFlagValue } from '@/core/analytics/useFlag';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { keyValueStore } from '@/platform/keyValueStore';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import { BrandVideoPlayer } from './BrandVideoPlayer';

/**
 * How long after the card is mounted the flag's value stays unused, to give it time to follow the
 * outlet.
 */
const FLAGS_FOLLOW_MS = 500;

interface Props {
  merchant: { id: Id; chain_id?: Id; name?: string };
  /** The order was paid a moment ago: a video that this device has never shown opens at once. */
  opensByItself: boolean;
}

/** Marks a video as shown. Resolves to whether it was new. */
async function isFirstShowing(address: string): Promise<boolean> {
  // The address itself is the key, so a changed address counts as a new video.
  if (await keyValueStore.get(address)) return false;
  // Written before the player opens, so a film that is closed early still counts as shown. If the
  // store fails, the promise rejects and the caller opens nothing.
  await keyValueStore.set(address, 'true');
  return true;
}

/** A short film about the restaurant's brand, where the flag service has one for it. */
export function VideoComponent({ merchant, opensByItself }: Props) {
  // Taken apart because the effect below depends on the two values. StageSection builds a new
  // merchant object at each render, and depending on that would start the wait over each time.
  const { id, chain_id } = merchant;
  const isFocused = useIsFocused();
  const flag = useFlagValue(FEATURE_FLAG_KEY.brand_video);
  const [isFlagForOutlet, setIsFlagForOutlet] = useState(false);
  // Stays true when the page loses its focus. The player is then taken away, and it returns with
  // the focus unless it was closed before.
  const [isPlaying, setIsPlaying] = useState(false);

  useEffect(() => {
    setFlagOutlet({ id, chain_id });
    const timer = setTimeout(() => setIsFlagForOutlet(true), FLAGS_FOLLOW_MS);
    return () => clearTimeout(timer);
  }, [id, chain_id]);

  const address = isFlagForOutlet ? flag?.video_url : undefined;
  // Read when an address arrives, but no reason to run the effect again: coming back to the page
  // later doesn't open the film by itself.
  const mayOpen = useEffectEvent(() => opensByItself && isFocused);
  useEffect(() => {
    // The check comes before isFirstShowing, since that call leaves a mark. A film that may not
    // open now keeps its first showing for another time.
    if (!address || !mayOpen()) return;
    void isFirstShowing(address).then(
      (isFirst) => isFirst && setIsPlaying(true),
      () => undefined,
    );
  }, [address]);

  // Has to stay below all the hooks, which React needs in the same order at each render.
  if (!address) return null;
  // Both events carry the same fields, so clicks and views can be matched by merchant and video. A
  // film that opens by itself sends no click.
  const report = (event: 'video_clicked' | 'video_viewed') =>
    void combinedEvents(event, {
      Merchant_ID: id,
      video_url: address,
      Merchant_Name: merchant.name,
    });

  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Text style={textStyles.label}>{flag?.title}</Text>
        <Text style={textStyles.detail}>{flag?.description}</Text>
      </View>
      <Press
        accessibilityLabel={`Play ${flag?.title ?? 'the video'}`}
        onPress={() => {
          setIsPlaying(true);
          report('video_clicked');
        }}
      >
        <GumletScaledImage source={{ uri: flag?.thumbnail_url }} style={styles.thumbnail} />
        <Image source={imageRegistry.playIc} style={styles.play} />
      </Press>
      {isPlaying && isFocused && (
        <BrandVideoPlayer
          address={address}
          onReady={() => report('video_viewed')}
          onClose={() => setIsPlaying(false)}
        />
      )}
    </View>
  );
}

/**
 * The play sign is centred by half the difference of the two sizes: 66 and 35 would leave 15.5 at
 * the top and at the left.
 */
const THUMBNAIL = fontRatio(66);
const PLAY = fontRatio(35);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    padding: fontRatio(10),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
  },
  texts: { flex: 1, gap: fontRatio(4) },
  thumbnail: { width: THUMBNAIL, height: THUMBNAIL, borderRadius: fontRatio(6) },
  play: {
    position: 'absolute',
    top: (THUMBNAIL - PLAY) / 2,
    left: (THUMBNAIL - PLAY) / 2,
    width: PLAY,
    height: PLAY,
  },
});
