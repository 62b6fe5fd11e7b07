import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import type { PostType } from '@/core/store/socialTypes';
import { isRemoved } from '@/feed/postRecords';
import { Gone } from '@/ui/frame/Gone';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { screenStyles } from '@/ui/frame/screenStyles';

import type { PostPageProps } from '../types';
import { useMissingPost } from '../useMissingPost';
import { ListViewSkeleton } from './ListViewSkeleton';
import { PostDetailsLoader } from './PostDetailsLoader';

const NAMES: Record<PostType, string> = { simple_post: 'post', question: 'question', list: 'list' };

interface Props extends Pick<PostPageProps, 'slug' | 'isVisible'> {
  type: PostType;
  /** The page shows what is said about the post, not the post itself. */
  isTalk?: boolean;
}

/**
 * Stands on a page until the post's record is there: links bring nothing but the slug. Who has deleted the
 * post elsewhere is led on past its page.
 */
export function PendingPost({ slug, type, isVisible, isTalk = false }: Props) {
  const navigation = useNavigation();
  const { isGone, hasFailed, retry } = useMissingPost(slug);
  const isDeleted = isRemoved(slug) && navigation.canGoBack();

  useEffect(() => {
    if (isDeleted && isVisible) navigation.goBack();
  }, [isDeleted, isVisible, navigation]);

  const isPending = (!isGone && !hasFailed) || isDeleted;
  if (isPending && type === 'list' && !isTalk) return <ListViewSkeleton />;
  return (
    <Page>
      <NewCommonHeader title="" backButton={() => navigation.goBack()} />
      {isPending ? (
        <View style={screenStyles.spaceHorizontal}>
          <PostDetailsLoader />
        </View>
      ) : isGone ? (
        <Gone title={`This ${NAMES[type]} is gone.`} onLeave={() => navigation.goBack()} />
      ) : (
        <LoadFailure onRetry={retry} />
      )}
    </Page>
  );
}
