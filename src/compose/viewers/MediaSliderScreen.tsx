/*
 * Pages through the media of its route, starting at the requested position and keeping the current
 * one in state. Photos get their address from `mediaAddress`, while videos keep their raw one.
 * Pages and `files` share one order, so the position that `onPlay` reports picks the file whose
 * address goes to the player.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { mediaAddress } from '@/feed/mediaAddress';
import { Page } from '@/ui/frame/Page';
import { CloseMedia } from '@/ui/media/CloseMedia';
import { MediaPages } from '@/ui/media/MediaPages';

import { isVideo } from '../postMedia';

/** The photos and videos of a post or comment, one to a page. Videos play on a screen of their own. */
export default function MediaSliderScreen({ navigation, route }: ScreenProps<'MediaSlider'>) {
  const { arrMediaFiles: files = [], currentIndex = 0 } = route.params ?? {};
  const { bottom } = useSafeAreaInsets();
  // The lower bound is applied last, as an empty list makes the upper one -1: the result is then
  // 0. With three files, a wanted 7 becomes 2.
  const [index, setIndex] = useState(Math.max(0, Math.min(currentIndex, files.length - 1)));

  return (
    <Page color={colorPalette.darkBlack} clearOf={[]}>
      <MediaPages
        media={files.map((file) =>
          isVideo(file) ? { uri: file.media_url, isVideo: true } : { uri: mediaAddress(file) },
        )}
        index={index}
        onIndexChange={setIndex}
        onPlay={(position) =>
          navigation.navigate('VideoPlayer', { videoURL: files[position]!.media_url })
        }
        dotsAt={bottom + 20}
      />
      <CloseMedia onPress={navigation.goBack} />
    </Page>
  );
}
