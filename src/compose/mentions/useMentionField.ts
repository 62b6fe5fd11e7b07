import { useState } from 'react';

import type { Mention } from '@/core/text/mentions';
import {
  applyTyping,
  insertMention,
  keywordAt,
  shownText,
  type Triggers,
  type Typed,
} from '@/core/text/typing';

interface Options {
  /** With mentions as `@[Bademiya](12)`. */
  value: string;
  onChange: (value: string) => void;
  /** Counts the text with the markup of its mentions. */
  maxLength?: number;
  triggers?: Triggers;
}

const RESTAURANTS_ONLY: Triggers = { '@': 5 };

/**
 * A text with mentions while it is written:
 *
 *     const field = useMentionField({ value, onChange, maxLength: 1000 });
 *     <MentionInput field={field} placeholder="…" />
 *     {field.keyword && <Suggestions keyword={field.keyword.word} onPick={field.pick} />}
 */
export function useMentionField({
  value,
  onChange,
  maxLength = 1000,
  triggers = RESTAURANTS_ONLY,
}: Options) {
  const [moveTo, setMoveTo] = useState<{ position: number } | null>(null);
  const [caret, setCaret] = useState<number | null>(null);
  const [written, setWritten] = useState(value);
  // The owner has set another text: nobody is typing a mention in it.
  if (value !== written) {
    setWritten(value);
    setCaret(null);
  }

  const keyword = caret === null ? null : keywordAt(value, caret, triggers);

  function take({ text, caret: position }: Typed): void {
    setWritten(text);
    setCaret(position);
    onChange(text);
  }

  return {
    moveTo,
    value,
    /** What is being looked for, and with which sign; null while nobody types a mention. */
    keyword,
    /**
     * How many characters fit into the field: its mentions need more room than they show. It may hold more
     * than can be typed, as a review that becomes a post: then nothing can be added, only taken out.
     */
    room: Math.max(maxLength - value.length, 0) + shownText(value).length,
    isFull: value.length >= maxLength,
    setCaret,
    /** Puts the cursor behind the text. */
    focus() {
      const { length: position } = shownText(value);
      setMoveTo({ position });
      // It may begin with the sign alone, to be followed by a name.
      if (keywordAt(value, position, triggers)?.word === '') setCaret(position);
    },
    type(field: string) {
      const typed = applyTyping(value, field);
      // Somebody has typed the markup of a mention by hand.
      if (shownText(typed.text) !== field) setMoveTo({ position: typed.caret });
      take(typed);
    },
    /** Puts a mention in place of the keyword. False when there is no room for it. */
    pick(mention: Pick<Mention, 'id' | 'name'>): boolean {
      if (!keyword) return false;
      const typed = insertMention(value, keyword, mention);
      if (typed.text.length > maxLength) return false;
      setMoveTo({ position: typed.caret });
      take(typed);
      return true;
    },
  };
}

export type MentionField = ReturnType<typeof useMentionField>;
