import { useEffect, useState, type ReactNode } from 'react';

import type { FeedPost } from '@/core/store/socialTypes';
import { fetchPost } from '@/feed/fetchPost';
import { postOf } from '@/feed/postRecords';
import { DeferRender } from '@/ui/frame/DeferRender';
import { Gone } from '@/ui/frame/Gone';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { Page } from '@/ui/frame/Page';
import { FullScreenLoader } from '@/ui/loader/FullScreenLoader';

import { ComposerTop } from '../ComposerTop';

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
      <ComposerTop />
      {post === 'gone' && <Gone title="This post is gone." onLeave={onLeave} />}
      {post === 'unknown' && <LoadFailure onRetry={() => setPost(null)} />}
      {!post && (
        <DeferRender>
          <FullScreenLoader />
        </DeferRender>
      )}
    </Page>
  );
}
