/*
 * Offers usernames made from the display name in a row that scrolls sideways, and hands the tapped
 * one to `onSelect` before it records the choice for analytics. With nothing to suggest it renders
 * nothing, so the space has to be kept by whatever contains it; `SUGGESTIONS_HEIGHT` is exported
 * for that.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import type { UsernameForm } from './usernames';
import { useUsernameSuggestions } from './useUsernameSuggestions';

interface Props {
  /**
   * Only its `clickedAs` is used here, as the name of the analytics property.
   */
  form: UsernameForm;
  /** What the usernames are made from. */
  displayName: string | undefined;
  /**
   * Gets the bare name, without the "@" that the row shows.
   */
  onSelect: (username: string) => void;
}

/** A row of usernames to choose from, for below the field that takes them. */
export function UsernameSuggestions({ form, displayName, onSelect }: Props) {
  const suggestions = useUsernameSuggestions(displayName);
  const select = (username: string) => {
    onSelect(username);
    void combinedEvents('suggested_username_clicked', { [form.clickedAs]: username });
  };
  // Has to stay below the hook, which must run on every render.
  if (suggestions.length === 0) return null;
  // With "handled" a tap on a name counts while the keyboard is still up; by default the first tap
  // would only close the keyboard. The names serve as keys, so they have to differ from one
  // another.
  return (
    <View style={styles.row}>
      <Text style={styles.caption}>Suggestions</Text>
      <ScrollView
        horizontal
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.strip}
        contentContainerStyle={styles.names}
      >
        {suggestions.map((username) => (
          <Press
            key={username}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => select(username)}
            style={styles.chip}
          >
            <Text style={styles.name}>@{username}</Text>
          </Press>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Kept apart from the row because a margin isn't part of `height`. Room for `ROW` alone would let
 * the content below move by this much when the names arrive.
 */
const ABOVE = fontRatio(5);
const ROW = fontRatio(31);
/** With the space above it. */
export const SUGGESTIONS_HEIGHT = ABOVE + ROW;

/**
 * The strip's negative margin and the padding of its names are the same share of the width and
 * have to change together: names scroll through to the edge, yet the last one comes to rest within
 * the page's margin.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    height: ROW,
    marginTop: ABOVE,
  },
  caption: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10),
    color: colorPalette.silver,
  },
  // Runs on to the window's edge, past the page's margin.
  strip: { marginRight: -percentOfWidth(5) },
  names: { paddingRight: percentOfWidth(5), gap: fontRatio(10) },
  chip: { paddingVertical: fontRatio(8) },
  name: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(10),
    color: colorPalette.black,
  },
});
