import { useEver } from '@/ui/frame/useEver';

import { ShareSheet, type ShareProps } from './ShareSheet';

/**
 * The ways to share a post, a profile or a restaurant. Stays mounted beside what it shares:
 *
 *     <FeedShare isShowModal={text !== null} message={text ?? ''} feedData={post} onRequestClose={() => setText(null)} />
 */
export function FeedShare(props: ShareProps) {
  // Every card of a feed has one, and few are ever opened.
  return useEver(props.isShowModal) ? <ShareSheet {...props} /> : null;
}
