import type { ListDish, MentionsData } from '@/core/text/mentions';
import type { CommunityDetail } from '@/restaurant/types';

import type { PostMedia, PostSeed } from '../data/postSeed';
import type { Sent } from '../sent';

/** A simple post, question or list. */
export interface Post extends Omit<PostSeed, 'hoursOld' | 'list'> {
  /** Epoch milliseconds of the sandbox's clock. */
  at: number;
  /** People with an account who like it. `likes` counts the neighbours. */
  likedBy: number[];
  /** Of a question, in the order in which they were named. */
  recommendations: Recommendation[];
  isPublic: boolean;
  isPinned: boolean;
  /** The moderators took it down. */
  isRejected: boolean;
  /** Null unless it is one. `restaurants` has what it gathers. */
  list: ListDetails | null;
}

/** What a list says about its restaurants, by their numbers. */
export interface ListDetails {
  description: string;
  /** They stay when the app saves the list without them. */
  notes: Map<number, ListNote>;
  /** They don't: the app sends back what it got. */
  dishes: Map<number, Sent<ListDish>[]>;
  /** Tags that the app sent along, by key; lost as easily. */
  tags: Sent<MentionsData>['Tag'];
}

/** One that isn't in the menu. */
export interface CustomDish {
  id: number;
  name: string;
}

export interface ListNote {
  id: number;
  body: string;
}

/** A restaurant that answers to a question name. */
export interface Recommendation {
  id: number;
  /** Of the place to eat. */
  restaurantId: number;
  /** Of neighbours. */
  votes: number;
  /** People with an account. */
  votedBy: number[];
}

/** Under a post, or an answer to a question, or a reply to either. */
export interface Comment {
  id: number;
  post: Post;
  /** What it replies to. */
  parent: Comment | null;
  author: number;
  /** Marked up as posts are. */
  body: string;
  /** Epoch milliseconds. */
  at: number;
  media: PostMedia[];
  /** Of neighbours. */
  likes: number;
  likedBy: number[];
  /** Oldest first. */
  replies: Comment[];
}

/** What people have added to the page of a place to eat. */
export interface Additions {
  /** The first of each kind is the one that shows. */
  details: Sent<CommunityDetail>[];
  /** The latest first. */
  media: { author: number; at: number; file: PostMedia }[];
}
