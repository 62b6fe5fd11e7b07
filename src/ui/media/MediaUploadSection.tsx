/*
 * Shows the attached files as a row of cards, with a card in front that adds more while there is
 * room. That card opens the source sheet; the choice closes the sheet and goes to the media
 * selector, whose new list is handed to the form. The form owns the list: adding, removing and
 * clearing oversize files each pass a whole new array to setMediaFiles, and only the sheet's
 * visibility is kept here.
 */
import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { navigate } from '@/core/navigation/navigationRef';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { Heading } from '@/ui/frame/Heading';
import { screenStyles } from '@/ui/frame/screenStyles';

import { AddMediaCard } from './AddMediaCard';
import { FileCard } from './FileCard';
import { withoutFiles, withoutOversizeFiles, type MediaFile, type MediaSource } from './mediaFile';
import { mediaListStyles } from './mediaListStyles';
import { MediaSelection } from './MediaSelection';
import { showOversizeAlert } from './showOversizeAlert';
import { useMediaSelector } from './useMediaSelector';

interface Props {
  /** Any text shows the section's heading. */
  title?: string;
  /**
   * File names should be unique in here: they are the cards' keys, and removal goes by name, so
   * two files of one name would leave together.
   */
  mediaFiles: readonly MediaFile[];
  setMediaFiles: (files: MediaFile[]) => void;
}

/**
 * At five files the adding card disappears; the selector gets the same number.
 */
const maxMediaCount = 5;
/** So many cards fit beside the one that adds more. */
const CARDS_IN_SIGHT = 2;
const SCROLL_AFTER_MS = 500;

/** The strip of photos and videos that a form attaches. Sending them is up to the form. */
export const MediaUploadSection = memo(function MediaUploadSection({
  title,
  mediaFiles,
  setMediaFiles,
}: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  const strip = useRef<ScrollView>(null);
  const { openSelectionPicker } = useMediaSelector({
    mediaFiles,
    maxMediaCount,
    // The scroll waits half a second because scrollToEnd goes to the end of what is laid out by
    // then, and the new cards have yet to be drawn. The strip may be gone when the timer fires,
    // hence the optional call.
    updateFiles: (files) => {
      setMediaFiles(files);
      setTimeout(() => strip.current?.scrollToEnd({ animated: true }), SCROLL_AFTER_MS);
    },
  });

  // Closes the sheet before the picker is asked for, since the sheet doesn't hide itself on a
  // choice.
  const choose = (source: MediaSource) => {
    setIsChoosing(false);
    openSelectionPicker(source);
  };

  // An oversize file gets a layer over its whole card in place of the remove button. It lies above
  // the card's own press, so a tap there opens the dialog and not the viewer. The strip scrolls
  // from the third file on.
  return (
    <View>
      {!!title && (
        <View style={screenStyles.spaceHorizontal}>
          <Heading heading={strings.sharePhotosTitle} />
        </View>
      )}
      <ScrollView
        ref={strip}
        horizontal
        bounces={false}
        scrollEnabled={mediaFiles.length > CARDS_IN_SIGHT}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={[screenStyles.spaceHorizontal, mediaListStyles.listing]}
      >
        {mediaFiles.length < maxMediaCount && <AddMediaCard onPress={() => setIsChoosing(true)} />}
        {mediaFiles.map((file, position) => (
          <View key={file.fileName} style={[styles.place, position > 0 && styles.gap]}>
            <FileCard
              type={file.type}
              uri={file.path || file.url}
              onPress={() =>
                navigate('FullScreenMediaViewer', {
                  mediaFiles,
                  initialIndex: position,
                  onDelete: setMediaFiles,
                })
              }
            />
            {file.isExceedingSize ? (
              <Press
                accessibilityLabel={strings.lblImageLarge}
                onPress={() =>
                  showOversizeAlert(() => setMediaFiles(withoutOversizeFiles(mediaFiles)))
                }
                style={mediaListStyles.cardOverlay}
              >
                <Image source={imageRegistry.iconError} style={mediaListStyles.alertIcon} />
              </Press>
            ) : (
              <IconButton
                label={`Remove ${file.type === 'video' ? 'video' : 'photo'} ${position + 1}`}
                icon={imageRegistry.imgRoundClose}
                size={percentOfWidth(6)}
                onPress={() => setMediaFiles(withoutFiles(mediaFiles, [file.fileName]))}
                style={mediaListStyles.closeIcon}
              />
            )}
          </View>
        ))}
      </ScrollView>
      <MediaSelection
        isVisible={isChoosing}
        subtile={howManyMore(mediaFiles.length)}
        dismissModel={() => setIsChoosing(false)}
        selectImageSelectionType={choose}
      />
    </View>
  );
});

/**
 * With none held it says "up to 5", with three held "2 more".
 */
const howManyMore = (held: number): string =>
  held === 0
    ? `You can add up to ${maxMediaCount} images`
    : `You can add ${maxMediaCount - held} more image(s)`;

/**
 * The first file needs no gap: the adding card brings its own right margin, and without that card
 * the file begins the row.
 */
const styles = StyleSheet.create({
  place: { zIndex: 1 },
  gap: { marginLeft: mediaListStyles.separator.width },
});
