/*
 * Draws one row of search results: a picture, and beside it a title above a line of detail.
 * `record_type` decides between two forms. A post shows the icon of its kind and its title with
 * the term marked; a person shows a profile image, a name and a handle. The row holds no state,
 * and a press goes straight to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { PostType } from '@/core/store/socialTypes';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { getSubstringHighlighted } from '@/core/text/highlight';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import type { FeedSearchHit, PostHit } from './hits';

interface Props {
  hit: FeedSearchHit;
  /** What is purple in a title. */
  term: string;
  onPress: () => void;
}

const KINDS: Record<PostType, { icon: () => number; counted: string }> = {
  question: { icon: () => imageRegistry.reccoProfile, counted: strings.lblQuestions },
  list: { icon: () => imageRegistry.listsProfile, counted: strings.lblRestaurants },
  simple_post: { icon: () => imageRegistry.postsProfile, counted: strings.lblRestaurants },
};

/** "4 reccos • 2 days ago" */
function detailOf({
  post_type: type,
  total_recommendations: count,
  format_created_at: age,
}: PostHit) {
  // A count of 0 makes this false rather than "0 reccos", and the next line drops it.
  const counted = count > 0 && `${count} ${KINDS[type].counted.toLowerCase()}`;
  // Leaves out a missing count or an empty age together with its dot, so a post without
  // recommendations shows the age alone, and one with neither an empty line.
  return [counted, age].filter(Boolean).join(' • ');
}

/** A post or a person among what a search has found. */
export function HitRow({ hit, term, onPress }: Props) {
  // TypeScript narrows `hit` through this constant, which holds only as long as `hit` isn't
  // reassigned.
  const isPost = hit.record_type === 'Post';
  return (
    <Press onPress={onPress} style={styles.row}>
      {isPost ? (
        <SmallPicture source={KINDS[hit.post_type].icon()} style={styles.icon} />
      ) : (
        <UserProfileImage name={hit.display_name} url={hit.image_url} size={SIDE} />
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={textStyles.strongBody}>
          {isPost
            ? (getSubstringHighlighted(hit.title, term, fontRatio(12)) ?? hit.title)
            : hit.display_name}
        </Text>
        <Text numberOfLines={1} style={textStyles.detail}>
          {isPost ? detailOf(hit) : `@${hit.username ?? ''}`}
        </Text>
      </View>
    </Press>
  );
}

/**
 * The component reads it only when it renders, but the styles below need it at once, so it has to
 * stand before them.
 */
const SIDE = Math.round(percentOfHeight(4));

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    paddingVertical: fontRatio(7),
    paddingHorizontal: percentOfWidth(5),
  },
  icon: { width: SIDE, height: SIDE },
  texts: { flex: 1 },
});
