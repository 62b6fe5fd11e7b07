/*
 * Draws a card that urges the person to write one kind of post. The post type picks an image,
 * texts and a button label from a fixed table, and `ProfileZeroState` lays them out. Pressing the
 * button opens a new post of that same type, along with the name of this card as its source.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import type { PostType } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';

import { openNewPost } from '../beginPost';
import { ProfileZeroState } from '../ProfileZeroState';

/**
 * `satisfies` makes the compiler demand an entry for each post type, while `as const` keeps the
 * exact fields of each one: `question` has a heading, the other two a banner about tokens.
 */
const nudges = {
  list: {
    image: imageRegistry.zeroStateProfileList,
    tokenBannerMessage: 'Create your food bucket list, inspire other foodies & earn tokens!',
    label: strings.lblCreateList,
  },
  question: {
    image: imageRegistry.zeroStateProfileRecoo,
    heading: strings.lblAddReccoDes,
    label: strings.lblAskRecos,
  },
  simple_post: {
    image: imageRegistry.zeroStateProfilePost,
    tokenBannerMessage: 'Help others by sharing your food experiences & earn tokens',
    label: strings.lblWritePost,
  },
} as const satisfies Record<PostType, object>;

/** Invites people to write a post of this type. */
export function ProfileZeroStateWrapper({ postType }: { postType: PostType }) {
  const navigation = useNavigation<AppNavigation>();
  // The label is split off because it goes in upper case to `btnText`; what remains is handed on
  // under its own names.
  const { label, ...texts } = nudges[postType];

  return (
    <View style={styles.card}>
      <View style={styles.gap} />
      <ProfileZeroState
        {...texts}
        btnText={label.toUpperCase()}
        onPress={() => openNewPost(navigation, postType, 'Progressive onboarding card')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: percentOfHeight(2), backgroundColor: colorPalette.white },
  gap: {
    height: percentOfHeight(1),
    marginBottom: percentOfHeight(2),
    backgroundColor: colorPalette.ligthGrey,
  },
});
