/*
 * Draws the sheet in which a wishlist change is confirmed or a list is picked. It holds no state:
 * what it shows comes in as props and each press goes out through a callback, so a tapped row
 * looks chosen only once the parent hands back a new `selected`. The action decides which parts
 * appear: Track has no wishlist row, Unsave has neither the NEW LIST heading nor the grey rows
 * shown while loading, and a map place has no lists at all.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { FeedPost, SaveAction } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { namedRestaurants } from '@/core/text/mentions';
import { Press } from '@/ui/buttons/Press';
import { PopupButton } from '@/ui/popups/PopupButton';
import { PopupCard } from '@/ui/popups/PopupCard';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

interface Props {
  visible: boolean;
  /** The lists are on their way. */
  isLoading: boolean;
  action: SaveAction;
  /** Of the restaurant. */
  name?: string;
  /** How many restaurants are on the wishlist. */
  wishlistRestoCount: number;
  /**
   * Drawn in the order given. When it is empty the scroll area is left out, also after loading has
   * ended.
   */
  savedList: readonly FeedPost[];
  /**
   * Compared by identity with the entries of `savedList`, so it has to be the very object from
   * that array. An equal copy would leave its row unticked, and a press on that row would select
   * it again instead of clearing it.
   */
  selected?: FeedPost;
  /** A place of the map service can be on the wishlist only. */
  isGooglePlaceRestaurant: boolean;
  /**
   * Gets undefined when the selected row is pressed once more, which clears the choice.
   */
  onSelectList: (list: FeedPost | undefined) => void;
  onSaveToList: () => void;
  onCreateNewList: () => void;
  /**
   * Wired to both the card's close and the sheet's dismissal, so one handler covers both ways out.
   */
  onClose: () => void;
}

/** As high as a line of text. */
const BLANK = '\u00a0';

/**
 * 0 gives “0 restaurants”, 1 gives “1 restaurant”, 2 gives “2 restaurants”.
 */
const restaurants = (count: number) => `${count} ${count === 1 ? 'restaurant' : 'restaurants'}`;

/**
 * Looked up by action for the heading, so a new kind of `SaveAction` needs an entry here too.
 */
const TITLES = {
  Save: strings.lblSavetoList,
  Unsave: strings.lblUnsavetoList,
  Track: strings.addToList,
};

/** Confirms a change of the wishlist and offers the lists that can change with it. */
export function SaveToListModal({
  visible,
  isLoading,
  action,
  name,
  wishlistRestoCount,
  savedList,
  selected,
  isGooglePlaceRestaurant,
  onSelectList,
  onSaveToList,
  onCreateNewList,
  onClose,
}: Props) {
  // Confirming waits until loading has ended, and for Track also until a list is selected, since
  // there the list is all that could be chosen. Save and Unsave can be confirmed with nothing
  // selected, which changes the wishlist alone.
  return (
    <SlidingSheet isVisible={visible} onDismiss={onClose}>
      <PopupCard hasList heading={TITLES[action]} subtitle={name} onClose={onClose}>
        {action !== 'Track' && (
          <View style={[styles.row, styles.wishlist]}>
            <Facts
              name="My wishlist"
              detail={isLoading ? BLANK : restaurants(wishlistRestoCount)}
            />
            <Image source={imageRegistry.mediaChecked} style={[styles.box, styles.fixed]} />
          </View>
        )}
        {!isGooglePlaceRestaurant && (
          <>
            {action !== 'Unsave' && (
              <View style={styles.heading}>
                <Text accessibilityRole="header" style={textStyles.label}>
                  Curated lists:
                </Text>
                <Press hitSlop={12} onPress={onCreateNewList} style={styles.newList}>
                  <Image source={imageRegistry.add_tag} style={styles.plus} />
                  <Text style={textStyles.link}>NEW LIST</Text>
                </Press>
              </View>
            )}
            {isLoading && action !== 'Unsave' && (
              <View aria-hidden style={[styles.lists, styles.rows]}>
                {[1, 2, 3].map((row) => (
                  <View key={row} style={[styles.row, styles.awaited]}>
                    <Facts name={BLANK} detail={BLANK} />
                  </View>
                ))}
              </View>
            )}
            {savedList.length > 0 && (
              <ScrollView style={styles.lists} contentContainerStyle={styles.rows}>
                {savedList.map((list) => (
                  <ListItem
                    key={list.id}
                    list={list}
                    isSelected={list === selected}
                    onPress={() => onSelectList(list === selected ? undefined : list)}
                  />
                ))}
              </ScrollView>
            )}
          </>
        )}
        <PopupButton
          noDebounce
          next
          label={strings.lblConfiemBtn.toUpperCase()}
          disabled={isLoading || (action === 'Track' && !selected)}
          onPress={onSaveToList}
        />
      </PopupCard>
    </SlidingSheet>
  );
}

interface ListItemProps {
  list: FeedPost;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The number is counted from what `namedRestaurants` finds in the list itself. A list with none
 * says so in words, unlike the wishlist row, which shows “0 restaurants”.
 */
function ListItem({ list, isSelected, onPress }: ListItemProps) {
  const { length: count } = namedRestaurants(list);
  return (
    <Press
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, isSelected && styles.selected]}
    >
      <Facts name={list.body} detail={count > 0 ? restaurants(count) : 'No restaurants added'} />
      <Image
        source={isSelected ? imageRegistry.mediaChecked : imageRegistry.list_unchecked}
        style={styles.box}
      />
    </Press>
  );
}

/**
 * Takes all the width that the row has left, which pushes a tick box to the far edge. The name is
 * cut to one line, so a long one doesn't make its row higher than the others.
 */
const Facts = ({ name, detail }: { name: string; detail: string }) => (
  <View style={styles.facts}>
    <Text numberOfLines={1} style={textStyles.label}>
      {name}
    </Text>
    <Text style={textStyles.detail}>{detail}</Text>
  </View>
);

/**
 * `row` is shared by the wishlist, the grey rows and the lists, so all have the same frame.
 * `lists` doesn't grow and ends at 40 percent of the window's height: a few lists take only the
 * room they need, and many scroll while the confirm button stays below them.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    paddingHorizontal: fontRatio(12),
    paddingVertical: fontRatio(10),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
  },
  wishlist: { marginTop: fontRatio(14) },
  awaited: { backgroundColor: colorPalette.newLightGrey },
  selected: { borderColor: colorPalette.newYellow, backgroundColor: colorPalette.newLightYellow },
  facts: { flex: 1, gap: fontRatio(1) },
  box: { width: fontRatio(22), height: fontRatio(22) },
  /** It can't be chosen: the wishlist always takes part. */
  fixed: { opacity: 0.5 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: fontRatio(16),
  },
  newList: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(4) },
  plus: { width: fontRatio(12), height: fontRatio(12) },
  lists: { flexGrow: 0, maxHeight: percentOfHeight(40), marginTop: fontRatio(10) },
  rows: { gap: percentOfHeight(1) },
});
