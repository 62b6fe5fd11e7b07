/*
 * Draws the top of a page: the back button, a banner about tokens if asked for, then the title and
 * the description. The texts and the press handler come from the screen, and nothing is kept here.
 * It is wrapped in a fragment, so its two blocks become direct children of whatever container the
 * screen puts them in.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { BackButton } from '@/ui/buttons/BackButton';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

interface Props {
  /** Goes back. */
  onPress: () => void;
  title: string;
  description: string;
  /**
   * The naming step turns it on, the settings step leaves it out.
   */
  shouldShowTokensBanner?: boolean;
}

/** Tells what a step in the making of a list is about. */
export const Header = ({ onPress, title, description, shouldShowTokensBanner = false }: Props) => (
  <>
    <View style={styles.back}>
      <BackButton color={colorPalette.pureWhite} onPress={onPress} />
    </View>
    <View style={styles.texts}>
      {shouldShowTokensBanner && (
        <View style={styles.banner}>
          <TokensBanner
            withFullWidth
            message="Create public lists and earn tokens when people like them!"
          />
        </View>
      )}
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.description}>{description}</Text>
    </View>
  </>
);

/**
 * In title and description the shared text style is spread first, because later keys win: the
 * title gets its size of fontRatio(28) whatever pageTitle says.
 */
const styles = StyleSheet.create({
  // The arrow stands at the page's margin, its square reaches over it.
  back: { paddingVertical: fontRatio(8), paddingHorizontal: percentOfWidth(3) },
  texts: { paddingHorizontal: percentOfWidth(5) },
  banner: { marginBottom: fontRatio(16) },
  title: { ...textStyles.pageTitle, fontSize: fontRatio(28), lineHeight: fontRatio(34) },
  description: { ...textStyles.body, marginTop: fontRatio(6), color: colorPalette.slate },
});
