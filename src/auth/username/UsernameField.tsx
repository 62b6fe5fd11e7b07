/*
 * Draws a username input with an "@" at its left and a sign for the check at its right, and keeps
 * room below for the names passed as children. It holds no state: value, message and status come
 * in as props, and typing and leaving the field go out through the callbacks. The "@" and the sign
 * lie on top of the input, whose paddings keep the text clear of them.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { LabelAndError } from '@/ui/inputs/LabelAndError';

import { SUGGESTIONS_HEIGHT } from './UsernameSuggestions';
import type { UsernameVerdict } from './useUsernameCheck';

interface Props {
  /**
   * Without the "@", which is only drawn.
   */
  value: string;
  placeholder: string;
  errorMessage: string | undefined;
  /** What to show at the end of the field; "unchecked" shows nothing. */
  status: UsernameVerdict['status'];
  onChangeText: (text: string) => void;
  onBlur: () => void;
  /** Below the field: names to choose from. */
  children: ReactNode;
}

/** The field for a username, with a sign that tells whether it can be had. */
export function UsernameField({ value, errorMessage, status, children, ...inputProps }: Props) {
  // `inputProps` holds the placeholder and the two callbacks; it is spread first, so that the
  // props written after it win. A "refused" name gets no sign either, and is told apart by its
  // message alone.
  return (
    <View>
      <LabelAndError labelProps={{ labelText: strings.lblUsername }} errorMessage={errorMessage}>
        <View style={styles.frame}>
          <CustomInput
            {...inputProps}
            value={value}
            active={value !== ''}
            accessibilityLabel={strings.lblUsername}
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="off"
            style={styles.input}
          />
          <Text aria-hidden style={styles.at}>
            @
          </Text>
          <View style={styles.sign}>
            {status === 'checking' && (
              <ActivityIndicator size="small" color={colorPalette.silver} />
            )}
            {status === 'free' && (
              <Image
                source={imageRegistry.rightIcon}
                accessibilityLabel="This username is free"
                contentFit="contain"
                style={styles.icon}
              />
            )}
            {status === 'taken' && (
              <Image source={imageRegistry.crossIcon} contentFit="contain" style={styles.icon} />
            )}
          </View>
        </View>
      </LabelAndError>
      <View style={styles.below}>{children}</View>
    </View>
  );
}

/**
 * Also part of the input's right padding, so that a long name ends before the sign. That sits 20
 * from the edge and the padding adds 28 to its width, which leaves a gap of about 8, before
 * scaling.
 */
const ICON = fontRatio(18);

/**
 * `at` and `sign` have no top or bottom, so `justifyContent` of the frame centres them although
 * they are positioned absolutely. With `pointerEvents` at "none", a tap on them still reaches the
 * input.
 */
const styles = StyleSheet.create({
  // Keeps its place, so that nothing moves when the suggestions arrive.
  below: { minHeight: SUGGESTIONS_HEIGHT },
  frame: { justifyContent: 'center' },
  input: { paddingLeft: fontRatio(28), paddingRight: ICON + fontRatio(28) },
  at: {
    position: 'absolute',
    left: fontRatio(10),
    pointerEvents: 'none',
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(15),
    color: colorPalette.silver,
  },
  sign: { position: 'absolute', right: fontRatio(20), width: ICON, pointerEvents: 'none' },
  icon: { width: ICON, height: ICON },
});
