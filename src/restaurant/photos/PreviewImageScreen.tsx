/*
 * Pages through the photos handed over in the route params and reports each one that comes into
 * view. The index state ties it together: MediaPages moves it, PhotoCredit shows the entry it
 * points to, and an effect reports it.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight } from '@/core/tables/windowShare';
import { Page } from '@/ui/frame/Page';
import { CloseMedia } from '@/ui/media/CloseMedia';
import { MediaPages } from '@/ui/media/MediaPages';

import { PhotoCredit } from './PhotoCredit';
import { PHOTO_SIDE } from './PhotoTile';
import { reportPhotoViewed } from './reportPhotoViewed';

const ARRIVED_AFTER_MS = 100;
const DOTS_ABOVE_CREDIT = fontRatio(10);
const ON_PAGE = { width: PHOTO_SIDE, height: PHOTO_SIDE };

/** Photos and videos of a restaurant, one to a page, with who they come from. */
export default function PreviewImageScreen({ navigation, route }: ScreenProps<'PreviewImage'>) {
  // currentIndex only sets the starting page; from then on index is what counts. It must lie
  // within photos, since the credit reads photos[index] without a check.
  const { arrMediaFiles: photos, currentIndex, restaurantId } = route.params;
  const [index, setIndex] = useState(currentIndex);
  // A first guess, which holds until PhotoCredit passes a height to onHeight. The dots sit
  // DOTS_ABOVE_CREDIT above it and move along.
  const [creditHeight, setCreditHeight] = useState(percentOfHeight(12.5));
  // As an effect event it reads the latest photos and restaurantId without being a dependency, so
  // a new array alone doesn't send another report.
  const report = useEffectEvent((position: number) =>
    reportPhotoViewed(photos, position, restaurantId),
  );

  useEffect(() => report(index), [index]);
  // Reports count a photo twice when somebody goes straight to it past others, and build on that.
  useEffect(() => {
    // Opening at 3 reports position 3 at once and again after 100 ms, whereas opening at 0 reports
    // once. Leaving sooner clears the timer, and with it the second report.
    if (currentIndex === 0) return;
    const timer = setTimeout(() => report(currentIndex), ARRIVED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [currentIndex]);

  return (
    <Page color={colorPalette.darkBlack} clearOf={[]}>
      <MediaPages
        media={photos.map(({ media }) => ({
          uri: media.media_url,
          isVideo: media.media_type === 'video',
        }))}
        index={index}
        onIndexChange={setIndex}
        onPlay={(position) =>
          navigation.navigate('VideoPlayer', { videoURL: photos[position]!.media.media_url })
        }
        seenAt={ON_PAGE}
        dotsAt={creditHeight + DOTS_ABOVE_CREDIT}
      >
        <PhotoCredit
          photo={photos[index]!}
          restaurantId={restaurantId}
          onHeight={setCreditHeight}
        />
      </MediaPages>
      <CloseMedia onPress={navigation.goBack} />
    </Page>
  );
}
