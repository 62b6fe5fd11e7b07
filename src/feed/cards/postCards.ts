import { FeedItem } from './FeedItem';
import { FeedPostItem } from './FeedPostItem';
import { ListItem } from './ListItem';

/** The card of each type of post. */
export const postCards = {
  simple_post: FeedPostItem,
  question: FeedItem,
  list: ListItem,
};
