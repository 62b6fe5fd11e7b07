/*
 * Combines the mention field, its input and the list of suggestions into one editor. The text
 * itself belongs to the caller: the field reads `content` and reports changes through
 * `setContent`. While the caret stands in a mention being typed, the field has a keyword, and its
 * trigger decides whether restaurants or tags are listed. A picked row goes back into the field
 * first, and only then are lookups started and events sent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { useRoom } from '@/core/tables/room';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { AlertText } from '@/ui/frame/AlertText';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';

import { MentionInput } from './MentionInput';
import { SuggestionsList, triggerTypes } from './SuggestionsList';
import type { MentionSuggestion } from './types';
import { useMentionField } from './useMentionField';

interface Props {
  /** With mentions as `@[Bademiya](12)` and `#[brunch](7)`. */
  content: string;
  /**
   * Gets the text with its markup, in the same form as `content`.
   */
  setContent: (content: string) => void;
  /** Finds out which restaurant a place of the map service has become. */
  registerNewMerchant: (place: MentionSuggestion) => void;
  /**
   * Passed to the field as its limit and named in the notice that appears once the field is full.
   */
  maxPostLength?: number;
  minHeight?: number;
  maxHeight?: number;
}

const TRIGGERS = { '@': 5, '#': 0 };

/** From one line to three: the keyboard of a turned phone leaves room for little more. */
const TURNED = { minHeight: fontRatio(32), maxHeight: fontRatio(64) };

/** Where posts and questions are written. Its suggestions float over what stands below it. */
export function PostInput({
  content,
  setContent,
  registerNewMerchant,
  maxPostLength = 1000,
  minHeight = percentOfHeight(15),
  maxHeight = percentOfHeight(25),
}: Props) {
  // On a turned phone the fixed `TURNED` heights win over the `minHeight` and `maxHeight` that the
  // caller gave.
  const { isTurned } = useRoom();
  const [isFocused, setIsFocused] = useState(false);
  const field = useMentionField({
    value: content,
    onChange: setContent,
    maxLength: maxPostLength,
    triggers: TRIGGERS,
  });
  useFocusOnceShown(field.focus);
  const { keyword } = field;

  function pick(suggestion: MentionSuggestion): void {
    // The field can refuse a suggestion. Then nothing was inserted, so no place is looked up and
    // no event is sent.
    if (!keyword || !field.pick(suggestion)) return;
    // `keyword` is still the one from this render, so the events below report what was typed
    // before the pick replaced it.
    const { id, name } = suggestion;
    if (keyword.trigger === '#') {
      void combinedEvents('hashtag_search_result_selected', {
        Search_text: keyword.word,
        Tag_ID: id,
        Tag_name: name,
      });
      return;
    }
    // A place has only its map service id so far. Starting the lookup now gives it time to finish
    // before the text is sent.
    if (suggestion.isGPlace) registerNewMerchant(suggestion);
    void combinedEvents('mention_search_result_selected', {
      Search_text: keyword.word,
      Merchant_ID: id,
      Merchant_name: name,
    });
  }

  // The list is keyed by its trigger, so going from "@" to "#" mounts a new one and no rested
  // keyword is carried over from the other kind.
  return (
    <View style={styles.place}>
      <View style={[styles.box, isFocused && styles.focused]}>
        <MentionInput
          field={field}
          placeholder={strings.lblTypeYourPost}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={[styles.text, !content && styles.hint]}
          {...(isTurned ? TURNED : { minHeight, maxHeight })}
        />
      </View>
      {field.isFull && (
        <AlertText style={styles.full}>
          {`${maxPostLength} characters fit. Take some out to write more.`}
        </AlertText>
      )}
      {keyword && (
        <SuggestionsList
          key={keyword.trigger}
          type={triggerTypes[keyword.trigger]}
          keyword={keyword.word}
          onSuggestionPress={pick}
        />
      )}
    </View>
  );
}

/**
 * `zIndex` on the outer view lifts the suggestions above siblings that are drawn later, which
 * would otherwise cover them where the list is positioned absolutely.
 */
const styles = StyleSheet.create({
  place: { zIndex: 1 },
  box: { borderWidth: 1, borderColor: colorPalette.silverWithOpacity, borderRadius: fontRatio(4) },
  focused: { borderColor: colorPalette.silver },
  text: {
    padding: fontRatio(8),
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(16),
    color: colorPalette.black,
  },
  hint: { fontFamily: fontFamilies.secondaryPoppinsRegular },
  full: { ...textStyles.detail, marginTop: fontRatio(4) },
});
