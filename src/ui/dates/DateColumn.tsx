/*
 * Draws a titled column of numbers that behaves as a group of radio buttons. The owner holds the
 * choice: a press only hands its value to `onChoose`, and the mark moves once a new `chosen` comes
 * back in. The list's height, its rows and its opening scroll offset all derive from the same two
 * constants.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';

interface Props {
  label: string;
  values: readonly number[];
  chosen: number;
  nameOf?: (value: number) => string;
  onChoose: (value: number) => void;
}

/**
 * Each row must be exactly this high, since the scroll offset is counted in whole rows.
 */
const ROW = 44;
/**
 * Odd, so that one row is the middle: with 5, two rows lie above it and two below.
 */
const ROWS_IN_SIGHT = 5;

/** Days, months or years to choose from, with the chosen one in the middle at first. */
export function DateColumn({ label, values, chosen, nameOf = String, onChoose }: Props) {
  const list = useRef<ScrollView>(null);
  // Row 10 gives (10 - 2) * 44 = 352, which puts it third of the five in sight. It runs on layout
  // and not when `chosen` changes, so a press leaves the list where the finger found it.
  const showChosen = () =>
    list.current?.scrollTo({
      y: (values.indexOf(chosen) - Math.floor(ROWS_IN_SIGHT / 2)) * ROW,
      animated: false,
    });

  return (
    <View style={styles.column}>
      <Text style={styles.label}>{label}</Text>
      <ScrollView
        ref={list}
        accessibilityRole="radiogroup"
        accessibilityLabel={label}
        showsVerticalScrollIndicator={false}
        onLayout={showChosen}
        style={styles.list}
      >
        {values.map((value) => {
          const isChosen = value === chosen;
          return (
            <Press
              key={value}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(value)}
              style={styles.row}
            >
              <View style={[styles.face, isChosen && styles.chosenFace]}>
                <Text style={[styles.text, isChosen && styles.chosenText]}>{nameOf(value)}</Text>
              </View>
            </Press>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  label: { ...textStyles.detail, marginBottom: fontRatio(4), textAlign: 'center' },
  list: { height: ROW * ROWS_IN_SIGHT },
  row: { height: ROW, justifyContent: 'center' },
  face: { height: ROW - 8, justifyContent: 'center', borderRadius: (ROW - 8) / 2 },
  chosenFace: { backgroundColor: colorPalette.black },
  text: { ...textStyles.strongBody, textAlign: 'center' },
  chosenText: { color: colorPalette.white },
});
