/*
 * Draws a search box whose text belongs to the caller: typing, the clear button and Escape report
 * through callbacks, and the box shows the value that comes back. In button-only mode a plain text
 * stands in for the input, and a press area laid over the whole box takes the touches. The back
 * arrow is placed beside the box, outside the wrapper that receives the error message.
 */
import { Image } from 'expo-image';
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { coversPage } from '@/platform/keyboard/keyboard';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { Press } from '@/ui/buttons/Press';
import { LabelAndError } from '@/ui/inputs/LabelAndError';

import { onEscape } from './onEscape';

/** A keyboard that rises while its screen slides in makes the slide stutter. */
const FOCUS_AFTER_MS = 500;

interface Props {
  /** The field is one button, which opens a search screen. */
  isButtonOnly?: boolean;
  renderBack?: boolean;
  /**
   * The icon shows only while the value is empty, then a narrow blank takes its place. Without
   * this flag the input gets 10 of padding on its sides, with or without a value.
   */
  renderSearch?: boolean;
  /**
   * The button appears once there is a value. It only calls onChangeText with an empty text;
   * emptying the value is up to the caller.
   */
  renderClear?: boolean;
  /**
   * No copy is kept here, so a caller that lets the user type must store what onChangeText
   * reports. A value of blanks alone counts as filled.
   */
  value?: string;
  /** Focuses the field soon after it is first shown. A button-only bar should say no. */
  isFocused?: boolean;
  /**
   * Also names the field, or the button, for screen readers. If nothing is left after trimming,
   * the name is "Search".
   */
  placeholderText?: string;
  onChangeText?: (text: string) => void;
  /**
   * Escape in an empty input calls this too, even when no arrow is drawn.
   */
  onBackPress?: () => void;
  /**
   * Called in button-only mode alone; the search icon itself takes no press.
   */
  onSearchPress?: () => void;
  /**
   * Called without the event of the input, so the caller has to use its own value.
   */
  onSubmitEditing?: () => void;
  errorMessage?: string;
}

/** A one-line search field. */
export function SearchBar({
  isButtonOnly = false,
  renderBack = false,
  renderSearch = false,
  renderClear = false,
  value = '',
  isFocused = true,
  placeholderText = '',
  onChangeText,
  onBackPress,
  onSearchPress,
  onSubmitEditing,
  errorMessage = '',
}: Props) {
  // Stays null in button-only mode, where no input is mounted; the delayed focus then does
  // nothing.
  const field = useRef<TextInput>(null);
  // Keeps the answer of the first render: changing isFocused later neither focuses the field nor
  // cancels a focus that is due.
  const focusesFirst = useRef(isFocused);
  useEffect(() => {
    if (!focusesFirst.current) return;
    const timer = setTimeout(() => field.current?.focus(), FOCUS_AFTER_MS);
    // A bar that goes away within the 500 ms must not leave its timer behind.
    return () => clearTimeout(timer);
  }, []);

  const label = placeholderText.trim() || 'Search';
  return (
    <View style={styles.row}>
      {renderBack && (
        <BackArrow size={ARROW} box={HEIGHT} style={styles.back} onPress={() => onBackPress?.()} />
      )}
      <LabelAndError errorMessage={errorMessage} containerStyle={styles.field}>
        <View style={[styles.box, value !== '' && styles.filledBox]}>
          {renderSearch && value === '' ? (
            <Image
              source={imageRegistry.imgSearch}
              tintColor={colorPalette.newLightSilver}
              style={styles.searchIcon}
              contentFit="contain"
            />
          ) : (
            <View style={styles.blank} />
          )}
          {isButtonOnly ? (
            // A field would cut a long name anywhere.
            <Text aria-hidden numberOfLines={1} style={styles.words}>
              {placeholderText}
            </Text>
          ) : (
            <TextInput
              ref={field}
              value={value}
              placeholder={placeholderText}
              placeholderTextColor={colorPalette.newLightSilver}
              returnKeyType="search"
              blurOnSubmit={coversPage()}
              accessibilityLabel={label}
              onChangeText={onChangeText}
              onSubmitEditing={() => onSubmitEditing?.()}
              onKeyPress={onEscape(value, onChangeText, onBackPress)}
              style={[styles.text, !renderSearch && styles.insetText]}
            />
          )}
          {renderClear && value !== '' && (
            <Press
              accessibilityLabel="Clear search"
              hitSlop={12}
              style={styles.clear}
              onPress={() => onChangeText?.('')}
            >
              <Image
                source={imageRegistry.imgClose}
                tintColor={colorPalette.newLightSilver}
                style={styles.clearIcon}
                contentFit="contain"
              />
            </Press>
          )}
          {isButtonOnly && (
            <Press
              accessibilityLabel={label}
              style={StyleSheet.absoluteFill}
              onPress={() => onSearchPress?.()}
            />
          )}
        </View>
      </LabelAndError>
    </View>
  );
}

/**
 * The arrow's box is as high as the field and wider than the arrow. With sizes of 42 and 28 the
 * margin in styles.back is (28 - 42) / 2 = -7, which takes back the empty 7 before the arrow.
 */
const HEIGHT = fontRatio(42);
const ARROW = fontRatio(28);

/**
 * Order matters where textStyles.body is spread: words sets its colour afterwards, so that the
 * placeholder grey wins over a colour from there. In text, minWidth 0 lets a browser shrink the
 * input below its own default width; without it, a narrow row could push the clear button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // The arrow itself stands on the margin of the page, as in other headers.
  back: { marginLeft: (ARROW - HEIGHT) / 2 },
  field: { flex: 1, marginTop: 0 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    borderWidth: 1,
    borderColor: colorPalette.newLightYellow,
    borderRadius: percentOfWidth(1.1),
    backgroundColor: colorPalette.newLightYellow,
  },
  filledBox: { borderColor: colorPalette.eggPlant, backgroundColor: colorPalette.white },
  searchIcon: {
    width: percentOfHeight(2),
    height: percentOfHeight(2),
    marginHorizontal: percentOfWidth(3),
  },
  blank: { width: percentOfWidth(3) },
  text: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    textAlignVertical: 'center',
    ...textStyles.body,
  },
  words: {
    flex: 1,
    marginRight: percentOfWidth(3),
    ...textStyles.body,
    color: colorPalette.newLightSilver,
  },
  insetText: { paddingHorizontal: 10 },
  clear: { paddingHorizontal: percentOfWidth(3) },
  clearIcon: { width: percentOfHeight(2.5), height: percentOfHeight(2.5) },
});
