import type { PostCardProps } from '../types';
import { FeedHeader } from './FeedHeader';

/** Who wrote the post on a card. */
export const CardAuthor = ({ post, actions }: Pick<PostCardProps, 'post' | 'actions'>) => (
  <FeedHeader
    fromList
    profile={post}
    onOpenProfile={() => actions.openAuthor(post)}
    profileID="Post card"
    followSource="Post card"
    postID={post.id}
  />
);
