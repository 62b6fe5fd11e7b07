import type { Person } from '../../records/people';
import type { Post } from '../../records/posts';

const PAGES = { simple_post: 'posts', question: 'questions', list: 'lists' } as const;

/** Where the product's social website has a post. The host is added on the way out. */
export const pageOfPost = ({ type, slug }: Post): string => `/${PAGES[type]}/${slug}`;

export const pageOfPerson = ({ username, id }: Person): string => `/profiles/${username}-${id}`;
