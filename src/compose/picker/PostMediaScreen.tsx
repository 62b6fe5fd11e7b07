/*
 * Lets a writer choose photos and videos before going on to the composer. If a new post is already
 * waiting in the outbox, the page gives way to the composer at once and the picker never mounts.
 * Otherwise `usePostMedia` holds the photos, ticks, permission and loading state, and Picker only
 * turns them into a grid or the empty page, with the permission sheet and the loading cover on
 * top.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { hasWaiting } from '@/core/outbox/outbox';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';

import { NEW_POST } from '../useDraft';
import { Header } from './Header';
import { GAP, MediaCard, SourceCard } from './MediaCard';
import { MediaPermissionModal } from './MediaPermissionModal';
import { NoRecentPics } from './NoRecentPics';
import { usePostMedia } from './usePostMedia';

/** The first step to a post: its photos and videos. One that waits for its writer comes first. */
export default function PostMediaScreen(props: ScreenProps<'PostMediaScreen'>) {
  const { navigation, route } = props;
  // Decided once, on mount: a change in the outbox later can't swap the picker away under
  // somebody's hands. With `addMore` the writer comes from the composer, so a waiting post is not
  // looked for.
  const [isWaiting] = useState(() => !route.params?.addMore && hasWaiting(NEW_POST));
  // Navigation is a side effect and has to wait until rendering is done. `replace` takes this page
  // out of the stack, so going back from the composer doesn't land here and get sent forward
  // again.
  useEffect(() => {
    if (isWaiting) navigation.replace('CreatePost');
  }, [isWaiting, navigation]);
  // Picker is a component of its own so that its hook, with the gallery and permission work behind
  // it, doesn't run at all while a post is waiting.
  return isWaiting ? null : <Picker {...props} />;
}

function Picker(props: ScreenProps<'PostMediaScreen'>) {
  const media = usePostMedia(props);
  const { recentPics = [], onGalleryClick, openCamera } = media;
  // Reads `media.recentPics`, not the variable with the default `[]`, as undefined and empty mean
  // different things. Undefined keeps the grid with the camera card alone, under "Recents"; an
  // empty list brings up NoRecentPics.
  const hasNoPics = media.recentPics?.length === 0;
  // Only the label depends on the ticks. Both wordings call the same `onMediaBtnPress`.
  const label = media.hasTicked ? strings.CONTINUE_WITH_SELECTION : strings.CONTINUE_WITHOUT_MEDIA;

  return (
    <Page>
      <Header
        title={hasNoPics ? 'Select photos & videos' : 'Recents'}
        backPress={media.handleBack}
        onRightBtnPress={hasNoPics ? undefined : onGalleryClick}
      />
      {hasNoPics ? (
        <NoRecentPics
          freePlaces={media.freePlaces}
          openCamera={openCamera}
          openGallery={onGalleryClick}
        />
      ) : (
        <ScrollView contentContainerStyle={styles.grid}>
          <SourceCard icon={imageRegistry.imgBlueCamera} label="Open camera" onPress={openCamera} />
          {recentPics.map((photo, index) => (
            <MediaCard
              key={photo.path}
              item={photo}
              index={index}
              isChecked={media.isTicked(photo)}
              onPress={media.onMediaSelect}
            />
          ))}
        </ScrollView>
      )}
      <View style={styles.foot}>
        <PrimaryButton next label={label.toUpperCase()} onPress={media.onMediaBtnPress} />
      </View>
      {media.loading && (
        <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.loading}>
          <ActivityIndicator size="large" color={colorPalette.pureWhite} />
        </View>
      )}
      <MediaPermissionModal
        isVisible={media.showModal}
        permissionBlocked={media.blocked}
        requestPermission={() => void media.onRequestPermission()}
        redirectToCreatePost={media.redirectToCreatePost}
      />
    </Page>
  );
}

/**
 * The grid's 5 percent at each side and its GAP belong to the sum that gives a card its width.
 * Raise either one alone and the third card no longer fits its row.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GAP,
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: fontRatio(16),
  },
  foot: { alignItems: 'center', paddingVertical: fontRatio(16) },
  loading: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000066',
  },
});
