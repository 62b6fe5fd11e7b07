import type { ScreenProps } from '@/core/navigation/screens';
import { HorizontalFeedScreen } from '@/post/HorizontalFeedScreen';
import { lazyScreen } from '@/ui/frame/lazyScreen';

const SimplePost = lazyScreen(() => import('@/post/simple/PostDetails'));
const Question = lazyScreen(() => import('@/post/question/FeedPostRecommendation'));

const List = lazyScreen(() => import('@/lists/details/MyPostList'));

// Whoever has the pager opens posts.
for (const page of [SimplePost, Question, List]) void page.fetchAhead();

/** The page of each type of post. Lists are built on posts, so only here both are known. */
const pages = { simple_post: SimplePost, question: Question, list: List };

export default function PostPager(props: ScreenProps<'HorizontalFeed'>) {
  return <HorizontalFeedScreen {...props} pages={pages} />;
}
