/*
 * Turns typed text into place suggestions, and a chosen suggestion into a point on the map. The
 * text is stored at once, while the question to the backend waits for the typing to rest; the
 * answer is kept together with the text it belongs to. Each answer leaves a session token that
 * goes along with the next search or opening. Searches and openings have a guard each, so that a
 * reply overtaken by a newer request is dropped, while typing on does not cancel an opening.
 */
import { useRef, useState } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { useDebounce } from '@/core/util/debounce';
import { showToastMessage } from '@/core/util/toast';
import { isSameWord } from '@/ui/search/isSameWord';

import { fetchPlace, suggestPlaces } from '../api';
import { ENGLISH_ONLY, isEnglishText } from '../detection/englishText';
import type { PlaceLocation, PlacePrediction } from '../types';

interface Options {
  /** How long the typing must rest. */
  pauseMs: number;
  /** The backend answered to this text. */
  onAnswer?: (text: string) => void;
  /** Where the chosen place lies. */
  onPlace: (place: PlaceLocation) => void;
}

interface Answer {
  /** What was asked for. */
  text: string;
  predictions: PlacePrediction[];
  /** Why there is nothing to show after a search. */
  apology: string;
}

const NO_ANSWER: Answer = { text: '', predictions: [], apology: '' };

/** Finds places by what is typed. Only the latest question counts, for texts as for places. */
export function usePlaceSearch({ pauseMs, onAnswer, onPlace }: Options) {
  const [text, setText] = useState('');
  const [answer, setAnswer] = useState(NO_ANSWER);
  const [isOpening, setOpening] = useState(false);
  // A ref, because a new token needs no redraw, and a lookup or opening that starts later must
  // read the latest one.
  const sessionToken = useRef<string | null>(null);
  const searches = useLatestOnly();
  const openings = useLatestOnly();

  const isSearchable = (input: string) => input.trim() !== '' && isEnglishText(input);

  const lookUp = useDebounce(async (input: string) => {
    if (!isSearchable(input)) return;
    const signal = searches.next();
    const found = await suggestPlaces(input, sessionToken.current, { signal });
    // An overtaken reply must touch neither the token nor the answer, which belong to the newer
    // search by now.
    if (signal.aborted) return;
    const { predictions, failure } = found;
    sessionToken.current = found.sessionToken;
    // An empty list counts as an answer too; only a failure is not reported.
    if (failure === undefined) onAnswer?.(input);
    setAnswer({
      text: input,
      predictions,
      apology: predictions.length > 0 ? '' : (failure ?? strings.msgNoPlaceFound),
    });
  }, pauseMs);

  const changeText = (input: string) => {
    setText(input);
    if (!isSearchable(input)) {
      searches.stop();
      setAnswer(NO_ANSWER);
    }
    // Also called for text that can't be searched: it replaces a lookup still waiting in the pause
    // and then ends at the check in `lookUp`. So 'juhu' cleared within the pause sends nothing.
    void lookUp(input);
  };

  const open = async ({ place_id: placeId }: PlacePrediction) => {
    const signal = openings.next();
    setOpening(true);
    const place = await fetchPlace(placeId, sessionToken.current);
    // `isOpening` is left alone here, since the newer opening has set it and will clear it.
    if (signal.aborted) return;
    setOpening(false);
    if (place) onPlace(place);
    else showToastMessage({ type: AlertType.Error, title: strings.msgPlaceNotOpened });
  };

  // While the person types on, the stored answer is for another text and is hidden until the new
  // one arrives.
  const { predictions, apology } = isSameWord(answer.text, text) ? answer : NO_ANSWER;
  return {
    text,
    changeText,
    /** What is wrong with the text. */
    error: isEnglishText(text) ? '' : ENGLISH_ONLY,
    predictions,
    apology,
    open,
    isOpening,
  };
}

export type PlaceSearch = ReturnType<typeof usePlaceSearch>;
