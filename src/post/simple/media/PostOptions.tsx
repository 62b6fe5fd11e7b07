/*
 * A button with three dots holds a single piece of state, whether its menu is open, and the menu
 * is mounted only while that is true. A press on an entry goes through `choose`, which closes the
 * menu at once and hands the parent's callback to a delayed call. A press beside the card, or the
 * layer's own request to close, changes the state and runs no callback.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { useDebounce } from '@/core/util/debounce';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { ModalLayer } from '@/ui/popups/ModalLayer';

interface Props {
  onEdit: () => void;
  onDelete: () => void;
}

/** Phones open nothing new while a pop-up is on its way out. */
const AFTER_MS = 500;

/** What authors can do with their post, behind three dots. */
export function PostOptions({ onEdit, onDelete }: Props) {
  // The card is placed absolutely, so the inset has to be added by hand to keep it below the
  // status bar.
  const { top } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  // The action comes in as an argument, so both entries share this one delayed function.
  const later = useDebounce((action: () => void) => action(), AFTER_MS);
  const close = () => setIsOpen(false);

  // Gives back a handler and runs nothing itself: `choose(onEdit)` is evaluated on each drawing of
  // the open menu, and the inner function waits for the press. Closing comes first, so that the
  // delay covers the time in which the pop-up leaves.
  const choose = (action: () => void) => () => {
    close();
    later(action);
  };
  return (
    <>
      <IconButton
        label="Options"
        icon={imageRegistry.moreVertical}
        size={fontRatio(24)}
        box={44}
        isWhite
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
      />
      {isOpen && (
        <ModalLayer animationType="fade" onClose={close}>
          <View style={[styles.card, { top: top + fontRatio(8) }]}>
            <Press onPress={choose(onEdit)} style={styles.entry}>
              <SmallPicture source={imageRegistry.editPostProfile} style={styles.icon} />
              <Text style={textStyles.body}>Edit post</Text>
            </Press>
            <Press onPress={choose(onDelete)} style={styles.entry}>
              <Image
                source={imageRegistry.deleteBlack}
                tintColor={colorPalette.eggPlant}
                contentFit="contain"
                style={styles.icon}
              />
              <Text style={textStyles.body}>Delete</Text>
            </Press>
          </View>
          {/* After the card, so that a browser gives the focus to its first entry. */}
          <Pressable aria-hidden tabIndex={-1} style={styles.outside} onPress={close} />
        </ModalLayer>
      )}
    </>
  );
}

/**
 * `outside` comes later in the tree than the card and would lie over it and take its presses; the
 * negative `zIndex` puts it beneath.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    right: percentOfWidth(4),
    minWidth: fontRatio(150),
    paddingVertical: fontRatio(4),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0 2px 12px #00000066',
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    minHeight: 44,
    paddingHorizontal: fontRatio(14),
  },
  icon: { width: fontRatio(18), height: fontRatio(18) },
  outside: { ...StyleSheet.absoluteFill, zIndex: -1 },
});
