/*
 * Keeps a question as a draft and takes it through sending. A press first searches for similar
 * questions: if some come back, the app moves to a screen that gets them, and if none do, the
 * question is posted at once. An `isConfirmed` param on the route posts without another search.
 * Both ways pass through one gate, which turns away a second run and hands the first an abort
 * signal; that signal later decides whether the screen may still complain or navigate.
 */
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

import { useDraft } from '../useDraft';
import { findSimilarQuestions, postQuestion } from './api';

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
  const draft = useDraft({
    key: 'question',
    type: 'question',
    text: searchData.slice(0, MAX_LENGTH),
    isNew: searchData !== '',
  });
  const { piece, content, setContent, isTouched, isOut } = draft;
  const stays = useUnsaved(isTouched && !isOut, piece.drop);
  const [isSending, setIsSending] = useState(false);
  // A ref changes at once, whereas `isSending` only changes with the next render, so a quick
  // second press could slip past the state alone.
  const inFlight = useRef(false);
  const visit = useLatestOnly();

  // An empty search text leaves what is written alone; another one replaces it, cut to 250
  // characters.
  const beginAnew = useEffectEvent(() => {
    if (searchData) setContent(searchData.slice(0, MAX_LENGTH));
  });
  useEffect(() => beginAnew(), [searchData]);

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
    // Spaces at the ends don't count: nine letters with padding are refused, ten pass.
    if (content.trim().length < MIN_LENGTH) {
      complain(strings.errMessageMinChar);
      return;
    }
    void combinedEvents('create_post_button_clicked');
    const body = await draft.getBody();
    if (!(await stays())) return;
    const asked = await postQuestion(draft, body);
    if (!asked.isPosted) {
      if (!signal.aborted) complain(asked.message);
      return;
    }
    const { question } = asked;
    // An aborted signal stops only the move away: the question is posted by now, so its event
    // below still goes out.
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
    if (signal.aborted || !(await stays()) || !navigation.isFocused()) return;
    // Null means the search failed, an empty list that nothing is similar; only the latter goes on
    // to post.
    if (!feeds) return complain(strings.lblSomethingWent);
    // Called directly, since this run still holds the gate and a nested `once` would return
    // without posting.
    if (feeds.length === 0) return submitPostOnFeed(signal);
    void combinedEvents('question_typed', {
      Post_title: content,
      Suggested_question_count: feeds.length,
    });
    navigation.navigate('PastFavouritesRecco', { feeds });
  }

  const confirm = useEffectEvent(() => {
    // Cleared so that a later `true` is a change again and sets off the effect below.
    navigation.setParams({ isConfirmed: undefined });
    void once(submitPostOnFeed);
  });
  useEffect(() => {
    if (isConfirmed) confirm();
  }, [isConfirmed]);

  return {
    editor: { content, setContent, registerNewMerchant: draft.registerNewMerchant },
    isSending,
    post: () => once(checkIfSimilarFeeds),
  };
}
