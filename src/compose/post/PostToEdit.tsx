import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FeedPost } from '@/core/store/socialTypes';
import { fetchPost } from '@/feed/fetchPost';
import { postOf } from '@/feed/postRecords';
import { Gone } from '@/ui/frame/Gone';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { FullScreenLoader } from '@/ui/loader/FullScreenLoader';

interface Props {
  slug: string;
  onLeave: () => void;
  /** Draws the post as it was when the page was opened. */
  children: (post: FeedPost) => ReactNode;
}

/**
 * A post that is to be changed, as the backend has it: another device may have changed it since it was read
 * here. Without an answer that has to do.
 */
export function PostToEdit({ slug, onLeave, children }: Props) {
  const [post, setPost] = useState<FeedPost | 'gone' | 'unknown' | null>(null);

  useEffect(() => {
    if (post) return;
    const call = new AbortController();
    void fetchPost(slug, call.signal).then((found) => {
      if (!call.signal.aborted) setPost(found === 'gone' ? 'gone' : (postOf(slug) ?? 'unknown'));
    });
    return () => call.abort();
  }, [slug, post]);

  if (post && typeof post === 'object') return children(post);
  return (
    <Page>
      <NewCommonHeader title="" backButton={onLeave} />
      <View style={styles.rest}>
        {post === 'gone' && <Gone title="This post is gone." onLeave={onLeave} />}
        {post === 'unknown' && <LoadFailure onRetry={() => setPost(null)} />}
        <FullScreenLoader isLoading={!post} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ rest: { flex: 1 } });
