/*
 * Asks how a restaurant was and offers the entries of `RATING_OPTIONS` as a group of radio
 * buttons. The choice isn't kept here: a press goes out through `onChange`, and the faces change
 * once the parent passes the new `ratingId` back in. What a face does keep for itself is whether
 * its picture has loaded.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import { RATING_OPTIONS, type Verdict } from './ratings';

interface Props {
  /** Without it there is no question above the faces. */
  merchantName: string;
  /**
   * While it is missing, no face is marked and none is faint.
   */
  ratingId?: Verdict;
  /**
   * Called at every press, also on the face that is already chosen. There is no way here to take a
   * choice back.
   */
  onChange: (rating: Verdict) => void;
}

/** Three faces to say how a restaurant was. */
export function RatingSelector({ merchantName, ratingId, onChange }: Props) {
  return (
    <View>
      {!!merchantName && (
        <Text accessibilityRole="header" style={styles.question}>
          How was <Text style={styles.name}>{merchantName}</Text>?
        </Text>
      )}
      <View accessibilityRole="radiogroup" style={styles.faces}>
        {RATING_OPTIONS.map((option) => (
          <Face
            key={option.key}
            option={option}
            isChosen={option.key === ratingId}
            isFaint={!!ratingId && option.key !== ratingId}
            onPress={() => onChange(option.key)}
          />
        ))}
      </View>
    </View>
  );
}

interface FaceProps {
  option: (typeof RATING_OPTIONS)[number];
  isChosen: boolean;
  /**
   * Another face is chosen. Together with `isChosen` this gives three looks: before a choice both
   * are false, and after it one face is chosen and the others are faint.
   */
  isFaint: boolean;
  onPress: () => void;
}

/**
 * One radio button. The frame, the picture and the weight of the label all follow `isChosen`, and
 * the label doubles as the name for screen readers.
 */
function Face({ option, isChosen, isFaint, onPress }: FaceProps) {
  // Never goes back to false, so the spinner shows only until the first picture is there, and not
  // again when a choice swaps the picture.
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <Press
      accessibilityRole="radio"
      accessibilityLabel={option.label}
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.option, isFaint && styles.faint]}
    >
      <View style={[styles.box, isChosen && styles.chosenBox]}>
        <Image
          source={isChosen ? option.imageSelected : option.image}
          onLoad={() => setIsLoaded(true)}
          style={styles.face}
          contentFit="contain"
        />
        {!isLoaded && <ActivityIndicator color={colorPalette.eggPlant} style={styles.spinner} />}
      </View>
      <Text style={[styles.label, isChosen && styles.chosenLabel]}>{option.label}</Text>
    </Press>
  );
}

/**
 * Three options of 26 with two gaps of 4 take 86 percent of the width, which keeps them in one
 * row. The spinner is laid over the picture, so the box doesn't move when it goes.
 */
const styles = StyleSheet.create({
  question: { ...textStyles.heading, textAlign: 'center' },
  name: { color: colorPalette.eggPlant },
  faces: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: percentOfWidth(4),
    marginTop: fontRatio(20),
  },
  option: { width: percentOfWidth(26), alignItems: 'center' },
  faint: { opacity: 0.5 },
  box: {
    width: percentOfWidth(22),
    height: percentOfWidth(22),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colorPalette.newLightGrey,
    borderRadius: percentOfWidth(4),
    backgroundColor: colorPalette.pureWhite,
  },
  chosenBox: { borderColor: colorPalette.eggPlant, backgroundColor: colorPalette.accent },
  face: { width: percentOfWidth(14), height: percentOfWidth(14) },
  spinner: StyleSheet.absoluteFill,
  label: { ...textStyles.body, marginTop: fontRatio(8), textAlign: 'center' },
  chosenLabel: { fontFamily: fontFamilies.secondarySemiBold },
});
