/*
 * A select for options of any shape: the caller names the field to show and the field that
 * identifies an option. Pressing the field sets isOpen, which mounts a modal layer with the list;
 * choosing an option closes it, remembers the option and reports its key. The selection lives in
 * here, so the parent hears of a change but does not have to pass it back for the label to follow.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { usePopupShown } from '@/core/analytics/usePopupShown';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { ModalLayer } from '@/ui/popups/ModalLayer';

/**
 * Key is a type parameter of its own so that value and onChange get the type of exactly that
 * field. With optionKey "id" and numeric ids, both deal in numbers, and a label in their place
 * does not compile.
 */
interface Props<Option, Key extends keyof Option> {
  /** What is chosen here, for who doesn't see the field. */
  name: string;
  options: readonly Option[];
  /** The field that is shown. */
  optionLabel: keyof Option;
  /** The field that identifies an option. */
  optionKey: Key;
  /** The key of the option that is selected at first. */
  value: Option[Key];
  onChange?: (key: Option[Key]) => void;
  disabled?: boolean;
}

/** A field that opens a list to choose from. */
export function CustomSelect<Option, Key extends keyof Option>({
  name,
  options,
  optionLabel,
  optionKey,
  value,
  onChange,
  disabled = false,
}: Props<Option, Key>) {
  // The value is looked up on the first render alone; a parent that changes it later does not move
  // the selection. To start over with another value, the component has to be mounted anew, for
  // example with a different key. When no option matches, nothing is selected and the label is
  // empty.
  const [selected, setSelected] = useState(() =>
    options.find((option) => option[optionKey] === value),
  );
  const [isOpen, setIsOpen] = useState(false);
  // The type of the shown field is open, so it is turned into text here, as it is for the rows of
  // the list.
  const label = selected ? String(selected[optionLabel]) : '';

  usePopupShown('Country Select', 'Login Screen');

  // Also runs when the option that is already selected is pressed again, so onChange can report
  // the same key twice. Closing by the button or through the layer does not come here and leaves
  // the selection as it was.
  const selectOption = (option: Option) => {
    setIsOpen(false);
    setSelected(option);
    onChange?.(option[optionKey]);
  };

  return (
    <>
      <Press
        accessibilityLabel={`${name} ${label}`}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        style={styles.field}
      >
        <Text style={textStyles.strongBody}>{label}</Text>
        <Image source={imageRegistry.imgArrowDown} style={styles.arrow} contentFit="contain" />
      </Press>
      {isOpen && (
        <ModalLayer animationType="fade" onClose={() => setIsOpen(false)}>
          <View style={styles.backdrop}>
            <View style={styles.list}>
              <View style={styles.bar}>
                <Text accessibilityRole="header" style={textStyles.label}>
                  {strings.lblSelect}
                </Text>
                <IconButton
                  label="Close"
                  icon={imageRegistry.imgClose}
                  size={fontRatio(10)}
                  box={fontRatio(26)}
                  onPress={() => setIsOpen(false)}
                  style={styles.close}
                />
              </View>
              <FlatList
                data={options}
                keyExtractor={(option) => String(option[optionKey])}
                renderItem={({ item }) => (
                  <Press style={styles.option} onPress={() => selectOption(item)}>
                    <Text style={textStyles.strongBody}>{String(item[optionLabel])}</Text>
                  </Press>
                )}
              />
            </View>
          </View>
        </ModalLayer>
      )}
    </>
  );
}

/**
 * Shared by the field, the bar above the list and each option. The lower bound keeps rows large
 * enough to touch in a low window: a share of 36 becomes 44, a share of 54 stays.
 */
const ROW = Math.max(percentOfHeight(6), 44);

const styles = StyleSheet.create({
  field: {
    height: ROW,
    alignItems: 'center',
    justifyContent: 'center',
    paddingRight: fontRatio(10),
    borderWidth: 1,
    borderColor: colorPalette.blackWithOpactity,
    borderRadius: 5,
  },
  arrow: {
    position: 'absolute',
    right: fontRatio(6),
    width: fontRatio(10),
    height: fontRatio(10),
  },
  backdrop: { flex: 1, justifyContent: 'center', backgroundColor: '#00000033' },
  list: {
    height: '50%',
    marginHorizontal: percentOfWidth(5),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
  },
  bar: {
    height: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: percentOfWidth(4),
  },
  close: {
    borderRadius: fontRatio(13),
    backgroundColor: colorPalette.borderSilver,
  },
  option: {
    height: ROW,
    justifyContent: 'center',
    paddingHorizontal: percentOfWidth(4),
    borderBottomWidth: 1,
    borderBottomColor: colorPalette.borderSilver,
  },
});
