/*
 * Shows a welcome sheet with an animation, four short messages and a button. It is up only while
 * the caller asks for it and the screen has focus. Dismissing the sheet and pressing the button do
 * the same thing: they clear the new-user flag in the store. The component keeps no visibility
 * state of its own, so the sheet closes for good only when isVisible turns false.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { setNewUser } from '@/core/store/homeSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TurnedScroll } from '@/ui/frame/TurnedScroll';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

/**
 * The text of a message is its React key too, so no two may be the same. The fourth has no
 * picture, but its Image still takes up the icon's width, which keeps its text in line with the
 * others.
 */
const messages = [
  { imgSrc: imageRegistry.imgPost, messageContent: strings.msgWelcomeOnboard1 },
  { imgSrc: imageRegistry.imgRecco, messageContent: strings.msgWelcomeOnboard2 },
  { imgSrc: imageRegistry.imgList, messageContent: strings.msgWelcomeOnboard3 },
  { imgSrc: undefined, messageContent: strings.msgWelcomeOnboard4 },
];

/** Greets somebody who has just signed up on their first visit of the feed. */
export function WelcomeOnBoard({ isVisible }: { isVisible: boolean }) {
  const dispatch = useAppDispatch();
  // On devices without a bottom inset this is 0, and || then falls back to percentOfWidth(5) as
  // padding.
  const { bottom } = useSafeAreaInsets();
  // A link may have led on to a post, which comes first.
  const isFocused = useIsFocused();
  const markViewed = () => {
    dispatch(setNewUser(false));
  };

  return (
    <SlidingSheet toTheEdge isVisible={isVisible && isFocused} onDismiss={markViewed}>
      <TurnedScroll style={[styles.sheet, { paddingBottom: bottom || percentOfWidth(5) }]}>
        <VectorAnimation source={imageRegistry.coinAnimation} style={styles.coin} />
        <Text accessibilityRole="header" style={textStyles.pageTitle}>
          {strings.lblContactPermissionModalTitle}
        </Text>
        {messages.map((item) => (
          <WelcomeMessage key={item.messageContent} item={item} />
        ))}
        <View style={styles.button}>
          <PrimaryButton next label={strings.lblStartExplore.toUpperCase()} onPress={markViewed} />
        </View>
      </TurnedScroll>
    </SlidingSheet>
  );
}

/**
 * Declared below the component that uses it, which works since it is read only on rendering.
 */
const WelcomeMessage = ({ item }: { item: (typeof messages)[number] }) => (
  <View style={styles.message}>
    <Image source={item.imgSrc} style={styles.icon} contentFit="contain" />
    <Text style={styles.text}>{item.messageContent}</Text>
  </View>
);

/**
 * The flex of text makes long messages wrap beside the icon.
 */
const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colorPalette.pureWhite,
  },
  coin: { width: percentOfHeight(9), height: percentOfHeight(15) },
  message: {
    width: percentOfWidth(85),
    flexDirection: 'row',
    gap: percentOfWidth(3),
    paddingVertical: percentOfHeight(1.5),
  },
  icon: { width: fontRatio(14), height: fontRatio(14), marginTop: fontRatio(2) },
  text: { ...textStyles.body, flex: 1 },
  button: { marginTop: percentOfHeight(3) },
});
