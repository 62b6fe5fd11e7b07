import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { useLatestOnly } from '@/core/paging/latestOnly';
import { viewer } from '@/core/session/viewer';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { showToastMessage } from '@/core/util/toast';
import { useUnsaved } from '@/ui/frame/unsaved';

import { findSimilarQuestions, postQuestion } from './api';
import { useNewMerchantRegister } from '../mentions/useNewMerchantRegister';
import { expectUnsent } from '../unsent';

const PAGE = 'question';
export const MAX_LENGTH = 250;
const MIN_LENGTH = 10;
/** Leaves the whole editor in sight. */
const BELOW_EDITOR = percentOfHeight(45);

function complain(message: string): void {
  // Whose session has run out is asked to sign in.
  if (!viewer()) return;
  showToastMessage({
    type: AlertType.Error,
    title: strings.lblAlert,
    message,
    topOffset: BELOW_EDITOR,
  });
}

/**
 * A question while it is written, and its way to the neighbourhood: first to what others have asked
 * before, if there is something like it, then to its own page.
 */
export function useQuestion({ navigation, route }: ScreenProps<'AskRecommendation'>) {
  const { searchData = '', isConfirmed = false } = route.params ?? {};
  const text = useNewMerchantRegister(
    searchData.slice(0, MAX_LENGTH),
    searchData ? undefined : PAGE,
  );
  const { content, setContent, registerNewMerchant, getBody } = text;
  const [begunWith, setBegunWith] = useState(searchData);
  const [isSending, setIsSending] = useState(false);
  /** It gets to the neighbourhood whether or not the writer stays. */
  const [isOut, setIsOut] = useState(false);
  useUnsaved(!isOut && content.trim() !== searchData.slice(0, MAX_LENGTH).trim());
  const inFlight = useRef(false);
  const visit = useLatestOnly();

  if (searchData && searchData !== begunWith) {
    setBegunWith(searchData);
    setContent(searchData.slice(0, MAX_LENGTH));
  }

  /** One thing at a time: a press that comes meanwhile counts for nothing. */
  async function once(work: (signal: AbortSignal) => Promise<void>): Promise<void> {
    if (inFlight.current) return;
    inFlight.current = true;
    setIsSending(true);
    await work(visit.next()).finally(() => {
      inFlight.current = false;
      setIsSending(false);
    });
  }

  /** Takes this screen's place also below others, and moves nobody who has gone on to them. */
  const leave = (slug: string | undefined) =>
    navigation.dispatch({
      ...(slug
        ? StackActions.replace('HorizontalFeed', { type: 'question', slug })
        : StackActions.pop()),
      source: route.key,
      target: navigation.getState().key,
    });

  async function submitPostOnFeed(signal: AbortSignal): Promise<void> {
    if (content.trim().length < MIN_LENGTH) {
      complain(strings.errMessageMinChar);
      return;
    }
    void combinedEvents('create_post_button_clicked');
    const body = await getBody();
    // Who has left meanwhile was told that it is lost.
    if (signal.aborted) return;
    setIsOut(true);
    const keep = expectUnsent(PAGE);
    const asked = await postQuestion(body);
    if (!asked.isPosted) {
      setIsOut(false);
      if (signal.aborted) keep(text);
      else complain(asked.message);
      return;
    }
    const { question } = asked;
    if (!signal.aborted) leave(question?.slug);
    if (!question) return;
    void combinedEvents('question_posted', {
      Post_title: question.body,
      Post_ID: question.id,
      Visibility: 'Public',
      Post_tags: question.tag_names.join(', '),
    });
  }

  async function checkIfSimilarFeeds(signal: AbortSignal): Promise<void> {
    const feeds = await findSimilarQuestions(content, signal);
    if (signal.aborted || !navigation.isFocused()) return;
    if (!feeds) return complain(strings.lblSomethingWent);
    if (feeds.length === 0) return submitPostOnFeed(signal);
    void combinedEvents('question_typed', {
      Post_title: content,
      Suggested_question_count: feeds.length,
    });
    navigation.navigate('PastFavouritesRecco', { feeds });
  }

  const confirm = useEffectEvent(() => {
    navigation.setParams({ isConfirmed: undefined });
    void once(submitPostOnFeed);
  });
  useEffect(() => {
    if (isConfirmed) confirm();
  }, [isConfirmed]);

  return {
    editor: { content, setContent, registerNewMerchant },
    isSending,
    post: () => once(checkIfSimilarFeeds),
  };
}
