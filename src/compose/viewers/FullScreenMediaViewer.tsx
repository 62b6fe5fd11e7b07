import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { VideoFrame } from '@/platform/video/VideoFrame';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { IconButton } from '@/ui/buttons/IconButton';
import { Pager } from '@/ui/carousel/Pager';
import { Page } from '@/ui/frame/Page';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { withoutFiles, type MediaFile } from '@/ui/media/mediaFile';

const WIDTH = percentOfWidth(100);
const HEIGHT = percentOfHeight(100);

/** Picked or stored photos and videos, one to a page. Videos stand still. */
export default function FullScreenMediaViewer({
  navigation,
  route,
}: ScreenProps<'FullScreenMediaViewer'>) {
  const { mediaFiles = [], initialIndex = 0, onDelete } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const [files, setFiles] = useState(mediaFiles);
  const [index, setIndex] = useState(initialIndex);
  // The last one may have been deleted.
  const current = Math.min(index, files.length - 1);

  const deleteCurrentFile = () => {
    const file = files[current];
    if (!file?.fileName) return;
    const left = withoutFiles(files, [file.fileName]);
    onDelete?.(left);
    setFiles(left);
  };

  return (
    <Page color={colorPalette.darkBlack} clearOf={[]}>
      {files.length > 0 ? (
        <Pager width={WIDTH} height={HEIGHT} index={current} onIndexChange={setIndex}>
          {files.map((file) => (
            <Media key={file.path || file.url} file={file} />
          ))}
        </Pager>
      ) : (
        <View style={styles.nothing}>
          <Text style={styles.nothingText}>Nothing to preview</Text>
        </View>
      )}
      <LinearGradient
        colors={['black', 'transparent', 'transparent', 'black']}
        locations={[0, 0.2, 0.85, 1]}
        pointerEvents="none"
        style={StyleSheet.absoluteFill}
      />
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
      <View style={[styles.dots, { bottom: bottom || percentOfWidth(5) }]}>
        {files.map((_, position) => (
          <View key={position} style={[styles.dot, position === current && styles.currentDot]} />
        ))}
      </View>
    </Page>
  );
}

function Media({ file: { type, path, url } }: { file: MediaFile }) {
  const uri = path || url;
  if (type !== 'video') {
    return <GumletScaledImage source={{ uri }} style={styles.media} contentFit="contain" />;
  }
  return uri ? <VideoFrame uri={uri} style={styles.media} /> : null;
}

const styles = StyleSheet.create({
  media: { width: WIDTH, height: HEIGHT },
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
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: percentOfWidth(2),
  },
  dot: {
    width: percentOfWidth(2.5),
    height: percentOfWidth(2.5),
    borderRadius: percentOfWidth(2.5),
    backgroundColor: colorPalette.inactiveDot,
  },
  currentDot: { backgroundColor: colorPalette.pureWhite },
});
