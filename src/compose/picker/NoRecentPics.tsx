/*
 * Fills the picker when there are no recent photos to show. It says how many photos or videos can
 * still be added, mentions pasting only where `canPaste` allows it, and offers the camera and the
 * gallery as two cards. The presses go straight to the parent's handlers; nothing is picked or
 * kept here.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { canPaste } from '@/platform/mediaPicker/paste';
import { TurnedScroll } from '@/ui/frame/TurnedScroll';

import { GAP, SourceCard } from './MediaCard';

/**
 * The number of free places also chooses the sentence: 1 gives "Add one more photo or video",
 * while 5 gives "Add up to 5 photos or videos". The ending follows separately, either the hint
 * about pasting or a full stop.
 */
interface Props {
  /** How many more the post can take. */
  freePlaces: number;
  openCamera: () => void;
  openGallery: () => void;
}

/** Where the gallery can't be looked into, or is empty: the ways to bring photos and videos along. */
export const NoRecentPics = ({ freePlaces, openCamera, openGallery }: Props) => (
  <TurnedScroll style={styles.page}>
    <Image
      source={imageRegistry.zeroStateProfilePost}
      style={styles.picture}
      contentFit="contain"
    />
    <Text accessibilityRole="header" style={styles.title}>
      Show what was on your plate
    </Text>
    <Text style={styles.text}>
      {freePlaces === 1
        ? 'Add one more photo or video'
        : `Add up to ${freePlaces} photos or videos`}
      {canPaste() ? ', or paste them here.' : '.'}
    </Text>
    <View style={styles.sources}>
      <SourceCard
        icon={imageRegistry.imgCameraWithShadow}
        label="Open camera"
        size={SOURCE}
        onPress={openCamera}
      />
      <SourceCard
        icon={imageRegistry.imgGallery}
        label="View Gallery"
        size={SOURCE}
        onPress={openGallery}
      />
    </View>
  </TurnedScroll>
);

/**
 * Wider than a card of the grid, as only two stand side by side here: together they take 64
 * percent of the width, plus a gap of 2 * 8 = 16.
 */
const SOURCE = percentOfWidth(32);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: percentOfWidth(62), height: percentOfHeight(20) },
  title: { ...textStyles.heading, marginTop: fontRatio(20), textAlign: 'center' },
  text: { ...textStyles.body, marginTop: fontRatio(4), textAlign: 'center' },
  sources: { flexDirection: 'row', gap: 2 * GAP, marginTop: fontRatio(24) },
});
