/*
 * Shows a modal sheet that rises from the bottom over a dimmed page, with a gradient, a sample of
 * the track button and the slides. It keeps no state of its own: closeCoachmark has to make the
 * caller stop rendering it. The slides restart their time after a swipe.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
import { ModalLayer } from '@/ui/popups/ModalLayer';

import { CoachmarkSlides } from './CoachmarkSlides';
import { NavigationButton } from './NavigationButton';

/** Says what tracking restaurants is good for. Only its button closes it: nobody misses it by chance. */
export function TrackRestaurantCoachMark({ closeCoachmark }: { closeCoachmark: () => void }) {
  // The layer's onClose is deliberately empty, so a request to close that comes from the layer has
  // no effect. The NavigationButton sits in no pressable and is a picture here.
  return (
    <ModalLayer animationType="fade" onClose={() => {}}>
      <View style={styles.backdrop}>
        <View style={styles.sheet}>
          <LinearGradient
            colors={[colorPalette.newYellow, colorPalette.white]}
            locations={[0, 0.5]}
            style={[StyleSheet.absoluteFill, styles.ground]}
          />
          {/* Before the slides, so that a browser gives it the focus. */}
          <IconButton
            label="Close"
            icon={imageRegistry.imgRoundClose}
            size={CLOSE}
            style={styles.close}
            onPress={closeCoachmark}
          />
          <View style={styles.button}>
            <NavigationButton
              showNewTag
              next={false}
              image={imageRegistry.trackRestaurantIcon}
              label={strings.trackRestaurants}
            />
          </View>
          <CoachmarkSlides startsOver width={percentOfWidth(100)} dotsStyle={styles.dots} />
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * Has to stand above the styles, which read it while the module loads. The component may use it
 * from further up because it reads it only on rendering.
 */
const CLOSE = 30;

/**
 * The close button is lifted by half its size, -30 / 2 = -15, so it straddles the sheet's top
 * edge. The sheet must therefore not clip its content, and the rounded corners belong to the
 * gradient. The dots take the height that is left under the slides.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: { alignItems: 'center', height: percentOfHeight(75), paddingTop: percentOfHeight(5) },
  ground: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  button: { marginBottom: percentOfHeight(3) },
  dots: { flex: 1, justifyContent: 'center' },
  close: {
    position: 'absolute',
    top: -CLOSE / 2,
    right: percentOfWidth(5),
    borderRadius: CLOSE / 2,
    backgroundColor: colorPalette.pureWhite,
  },
});
