import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { resetOrderSource } from '@/core/store/orderSourceSlice';
import type { PostType } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { useRoom } from '@/core/tables/room';
import { usePost } from '@/feed/postRecords';
import { Pager } from '@/ui/carousel/Pager';

import { hasMedia } from './hasMedia';
import { CoachMark } from './page/CoachMark';
import { PendingPost } from './page/PendingPost';
import type { PostPageProps } from './types';
import { useHorizontalFeeds } from './useHorizontalFeeds';

interface Props extends ScreenProps<'HorizontalFeed'> {
  pages: Record<PostType, ComponentType<PostPageProps>>;
}

/** Further posts are fetched when there are only so many left to swipe to. */
const PAGES_AHEAD = 2;

/**
 * A post, and further ones of its type to the right of it. Only the page in view and its neighbours
 * are alive: each fetches its comments and may hold a video.
 */
export function HorizontalFeedScreen({ route: { params }, pages }: Props) {
  const { slugs, loadFurther } = useHorizontalFeeds(params);
  const { width } = useRoom();
  const [visible, setVisible] = useState(0);
  const isFocused = useIsFocused();
  const post = usePost(slugs[visible] ?? '');

  useEffect(() => () => void store.dispatch(resetOrderSource()), []);

  const showPage = (position: number) => {
    if (position < 0 || position >= slugs.length) return;
    setVisible(position);
    if (position >= slugs.length - 1 - PAGES_AHEAD) loadFurther();
  };

  return (
    <View style={styles.fill}>
      <Pager width={width} index={visible} onIndexChange={showPage} isHeld={hasMedia(post)}>
        {slugs.map((slug, position) => (
          <View key={slug} style={styles.fill}>
            {Math.abs(position - visible) <= 1 && (
              <LivePage
                slug={slug}
                pages={pages}
                params={params}
                position={position}
                isVisible={isFocused && position === visible}
                turnPage={(direction) => showPage(visible + (direction === 'next' ? 1 : -1))}
              />
            )}
          </View>
        ))}
      </Pager>
      {/* Somebody who has come to write would have it over the composer. */}
      {!params.shouldFocus && <CoachMark postType={params.type} isHeld={!post} />}
    </View>
  );
}

function LivePage({ pages, ...props }: PostPageProps & Pick<Props, 'pages'>) {
  const { slug, params, isVisible } = props;
  const type = usePost(slug)?.post_type;
  if (!type) return <PendingPost slug={slug} type={params.type} isVisible={isVisible} />;
  // Links may name the wrong type.
  const PostPage = pages[type];
  return <PostPage {...props} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
