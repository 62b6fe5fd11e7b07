/*
 * Shows attachments one page at a time above the current screen, where a video can be played and
 * the file in view removed. The list belongs to the caller: `onRemove` asks for a file to be
 * dropped, and the shorter list comes back through `files`. The page index is the one piece of
 * state here, and it is held to the end of the list on each render, so it needs no update after a
 * removal.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';
import { MediaPages } from '@/ui/media/MediaPages';
import { ModalLayer } from '@/ui/popups/ModalLayer';

import type { Attachment } from './useAttachments';

/**
 * `files` must hold at least one entry while this is shown: an empty list would make the current
 * index -1, which points at no file.
 */
interface Props {
  files: readonly Attachment[];
  initialIndex: number;
  onRemove: (file: Attachment) => void;
  onClose: () => void;
}

/** The photos and videos of an answer, full screen. */
export function AttachmentViewer({ files, initialIndex, onRemove, onClose }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const { isTurned, height } = useRoom();
  const { top, bottom } = useSafeAreaInsets();
  // `initialIndex` counts on mount; after that the index follows the person's paging.
  const [index, setIndex] = useState(initialIndex);
  // The last one may have been removed.
  const current = Math.min(index, files.length - 1);

  // The viewer closes before the player opens, because a modal layer would otherwise lie over the
  // new screen. A file without a `url` is played from its `path`.
  const play = ({ url, path }: Attachment) => {
    onClose();
    navigation.navigate('VideoPlayer', { videoURL: url ?? path });
  };
  // Take three files with the last in view: after the removal two are left, min(2, 1) is 1, and
  // the one before it shows. Removing the first keeps index 0, which is now the file that
  // followed.
  const onRemoveMediaClick = () => {
    // The last file closes the viewer first, so it isn't left open on an empty list.
    if (files.length === 1) onClose();
    onRemove(files[current]!);
  };

  // A file's name serves as the id of its page, so names have to differ within one answer. The
  // pages take 0.7 of the height, or 0.6 when turned: a height of 800 gives 560, a turned one of
  // 400 gives 240.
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
        <MediaPages
          media={files.map(({ fileName, path, type }) => ({
            id: fileName,
            uri: path,
            isVideo: type === 'video',
          }))}
          index={current}
          onIndexChange={setIndex}
          onPlay={(position) => play(files[position]!)}
          videoFit="cover"
          height={height * (isTurned ? 0.6 : 0.7)}
          dotsAt={-fontRatio(20)}
        />
        <Press onPress={onRemoveMediaClick} style={styles.remove}>
          <Text style={styles.removeText}>{strings.btnRemoveMedia}</Text>
        </Press>
      </View>
    </ModalLayer>
  );
}

/**
 * `space-between` spreads the three parts: close at the top, the pages between, remove at the
 * bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', backgroundColor: colorPalette.darkBlack },
  close: { alignSelf: 'flex-end' },
  remove: { alignSelf: 'center', padding: fontRatio(14) },
  removeText: { ...textStyles.label, color: colorPalette.pureWhite },
});
