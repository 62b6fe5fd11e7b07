/*
 * Shows two rows that lead to the saved addresses and the order history. The screen holds no
 * state: a press goes straight to the navigation it was given. Both rows are drawn by Entry, so a
 * change there alters them together.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { ScreenContainer } from '@/ui/frame/ScreenContainer';

/** The account menu. Its other entries come with the pages that they open. */
export default function SideBarScreen({ navigation }: ScreenProps<'SideBar'>) {
  // Entry and styles are constants declared further down. That works because they are read when
  // the screen renders, after the whole module has run; reading them at the top level up here
  // would throw.
  return (
    <ScreenContainer withHeaderShadow title="Account details" withPadding={false}>
      <View style={styles.section}>
        <Text accessibilityRole="header" style={styles.title}>
          FOOD
        </Text>
        <Entry
          icon={imageRegistry.savedAddress}
          label={strings.lblSavedAddress}
          onPress={() => navigation.navigate('SavedAddresses')}
        />
        <Entry
          icon={imageRegistry.orderHistory}
          label={strings.lblOrderHistory}
          onPress={() => navigation.navigate('OrderHistory')}
        />
      </View>
    </ScreenContainer>
  );
}

interface EntryProps {
  /**
   * A bundled image is a number in React Native, so the address of a remote picture doesn't fit
   * here.
   */
  icon: number;
  label: string;
  onPress: () => void;
}

/**
 * The whole row is one button, arrow included. Both images are tinted, which paints their visible
 * pixels in one colour, so an icon of several colours would lose them.
 */
const Entry = ({ icon, label, onPress }: EntryProps) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Image
      source={icon}
      tintColor={colorPalette.eggPlant}
      style={styles.icon}
      contentFit="contain"
    />
    <Text style={styles.label}>{label}</Text>
    <Image
      source={imageRegistry.newRightArrow}
      tintColor={colorPalette.eggPlant}
      style={styles.arrow}
      contentFit="contain"
    />
  </Pressable>
);

/**
 * A row is never lower than 44: where percentOfHeight(6) gives 42 it becomes 44, and 48 stays 48.
 * The label's flex takes the width left over and so pushes the arrow to the far edge. Text styles
 * are spread last and win over a value of the same name above them.
 */
const styles = StyleSheet.create({
  section: {
    paddingTop: fontRatio(16),
    paddingHorizontal: percentOfWidth(5),
    borderBottomWidth: 10,
    borderBottomColor: colorPalette.borderSilver,
  },
  title: {
    ...textStyles.cardTitle,
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Math.max(percentOfHeight(6), 44),
  },
  pressed: { opacity: 0.6 },
  icon: { width: fontRatio(20), height: fontRatio(20) },
  label: {
    flex: 1,
    marginHorizontal: percentOfWidth(3),
    ...textStyles.label,
  },
  arrow: { width: fontRatio(14), height: fontRatio(14) },
});
