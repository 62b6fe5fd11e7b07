import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

interface Props {
  title: string;
  /** Goes back; without it there is no arrow. */
  backButton?: () => void;
  rightComponent?: ReactNode;
}

/** A page's title, between a way back and what the page can do. */
export function NewCommonHeader({ title, backButton, rightComponent }: Props) {
  return (
    <View style={styles.row}>
      {backButton && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Go back"
          hitSlop={4}
          style={styles.back}
          onPress={() => backButton()}
        >
          <Image
            source={imageRegistry.customBack}
            style={styles.arrow}
            contentFit="contain"
            contentPosition="left"
          />
        </Pressable>
      )}
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {rightComponent}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: fontRatio(10),
    marginHorizontal: percentOfWidth(5),
  },
  back: {
    width: percentOfWidth(10),
    height: percentOfHeight(6.4),
    alignItems: 'flex-start',
    justifyContent: 'center',
  },
  arrow: { width: percentOfWidth(8), height: percentOfHeight(4) },
  title: {
    flex: 1,
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(24),
    color: colorPalette.darkBlack,
  },
});
