/*
 * Does what a person can do, through the app's own functions, and notes through `wish` what should
 * then be so; room.ts later holds the wishes against the backend. `shows` reads what the app holds
 * at the moment, from which a press knows which way it turns. Presses that wait for an answer show
 * a message when it is a failure, which room.ts takes as the person having been told. `begin` must
 * be called before each story, as the flags outlive one.
 */
import { isFollowed, isLiked, isPinned, hasBeenTo, isSaved } from '@/core/marks/marks';
import { takePiece } from '@/core/outbox/outbox';
import { viewer } from '@/core/session/viewer';
import type { FeedPost, SaveRestaurantTarget } from '@/core/store/socialTypes';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';
import { postOf } from '@/feed/postRecords';
import { toggleLike } from '@/feed/toggleLike';
import { createList, saveSettings } from '@/lists/build/saveSettings';
import { changeDraft, editList, forgetDraft, listDraft } from '@/lists/draft';
import {
  bodyOfDraft,
  draftOfList,
  newDraft,
  withChangesOf,
  withoutRestaurant,
  withRestaurant,
} from '@/lists/draftRules';
import { saveRestaurant } from '@/lists/save/saveRestaurant';
import { savesSettled } from '@/lists/save/saves';
import { sendVisit } from '@/lists/track/sendVisit';
import { updateList, whyUnsaved } from '@/lists/updateList';

import { findEatery } from '../../../sandbox/data/eateries';
import { buttons, shown, type Subjects } from './pages/page';
import { wordHeld } from './pages/wording';
import { NEW_LIST } from './town';

const tell = (message: string) => showToastMessage({ type: AlertType.Error, message });

/**
 * The number must belong to a known eatery; `merchant_id` is undefined where that has no
 * restaurant.
 */
const target = (id: number): SaveRestaurantTarget => {
  const { name, restaurant } = findEatery(id)!;
  return { id, restaurant_id: id, merchant_id: restaurant?.id, name };
};

