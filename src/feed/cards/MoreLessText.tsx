import type { ReactNode } from 'react';

import { SeeMoreLessText } from '@/core/text/SeeMoreLessText';

import { postText } from './postText';

interface Props {
  /** A text, or the pieces of `getSmartBold`. */
  children: ReactNode;
  numberOfLines: number;
}

/** What a post says, folded. Give it the post's id as `key`: it remembers whether it was unfolded. */
export const MoreLessText = ({ children, numberOfLines }: Props) => (
  <SeeMoreLessText lines={numberOfLines} style={postText}>
    {children}
  </SeeMoreLessText>
);
