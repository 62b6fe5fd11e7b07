import { createChannel } from '@/core/util/channel';

import type { Comment } from '../types';

interface CommentNews {
  id: number;
  /** What has changed, or null once it is deleted. */
  changes: Partial<Comment> | null;
}

/** For pages that show a comment away from its post: tells what becomes of comments and replies there. */
export const commentNews = createChannel<CommentNews>();
