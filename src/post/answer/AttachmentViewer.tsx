/*
 * Shows the attached files one to a page in a full-screen layer, with dots for the position and a
 * button that removes the file in view. The parent owns the list: a removal is only reported
 * through `onRemove`, and the shorter `files` comes back as a prop. The index is held here and
 * limited anew on each render, so nothing has to correct it after a removal.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { VideoFrame } from '@/platform/video/VideoFrame';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { Pager } from '@/ui/carousel/Pager';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { ModalLayer } from '@/ui/popups/ModalLayer';

import type { Attachment } from './useAttachments';

interface Props {
  files: readonly Attachment[];
  /**
   * Read on the first render only; a later change doesn't turn the page.
   */
  initialIndex: number;
  onRemove: (file: Attachment) => void;
  onClose: () => void;
}

/**
 * Worked out once, when the module loads. The pager and its pages share it, so that one step of
 * the pager is as wide as one file.
 */
const PAGE = { width: percentOfWidth(100), height: percentOfHeight(70) };

/** The photos and videos of an answer, full screen. */
export function AttachmentViewer({ files, initialIndex, onRemove, onClose }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const { top, bottom } = useSafeAreaInsets();
  // May point past the end after a removal, so `current` is what gets shown: with 3 files and
  // index 2, removing the last gives min(2, 1) = 1.
  const [index, setIndex] = useState(initialIndex);
  // The last one may have been removed.
  const current = Math.min(index, files.length - 1);

  // The player is a screen of the navigator, which a full-screen layer would cover, so the layer
  // closes first.
  const play = ({ url, path }: Attachment) => {
    onClose();
    navigation.navigate('VideoPlayer', { videoURL: url ?? path });
  };
  const onRemoveMediaClick = () => {
    // Without its only file the viewer would have a `current` of -1, so it closes before the list
    // is emptied.
    if (files.length === 1) onClose();
    // `files` and `current` both belong to the render that was pressed, so they still match after
    // `onClose`.
    onRemove(files[current]!);
  };

  return (
    <ModalLayer animationType="fade" onClose={onClose}>
      <ScreenStatusBar backgroundColor={colorPalette.darkBlack} />
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <IconButton
          label="Close"
          icon={imageRegistry.imgYellowClose}
          size={fontRatio(28)}
          box={fontRatio(52)}
          onPress={onClose}
          style={styles.close}
        />
        <Pager {...PAGE} index={current} onIndexChange={setIndex}>
          {files.map((file) =>
            file.type === 'video' ? (
              <View key={file.fileName} style={PAGE}>
                {!!file.path && <VideoFrame uri={file.path} style={PAGE} />}
                <IconButton
                  label="Play video"
                  icon={imageRegistry.imgPlay}
                  size={PLAY}
                  isWhite
                  onPress={() => play(file)}
                  style={styles.play}
                />
              </View>
            ) : (
              <GumletScaledImage
                key={file.fileName}
                source={{ uri: file.path }}
                contentFit="contain"
                style={PAGE}
              />
            ),
          )}
        </Pager>
        <View style={styles.dots}>
          {files.length > 1 &&
            files.map(({ fileName }, position) => (
              <View key={fileName} style={[styles.dot, position === current && styles.current]} />
            ))}
        </View>
        <Press onPress={onRemoveMediaClick} style={styles.remove}>
          <Text style={styles.removeText}>{strings.btnRemoveMedia}</Text>
        </Press>
      </View>
    </ModalLayer>
  );
}

/**
 * A radius of half the size makes a circle. The current dot is laid over the plain one, taking its
 * colour but not its size.
 */
const dot = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });
/**
 * Stays large enough to touch in a narrow window: at a width of 280, 15% would be 42, so 44 is
 * used.
 */
const PLAY = Math.max(44, percentOfWidth(15));

/**
 * `play` lies over the video and is centred by its left edge: on a page of 400 with a button of
 * 60, (400 - 60) / 2 = 170. The row of `dots` is as high as the largest dot and keeps that height
 * when a single file leaves it empty.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', backgroundColor: colorPalette.darkBlack },
  close: { alignSelf: 'flex-end' },
  play: {
    position: 'absolute',
    top: percentOfWidth(35),
    left: (PAGE.width - PLAY) / 2,
  },
  dots: {
    height: percentOfHeight(1),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(5),
  },
  dot: { ...dot(percentOfHeight(0.5)), backgroundColor: colorPalette.pureWhite },
  current: dot(percentOfHeight(1)),
  remove: { alignSelf: 'center', padding: fontRatio(14) },
  removeText: { ...textStyles.label, color: colorPalette.pureWhite },
});
