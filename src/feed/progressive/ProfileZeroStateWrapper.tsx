import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import type { PostType } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';

import { ProfileZeroState } from '../ProfileZeroState';

const nudges = {
  list: {
    image: imageRegistry.zeroStateProfileList,
    tokenBannerMessage: 'Create your food bucket list, inspire other foodies & earn tokens!',
    label: strings.lblCreateList,
    event: 'create_list_cta_clicked',
    route: 'NameYourList',
  },
  question: {
    image: imageRegistry.zeroStateProfileRecoo,
    heading: strings.lblAddReccoDes,
    label: strings.lblAskRecos,
    event: 'create_question_cta_clicked',
    route: 'AskRecommendation',
  },
  simple_post: {
    image: imageRegistry.zeroStateProfilePost,
    tokenBannerMessage: 'Help others by sharing your food experiences & earn tokens',
    label: strings.lblWritePost,
    event: 'create_post_cta_clicked',
    route: 'PostMediaScreen',
  },
} as const satisfies Record<PostType, object>;

/** Invites people to write a post of this type. */
export function ProfileZeroStateWrapper({ postType }: { postType: PostType }) {
  const navigation = useNavigation<AppNavigation>();
  const { label, event, route, ...texts } = nudges[postType];

  const openCreateFeedPage = () => {
    void combinedEvents(event, { Source: 'Progressive onboarding card' });
    navigation.navigate(route);
  };

  return (
    <View style={styles.card}>
      <View style={styles.gap} />
      <ProfileZeroState {...texts} btnText={label.toUpperCase()} onPress={openCreateFeedPage} />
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
