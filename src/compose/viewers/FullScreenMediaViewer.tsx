/*
 * Shows a list of photos and videos full screen and, if the opener passed `onDelete`, lets the one
 * in view be taken out. The route's parameters only give the starting values: from then on the
 * list and the position live in the screen's own state. Each deletion hands the shortened list to
 * the opener and then shows it here, until an empty list leaves a message in place of the pages.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { IconButton } from '@/ui/buttons/IconButton';
import { Page } from '@/ui/frame/Page';
import { withoutFiles } from '@/ui/media/mediaFile';
import { MediaPages } from '@/ui/media/MediaPages';

/** Picked or stored photos and videos, one to a page. Videos stand still. */
export default function FullScreenMediaViewer({
  navigation,
  route,
}: ScreenProps<'FullScreenMediaViewer'>) {
  const { mediaFiles = [], initialIndex = 0, onDelete } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const [files, setFiles] = useState(mediaFiles);
  // A deletion doesn't move it, so the next file slides into view: of three files, deleting the
  // one at 1 leaves 1 pointing at the former third. Once that is deleted too, 1 is past the end
  // and `current` becomes 0.
  const [index, setIndex] = useState(initialIndex);
  // The last one may have been deleted.
  const current = Math.min(index, files.length - 1);

  const deleteCurrentFile = () => {
    const file = files[current];
    // With no files `current` is -1, which finds nothing.
    if (!file?.fileName) return;
    // By name, so files that share one go together.
    const left = withoutFiles(files, [file.fileName]);
    onDelete?.(left);
    setFiles(left);
  };

  // The header is drawn after the pages to lie over them, and the gradient ignores touches so that
  // swipes get through to the pages.
  return (
    <Page color={colorPalette.darkBlack} clearOf={[]}>
      {files.length > 0 ? (
        <MediaPages
          media={files.map(({ type, path, url }) => {
            // An empty path falls through to `url` as well, which `??` would not allow.
            const uri = path || url;
            return { id: uri, uri, isVideo: type === 'video' };
          })}
          index={current}
          onIndexChange={setIndex}
          videoFit="cover"
          dotsAt={bottom || percentOfWidth(5)}
        >
          <LinearGradient
            colors={['black', 'transparent', 'transparent', 'black']}
            locations={[0, 0.2, 0.85, 1]}
            pointerEvents="none"
            style={StyleSheet.absoluteFill}
          />
        </MediaPages>
      ) : (
        <View style={styles.nothing}>
          <Text style={styles.nothingText}>Nothing to preview</Text>
        </View>
      )}
      <View style={[styles.header, { top }]}>
        <BackArrow
          size={percentOfWidth(8)}
          box={percentOfWidth(12)}
          isWhite
          onPress={() => navigation.goBack()}
        />
        {onDelete && files.length > 0 && (
          <IconButton
            label="Delete"
            icon={imageRegistry.imgDelete}
            size={percentOfWidth(5)}
            box={percentOfWidth(12)}
            isWhite
            onPress={deleteCurrentFile}
          />
        )}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  nothingText: {
    color: colorPalette.pureWhite,
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(20),
  },
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
});
