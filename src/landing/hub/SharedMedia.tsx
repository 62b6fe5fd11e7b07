/*
 * Draws a strip of media posts for one edition, with a button beneath the hub's other offers, or
 * leaves no trace when there is nothing to draw.
 */
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { MediaPostList } from '@/feed/mediaStrip/MediaPostList';
import { fetchMediaPosts } from '@/feed/mediaStrip/useMediaPostData';
import { useSection } from '@/listings/pages/useSection';

/** What others have photographed and filmed lately. Without it there is nothing. */
export function SharedMedia({ edition }: { edition: string }) {
  const { value: media } = useSection(fetchMediaPosts, { query: edition, canWait: true });
  // No value yet and an empty list end alike: the whole block goes, its top margin included.
  if (!media || media.slugs.length === 0) return null;
  return (
    <View style={styles.block}>
      <MediaPostList small media={media} btnTitle="Share yours" />
    </View>
  );
}

const styles = StyleSheet.create({ block: { marginTop: fontRatio(24) } });
