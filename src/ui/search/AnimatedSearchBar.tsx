/*
 * Draws a search bar from two layers: a row of changing hints, and on top of it either one large
 * button or a text field. The field is see-through until there is text or somebody edits, and then
 * gets a white ground that hides the hints. The text belongs to the parent, which gets each change
 * through `onChangeText` and has to pass it back as `value`; only `isEditing` is kept here.
 * Typing, the clear button and the handler from `onEscape` share `change` for this.
 */
import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import {
  Platform,
  StyleSheet,
  Text,
  TextInput,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { coversPage } from '@/platform/keyboard/keyboard';
import { memo } from '@/platform/memo';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';

import { AnimatedText } from './AnimatedText';
import { onEscape } from './onEscape';
import { searchHints } from './searchHints';

interface Props {
  /** The whole bar is one button without a field. */
  isButtonOnly?: boolean;
  renderBack?: boolean;
  /**
   * Also moves the field to the right, so that the icon stays in view while the hints are covered.
   */
  renderSearch?: boolean;
  /**
   * Even then the button is there only while the hints are covered.
   */
  renderClear?: boolean;
  value?: string;
  /** Focuses the field when it is first shown. */
  isFocused?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onChangeText?: (text: string) => void;
  /**
   * Handed to `onEscape` as well, so it isn't bound to the arrow alone.
   */
  onBackPress?: () => void;
  /**
   * Only for a bar that is one button; a field reports through `onSubmitEditing`.
   */
  onSearchPress?: () => void;
  onSubmitEditing?: () => void;
}

/** A search field that shows in turn what can be searched for, until something is typed. */
export const AnimatedSearchBar = memo(function AnimatedSearchBar({
  isButtonOnly = false,
  renderBack = false,
  renderSearch = false,
  renderClear = false,
  value = '',
  isFocused = true,
  containerStyle,
  onChangeText,
  onBackPress,
  onSearchPress,
  onSubmitEditing,
}: Props) {
  // Lets the clear button give the focus back to the field.
  const field = useRef<TextInput>(null);
  // The hints stay in view behind the cursor of an untouched field, and return when it is left.
  const [isEditing, setIsEditing] = useState(false);
  // A focused field with no text leaves the hints in view. Type "p" and delete it: the value is
  // empty again, but `isEditing` keeps them covered until the field is left.
  const isCovered = !isButtonOnly && (value !== '' || isEditing);

  const change = (text: string) => {
    // Set by a change and not by focus, or a field with `isFocused` would cover the hints as soon
    // as it appears.
    setIsEditing(true);
    onChangeText?.(text);
  };

  // The hints come first and the field or button after them, as what comes later is drawn on top
  // and takes the touches. The hints are hidden from screen readers, which get the fixed label
  // instead.
  return (
    <View style={styles.row}>
      {renderBack && (
        <BackArrow size={fontRatio(32)} style={styles.back} onPress={() => onBackPress?.()} />
      )}
      <View style={[styles.box, isCovered && styles.activeBox, containerStyle]}>
        <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.hints}>
          {renderSearch && (
            <Image
              source={imageRegistry.mingCuteSearch}
              style={styles.searchIcon}
              contentFit="contain"
            />
          )}
          <Text style={[styles.text, styles.hint, !renderSearch && styles.spaceBefore]}>
            {'Search for '}
          </Text>
          <AnimatedText strings={searchHints} textStyles={HINT_STYLE} height={fontRatio(18)} />
        </View>
        {isButtonOnly ? (
          <Press
            accessibilityLabel="Search for dishes and restaurants"
            style={StyleSheet.absoluteFill}
            onPress={() => onSearchPress?.()}
          />
        ) : (
          <View
            style={[styles.overlay, renderSearch && styles.besideIcon, isCovered && styles.cover]}
          >
            <TextInput
              ref={field}
              value={value}
              autoFocus={isFocused}
              accessibilityLabel="Search for dishes and restaurants"
              returnKeyType="search"
              blurOnSubmit={coversPage()}
              onChangeText={change}
              onBlur={() => setIsEditing(false)}
              onSubmitEditing={() => onSubmitEditing?.()}
              onKeyPress={onEscape(value, change, onBackPress)}
              style={[styles.text, styles.field, !renderSearch && styles.insetField]}
            />
            {renderClear && isCovered && (
              <IconButton
                label="Clear search"
                icon={imageRegistry.imgClose}
                size={percentOfHeight(2.5)}
                onPress={() => {
                  // A press on the button can take the focus from the field, and its blur ends the
                  // editing.
                  field.current?.focus();
                  // Goes through `change` to set `isEditing` again: the emptied field stays
                  // covered, ready for new text, instead of falling back to the hints.
                  change('');
                }}
                style={styles.clear}
              />
            )}
          </View>
        )}
      </View>
    </View>
  );
});

const HEIGHT = fontRatio(42);
const ICON = fontRatio(24);
/**
 * Stands on both sides of the icon, so the field beside it begins at `ICON` plus twice this, where
 * the hints begin too.
 */
const ICON_MARGIN = percentOfHeight(1.2);

/**
 * Has to come after the sizes above, which it reads as the module loads, and before `HINT_STYLE`,
 * which reads it in turn. The component can stand above them because it reads them only when it
 * renders.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  back: { marginRight: fontRatio(8) },
  box: {
    flex: 1,
    height: HEIGHT,
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colorPalette.newLightYellow,
    borderRadius: percentOfHeight(0.8),
    backgroundColor: colorPalette.newLightYellow,
  },
  activeBox: { borderColor: colorPalette.eggPlant, backgroundColor: colorPalette.pureWhite },
  hints: { flexDirection: 'row', alignItems: 'center' },
  searchIcon: { width: ICON, height: ICON, margin: ICON_MARGIN },
  text: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
  },
  hint: { color: colorPalette.newLightSilver },
  spaceBefore: { marginLeft: percentOfWidth(3) },
  overlay: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
  },
  besideIcon: { left: ICON + 2 * ICON_MARGIN },
  cover: { backgroundColor: colorPalette.pureWhite },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingTop: 6,
    paddingBottom: Platform.OS === 'android' ? 4 : 8,
    paddingHorizontal: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    textAlignVertical: 'center',
    color: colorPalette.black,
  },
  insetField: { paddingHorizontal: 10 },
  clear: { margin: ICON_MARGIN },
});

/** One object for good: the hints redraw only when their text moves on. */
const HINT_STYLE = [styles.text, styles.hint];
