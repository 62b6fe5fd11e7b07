/*
 * Offers the choice between public and private as a drop-down: a box shows the current choice, and
 * a press on it unfolds both options below. The chosen type belongs to the caller; only whether
 * the options show is kept here. Option draws the box as well as the choices, and the dropdown
 * prop tells which of the two it is.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';

/** 1 for everybody, 0 for its owner and people with the link. */
export type ShareType = 0 | 1;

interface Props {
  shareType: ShareType;
  setShareType: (shareType: ShareType) => void;
}

/** Who may see a list. */
export function VisibilityType({ shareType, setShareType }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  // Runs for the type that is already chosen too: the caller is told again and the options close.
  const visibilityChanged = (type: ShareType) => {
    setShareType(type);
    setIsOpen(false);
  };
  // The box on top ignores the type that Option passes to onPress and only opens or closes. In the
  // list, "as const" keeps the literal types 1 and 0; a plain array would widen to number, which
  // doesn't fit ShareType.
  return (
    <View style={styles.stack}>
      <View style={styles.box}>
        <Option type={shareType} dropdown={isOpen} onPress={() => setIsOpen(!isOpen)} />
      </View>
      {isOpen && (
        <View accessibilityRole="radiogroup" style={styles.box}>
          {([1, 0] as const).map((type) => (
            <Option
              key={type}
              type={type}
              isChosen={type === shareType}
              onPress={visibilityChanged}
            />
          ))}
        </View>
      )}
    </View>
  );
}

interface OptionProps {
  type: ShareType;
  onPress: (type: ShareType) => void;
  /** Draws an arrow, up while the options show. */
  dropdown?: boolean;
  /**
   * Set for the choices only. The box on top leaves it undefined, so it has no checked state and
   * no marked background of its own.
   */
  isChosen?: boolean;
}

/**
 * dropdown has three states: undefined for a choice, false for the closed box, true for the open
 * one. That is why it is compared with undefined: a test for truth would take the closed box for a
 * choice, drop its arrow and call it a radio.
 */
function Option({ type, onPress, dropdown, isChosen }: OptionProps) {
  // The type is 1 or 0, so whatever isn't public is drawn as private.
  const [image, title, text] =
    type === 1
      ? [imageRegistry.imgPublic, 'Public', strings.lblPublicListText]
      : [imageRegistry.imgPrivate, 'Private', strings.lblPrivateListText];
  return (
    <Press
      accessibilityRole={dropdown === undefined ? 'radio' : 'button'}
      aria-checked={isChosen}
      aria-expanded={dropdown}
      onPress={() => onPress(type)}
      style={({ pressed }) => [styles.option, (pressed || isChosen) && styles.marked]}
    >
      <Image source={image} style={styles.sign} contentFit="contain" />
      <View style={styles.texts}>
        <Text style={textStyles.label}>{title}</Text>
        <Text style={textStyles.detail}>{text}</Text>
      </View>
      {dropdown !== undefined && (
        <Image
          source={dropdown ? imageRegistry.upArrowBlack : imageRegistry.imgArrowDown}
          style={styles.arrow}
          contentFit="contain"
        />
      )}
    </Press>
  );
}

/**
 * overflow: 'hidden' cuts the background of a marked option to the rounded corners of its box.
 */
const styles = StyleSheet.create({
  stack: { gap: fontRatio(5) },
  box: { overflow: 'hidden', borderWidth: 1, borderColor: colorPalette.silver, borderRadius: 4 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    padding: fontRatio(12),
  },
  marked: { backgroundColor: colorPalette.accent },
  sign: { width: fontRatio(22), height: fontRatio(22) },
  texts: { flex: 1 },
  arrow: { width: fontRatio(14), height: fontRatio(14) },
});
