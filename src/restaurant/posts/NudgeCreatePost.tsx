/*
 * Draws a bordered row with a picture, two short texts and a button. It keeps no state: the
 * restaurant's name comes in as a prop, and a press on the button goes straight to the callback.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

interface Props {
  restaurantName: string;
  /**
   * Called on the press without arguments. The card neither checks whether the person may post nor
   * navigates, so the caller has to do both.
   */
  onClickCreatePost: () => void;
}

/** Stands where posts about a restaurant would, if anybody had written one. */
export const NudgeCreatePost = ({ restaurantName, onClickCreatePost }: Props) => (
  <View style={styles.card}>
    <SmallPicture source={imageRegistry.imgPost} style={styles.icon} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={textStyles.strongBody}>
        {strings.lblBeTheFirstToPost}
      </Text>
      <Text numberOfLines={2} style={styles.about}>
        about {restaurantName}
      </Text>
    </View>
    <Press hitSlop={8} style={styles.button} onPress={onClickCreatePost}>
      <Text style={textStyles.link}>{strings.lblCreatePost}</Text>
    </Press>
  </View>
);

/**
 * `texts` has `flex: 1` and so takes the width that icon and button leave: a long name wraps or is
 * cut inside it instead of pushing the button out. In `about` the spread comes first, so the size
 * and line height after it win.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(2),
    marginTop: percentOfHeight(1.5),
    marginHorizontal: percentOfWidth(5),
    padding: percentOfWidth(4),
    borderWidth: 1,
    borderColor: colorPalette.silverWithOpacity,
    borderRadius: fontRatio(6),
  },
  icon: { width: fontRatio(27), height: fontRatio(27) },
  texts: { flex: 1 },
  about: { ...textStyles.detail, fontSize: fontRatio(10), lineHeight: fontRatio(15) },
  button: {
    justifyContent: 'center',
    height: fontRatio(30),
    paddingHorizontal: percentOfWidth(2),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(4),
  },
});
