import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { SeeMoreLessText } from '@/core/text/SeeMoreLessText';

import { postText } from './postText';

interface Props {
  /** A text, or the pieces of `getSmartBold`. */
  children: ReactNode;
  numberOfLines: number;
  /** As it is stored. Most are so short that nobody has to measure them. */
  stored?: string;
}

/** So many characters fit on a line even if all of them are wide. */
const LINE = 25;

/** Whether a text needs no folding. Names of restaurants may be longer than what stands for them. */
const surelyFits = (stored: string, lines: number): boolean =>
  !stored.includes('<') &&
  stored.split('\n').reduce((sum, line) => sum + Math.max(1, Math.ceil(line.length / LINE)), 0) <=
    lines;

/** What a post says, folded. Give it the post's id as `key`: it remembers whether it was unfolded. */
export const MoreLessText = ({ children, numberOfLines, stored }: Props) =>
  stored !== undefined && surelyFits(stored, numberOfLines) ? (
    <Text style={postText}>{children}</Text>
  ) : (
    <SeeMoreLessText lines={numberOfLines} style={postText}>
      {children}
    </SeeMoreLessText>
  );
