/** The order type of a screen, in the backend's word. Nothing uses it. */
export const DELIVERY_TYPE = { 1: 'delivery', 2: 'take_away' } as const;

/** Types of post, as a post's `post_type` names them. */
export const FEED_TYPE = { post: 'simple_post', recco: 'question', list: 'list' } as const;
