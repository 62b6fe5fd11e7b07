import type { ScreenProps } from '@/core/navigation/screens';
import { HorizontalFeedScreen } from '@/post/HorizontalFeedScreen';
import { ComingSoon } from '@/ui/frame/ComingSoon';

/** The page of each type of post. Lists are built on posts, so only here both are known. */
const pages = { simple_post: ComingSoon, question: ComingSoon, list: ComingSoon };

export default function PostPager(props: ScreenProps<'HorizontalFeed'>) {
  return <HorizontalFeedScreen {...props} pages={pages} />;
}
