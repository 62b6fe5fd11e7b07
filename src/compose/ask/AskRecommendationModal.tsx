/*
 * Shows a popup that explains how to word a question so that it gets good recommendations. It
 * keeps no state: the parent decides whether it is visible, and the same onClose goes to the popup
 * and to its button. The ingredients come from a constant list, drawn as one row each between the
 * fixed texts.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';
import { DashBorder } from '@/ui/widgets/DashBorder';

/**
 * Each icon is a key of imageRegistry and also the React key of its row, so no two entries may
 * share one. The text above the rows speaks of 2 key ingredients, so a third entry needs new
 * wording there.
 */
const INGREDIENTS = [
  { icon: 'imgChef', name: 'Cuisine/Use case', examples: 'Chinese/Date night' },
  { icon: 'imgLocation', name: 'Location', examples: 'Bandra/Mumbai' },
] as const;

interface Props {
  isVisible: boolean;
  /**
   * Closing is only a request: the popup stays until the parent passes isVisible as false.
   */
  onClose: () => void;
}

/** Tells how to ask so that others can answer. */
export function AskRecommendationModal({ isVisible, onClose }: Props) {
  // Returning null unmounts the popup instead of hiding it, so it starts afresh at the next
  // opening.
  if (!isVisible) return null;
  return (
    <BottomPopup onClose={onClose}>
      <View style={styles.heading}>
        <Image source={imageRegistry.reccoProfile} style={styles.picture} contentFit="contain" />
        <Text accessibilityRole="header" style={textStyles.heading}>
          Ask for a recco
        </Text>
      </View>
      <DashBorder />
      <View style={styles.texts}>
        <Text style={textStyles.body}>
          Ask a question and get restaurant recommendations from your fellow foodies.
        </Text>
        <Text style={textStyles.body}>
          Just ensure that you add 2 key ingredients to get the best reccos on Morsle:
        </Text>
        {INGREDIENTS.map(({ icon, name, examples }) => (
          <View key={icon} style={styles.point}>
            <Image source={imageRegistry[icon]} style={styles.icon} contentFit="contain" />
            <Text style={[textStyles.body, styles.pointText]}>
              {name}: {examples}
            </Text>
          </View>
        ))}
        <Text style={textStyles.body}>
          For example, where can I get the best <Text style={styles.strong}>Chinese</Text> in{' '}
          <Text style={styles.strong}>Bandra?</Text>
        </Text>
        <Text style={[textStyles.body, styles.centred]}>Happy exploring!</Text>
      </View>
      <PopupButton noDebounce next label="ASK FOR YOUR FIRST RECCO" onPress={onClose} />
    </BottomPopup>
  );
}

/**
 * pointText has to shrink because text in a row keeps its full width by default in React Native: a
 * long name with its examples would run past the edge instead of wrapping beside the icon.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    marginBottom: fontRatio(12),
  },
  picture: { width: fontRatio(32), height: fontRatio(32) },
  texts: { gap: fontRatio(12), paddingTop: fontRatio(16) },
  point: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(10) },
  pointText: { flexShrink: 1 },
  icon: { width: fontRatio(20), height: fontRatio(20) },
  strong: { fontFamily: fontFamilies.secondaryBold, color: colorPalette.black },
  centred: { textAlign: 'center' },
});