/** What people press, and what the app shows of it. `wish` notes what they want to be so. */
export function createPresses(subjects: Subjects, wish: (what: string, is: unknown) => void) {
  const { post, question, list, author, comment } = subjects;
  /** Of a new list, whose page stays until it is made. */
  let isMaking = false;
  /** Of a visit, whose page stays until it is told. */
  let isTelling = false;

  /** What the app shows now of what can be wished. */
  function shows(what: string): unknown {
    // The last word as a number: 71001 for `save 71001`. For names without one it is NaN, and
    // those return before it is used.
    const id = Number(what.split(' ').at(-1));
    if (what === 'follow') return isFollowed(author);
    if (what === 'pin') return isPinned(author);
    if (what === 'like') return postOf(post)?.liked_by_user === 1;
    if (what === 'like comment') return isLiked(comment);
    if (what === 'list name') return postOf(list)?.body;
    if (what.startsWith('save')) return isSaved({ restaurant_id: id });
    if (what.startsWith('been to')) return hasBeenTo({ restaurant_id: id });
    // The list must have been read. Whole words are compared, so 7100 isn't found in 71001.
    if (what.startsWith('in list')) return wordHeld(postOf(list)!).split(' ').includes(String(id));
    // Whatever is left is taken for a vote. A restaurant that the question doesn't carry counts as
    // not voted for.
    const voted = postOf(question)?.merchants?.find((one) => one.restaurant_id === id);
    return voted?.user_has_upvoted === 1;
  }

  // The hearts page has to be open and read, no visit may be under way, and a place with a tick
  // has no heart to press.
  const canSave = (id: number) =>
    viewer() !== null &&
    !isTelling &&
    shown.get('hearts')?.hearts !== undefined &&
    !hasBeenTo({ restaurant_id: id });

  return {
    shows,
    begin(): void {
      isMaking = false;
      isTelling = false;
    },

    can: (name: string) => viewer() !== null && buttons.has(name),
    press(name: string): void {
      // `follow (author)` and `follow (people)` both become `follow`, so the latest press on any
      // page sets the one wish.
      const what = name.replace(/ \(.*/, '');
      // Read before the press and again right after it, with no wait between, to see whether the
      // app took it up at once. A follow or pin is wished regardless, as some pages show it only
      // after the answer.
      const before = shows(what);
      void buttons.get(name)!();
      // A press that doesn't count shows nothing either.
      if (shows(what) !== before || what === 'follow' || what === 'pin') wish(what, !before);
      // Who isn't followed isn't pinned either.
      if (what === 'follow') wish('pin', undefined);
    },
    scroll: (name: string) => void buttons.get(name)!(),

    canLike: () => viewer() !== null && postOf(post) !== undefined,
    like(): void {
      // The wish comes first because `shows` has to be read before the like is turned.
      wish('like', !shows('like'));
      void toggleLike(post, { onRefused: (message) => void (message && tell(message)) });
    },

    canSave,
    /** `byMerchant`: from a page that knows nothing but its merchant. */
    save(id: number, withList: boolean, byMerchant: boolean): void {
      const isOn = !shows(`save ${id}`);
      wish(`save ${id}`, isOn);
      // The list goes along only if it has to change. When a place already in the list gets its
      // heart, `in list` is true and so is `isOn`: no list is passed and nothing is wished of it.
      const chosen = withList && shows(`in list ${id}`) !== isOn ? postOf(list) : undefined;
      if (chosen) wish(`in list ${id}`, isOn);
      const { restaurant_id: _, ...merchant } = target(id);
      // As a merchant, the place goes by its merchant number and has no `restaurant_id`, so the
      // eatery must have a restaurant.
      const restaurant = byMerchant ? { ...merchant, id: merchant.merchant_id! } : target(id);
      saveRestaurant({ action: isOn ? 'Save' : 'Unsave', restaurant }, chosen);
    },
    async visit(id: number, withList: boolean): Promise<void> {
      wish(`been to ${id}`, true);
      // Any earlier wish about the heart is withdrawn, since the tick takes its place.
      wish(`save ${id}`, undefined);
      if (withList) wish(`in list ${id}`, true);
      const { id: listId, slug, body: name } = postOf(list) ?? ({} as FeedPost);
      // Set before the first wait, so that `canSave` says no until the answer is there.
      isTelling = true;
      // Its lists are offered once earlier presses have had their answers.
      if (withList) await savesSettled({ restaurant_id: id });
      const { status, message } = await sendVisit(
        { restaurant_id: id, comment: '', rating: 'liked', media_data: [] },
        {
          name: 'It',
          merchant_id: target(id).merchant_id,
          listSave: withList ? { id: listId, slug, name, restaurant: target(id) } : null,
        },
      );
      isTelling = false;
      // After a log out there is nobody to tell.
      if (!status && viewer()) tell(message);
    },

    editList: () => editList(postOf(list)!),
    hasDraft: () => listDraft(list).slug !== undefined,
    pick: (id: number) =>
      changeDraft(list, (draft) =>
        withRestaurant(draft, { restaurant_id: id, name: target(id).name! }),
      ),
    takeOut: (id: number) => changeDraft(list, (draft) => withoutRestaurant(draft, String(id))),
    async confirmList(places: readonly number[]): Promise<void> {
      const draft = listDraft(list);
      for (const id of places) {
        // Only what the person changed is wished. If the draft began with 71001 and now holds
        // 71001 and 71002, just `in list 71002` is noted, and 71001 may be changed elsewhere
        // without a broken wish.
        const [was, is] = [draft.begunWith, draft].map(({ restaurants }) =>
          restaurants.some(({ key }) => key === String(id)),
        );
        if (was !== is) wish(`in list ${id}`, is);
      }
      // The changes are laid over the list that `updateList` hands in, instead of sending the
      // draft as it stands.
      const saved = await updateList(list, (now) =>
        bodyOfDraft(withChangesOf(draftOfList(now), draft)),
      );
      // A draft that couldn't be saved is kept, and can be confirmed again.
      if (saved) forgetDraft(draft);
      else if (viewer()) tell(whyUnsaved(list));
    },
    async rename(body: string): Promise<void> {
      wish('list name', body);
      // All but the name is taken from the list as the app has it now. `isSaved` is the outcome
      // here, not the imported mark.
      const isSaved = await saveSettings(list, { ...draftOfList(postOf(list)!), body });
      if (!isSaved && viewer()) tell(whyUnsaved(list));
    },
    canMakeList: () => !isMaking,
    async makeList(id: number): Promise<void> {
      isMaking = true;
      // One is enough: after a success `isMaking` stays true until `begin`, so a story makes no
      // second list. After a failure it may be tried again.
      wish('new lists', 1);
      const piece = takePiece<null, FeedPost>('new list', () => null);
      // Held until `createList` has answered, whichever way that goes.
      const letGo = piece.hold();
      const draft = withRestaurant(newDraft(NEW_LIST), {
        restaurant_id: id,
        name: target(id).name!,
      });
      const made = await createList(piece, draft);
      letGo();
      // Its page goes once it is made.
      isMaking = made.isMade;
      if (!made.isMade && viewer()) tell(made.message);
    },
  };
}
