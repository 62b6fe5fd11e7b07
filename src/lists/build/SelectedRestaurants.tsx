/*
 * Shows the picked restaurants as a strip of chips below a title that counts them and folds the
 * strip in and out. Both are drawn from the list's draft, and the cross on a chip takes its
 * restaurant out of that draft, which is also where the search results get their ticks from. The
 * strip is open only if the person wants it and no keyboard is showing. With nothing picked,
 * nothing is drawn at all.
 */
import { Image } from 'expo-image';
import { useDeferredValue, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import type { DraftRestaurant } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { useKeyboardVisibility } from '@/ui/inputs/useKeyboardVisibility';

import { changeDraft, useListDraft } from '../draft';
import { toSearchRow, withoutRestaurant } from '../draftRules';

/** What was picked so far, with a way to take it out again. */
export function SelectedRestaurants({ slug }: { slug: string | undefined }) {
  // The tick in the row comes first.
  const { restaurants } = useDeferredValue(useListDraft(slug));
  const { isTurned } = useRoom();
  // isTurned counts only for the first value: if it is set then, the strip starts closed. A later
  // turn leaves the person's choice alone.
  const [isWanted, setIsWanted] = useState(!isTurned);
  // Starts at 0, which keeps scrolling off until the strip has been measured. After that it
  // scrolls only if it is wider than the window: at a width of 400, a strip of 380 stays put and
  // one of 620 moves. The setter gets width and height from the event and takes just the first.
  const [contentWidth, setContentWidth] = useState(0);
  // The results need the little room that a keyboard leaves.
  const isOpen = !useKeyboardVisibility().isKeyboardVisible && isWanted;
  const { length: count } = restaurants;
  // Has to stay below the hooks. React needs the same hooks on each render, so an earlier return
  // would break as soon as the first restaurant is picked.
  if (count === 0) return null;

  // The title is a button for isWanted, while the arrow and aria-expanded follow isOpen, which
  // also heeds the keyboard. So a strip closed by the keyboard comes back by itself once that is
  // gone. A chip's key is the placeId, or the entry's own key if the placeId is null or undefined.
  return (
    <View>
      <Press aria-expanded={isOpen} onPress={() => setIsWanted(!isWanted)} style={styles.title}>
        <Text style={textStyles.label}>
          {count} {count === 1 ? 'RESTAURANT' : 'RESTAURANTS'} ADDED
        </Text>
        <Image
          source={isOpen ? imageRegistry.imgArrowDown : imageRegistry.upArrowBlack}
          tintColor={colorPalette.eggPlant}
          style={styles.arrow}
          contentFit="contain"
        />
      </Press>
      {isOpen && (
        <FlatList
          horizontal
          data={restaurants}
          keyExtractor={({ placeId, key }) => placeId ?? key}
          renderItem={({ item }) => <RestaurantItem item={item} slug={slug} />}
          // As wide as three screens: the list may hold hundreds.
          windowSize={3}
          scrollEnabled={contentWidth > percentOfWidth(100)}
          onContentSizeChange={setContentWidth}
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        />
      )}
    </View>
  );
}

interface ItemProps {
  item: DraftRestaurant;
  /** Of the list. */
  slug: string | undefined;
}

const RestaurantItem = memo(function RestaurantItem({ item, slug }: ItemProps) {
  // Gives the draft's entry the same fields as a search result, so the chip reads name, locality
  // and picture just as the result row does.
  const { name, locality, image_url: uri } = toSearchRow(item);
  // Taking out goes by the entry's key, not by the placeId that the strip prefers. The function
  // works on the draft it is handed, so two quick presses on different chips both count.
  return (
    <View style={styles.chip}>
      <GumletScaledImage source={{ uri }} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={textStyles.strongBody}>
          {name}
        </Text>
        {!!locality && (
          <Text numberOfLines={1} style={textStyles.detail}>
            {locality}
          </Text>
        )}
      </View>
      <IconButton
        label={`Remove ${name}`}
        icon={imageRegistry.popupClose}
        size={fontRatio(20)}
        onPress={() => changeDraft(slug, (draft) => withoutRestaurant(draft, item.key))}
        style={styles.remove}
      />
    </View>
  );
});

/**
 * The cross is placed absolutely and takes no room in the chip. With a size of 20 and 8 of it
 * hanging over the corner, it covers about 12 of the chip, which the right padding of 16 keeps
 * free of text. The texts are held to 70 percent of the width, so a long name can't make a chip
 * wider than the window.
 */
const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: percentOfWidth(5),
  },
  arrow: { width: fontRatio(14), height: fontRatio(14) },
  strip: {
    gap: fontRatio(12),
    // Leaves room for the crosses on the corners.
    paddingTop: fontRatio(8),
    paddingBottom: fontRatio(12),
    paddingHorizontal: percentOfWidth(5),
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    padding: fontRatio(6),
    paddingRight: fontRatio(16),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
  },
  picture: { width: fontRatio(36), height: fontRatio(36), borderRadius: fontRatio(4) },
  texts: { maxWidth: percentOfWidth(70) },
  remove: { position: 'absolute', top: -fontRatio(8), right: -fontRatio(8) },
});
