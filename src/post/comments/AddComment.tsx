/*
 * Draws the composer: a field with restaurant suggestions, lines that tell what is being answered
 * or edited and which other draft is unsent, and the button that sends. The draft and its sending
 * live in `writing`, which comes from outside, so typed text goes out through `composer.write` and
 * returns as `draft.text`. Only the button's first press and the last focus request seen are kept
 * here.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { MentionInput } from '@/compose/mentions/MentionInput';
import type { MentionSuggestion } from '@/compose/mentions/types';
import { useMentionField } from '@/compose/mentions/useMentionField';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { shownText } from '@/core/text/typing';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { useAnnounced } from '@/ui/frame/useAnnounced';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

import { CommentSuggestions } from './CommentSuggestions';
import type { Draft } from './composer';
import { mayNameAnother } from './restaurantLimit';
import type { Writing } from './useWriting';

interface Props {
  /** Of `useCommentsFromFeed`. */
  writing: Writing;
  placeholder: string;
  /** Tells that recommendations earn tokens. */
  shouldShowTokensBanner?: boolean;
}

/**
 * Limits the field and stands in the counter, so that both agree.
 */
const MAX_LENGTH = 1000;
const SENDING = 'Sending…';

function aimOf({ replyTo, editing }: Draft): string | null {
  if (editing) return replyTo ? 'Editing Reply Comment' : 'Editing Comment';
  if (!replyTo) return null;
  const { name = replyTo.user_name ?? '', username } = replyTo.user_data ?? {};
  return `Replying to ${name}${username ? ` @${username}` : ''}`;
}

/** Where comments, replies and their edits are written, below the list. */
export function AddComment({ writing, placeholder, shouldShowTokensBanner = false }: Props) {
  const { draft, composer, underWay, other, send, focusRequests } = writing;
  const { text } = draft;
  const [wasPressed, setWasPressed] = useState(false);
  // The last count that was acted on. It starts at the present one, so that requests from before
  // mounting are left to `useFocusOnceShown`.
  const [focused, setFocused] = useState(focusRequests);
  const field = useMentionField({ value: text, onChange: composer.write, maxLength: MAX_LENGTH });
  useFocusOnceShown(() => {
    if (focusRequests > 0) field.focus();
  });
  // Storing the count makes the comparison false on the next render; otherwise one request would
  // set state without end.
  if (focusRequests !== focused) {
    setFocused(focusRequests);
    field.focus();
  }

  function pick(restaurant: MentionSuggestion): void {
    // The limit is checked on the text as it stands, before the new mention is in it.
    if (!mayNameAnother(text)) return;
    // A place is resolved for the draft only once the field reports that it took the mention.
    if (field.pick(restaurant) && restaurant.isGPlace) {
      draft.places.resolve(restaurant);
    }
  }

  const aim = aimOf(draft);
  const isSending = underWay.length > 0;
  useAnnounced(isSending ? SENDING : null);
  // The promise of tokens gives way while a comment is sent, since `SENDING` stands in the same
  // line.
  const promisesTokens = shouldShowTokensBanner && !isSending;
  // The button looks ready until its first press. From then on it is disabled whenever the text is
  // blank, for as long as the composer is mounted.
  const isDisabled = wasPressed && !text.trim();
  // Hints go only when the phone is turned and a mention is open. Upright they stay beside the
  // suggestions, and a turned phone gets them back when the mention ends.
  const { isTurned } = useRoom();
  // Between a turned phone's keyboard and the page's header, restaurants need all that the field leaves.
  const hasHints = !isTurned || !field.keyword;
  return (
    <View style={styles.composer}>
      {field.keyword && <CommentSuggestions keyword={field.keyword.word} onPick={pick} />}
      {shouldShowTokensBanner && hasHints && (
        <TokensBanner message="Help a friend to discover their next fav & earn tokens." />
      )}
      {other !== null && (
        <View style={styles.aim}>
          <Text style={styles.aimText} numberOfLines={1}>
            {`Not sent yet: ${shownText(other)}`}
          </Text>
          <Press hitSlop={14} onPress={composer.turnToOther}>
            <Text style={textStyles.link}>Show</Text>
          </Press>
        </View>
      )}
      {aim && (
        <View style={styles.aim}>
          <Text style={styles.aimText} numberOfLines={1}>
            {aim}
          </Text>
          <IconButton
            label="Cancel"
            icon={imageRegistry.imgClose}
            size={fontRatio(14)}
            onPress={() => composer.clear()}
          />
        </View>
      )}
      <View style={styles.box}>
        <View style={styles.field}>
          <MentionInput
            field={field}
            placeholder={placeholder}
            style={styles.text}
            maxHeight={percentOfHeight(20)}
          />
        </View>
        <Press
          disabled={isDisabled}
          onPress={() => {
            // The first press can come with blank text, as nothing disables the button before it;
            // what becomes of that is up to `send`.
            void send();
            setWasPressed(true);
          }}
          style={styles.send}
        >
          <Text style={[styles.sendText, isDisabled && styles.disabled]}>
            {draft.editing ? 'UPDATE' : 'POST'}
          </Text>
        </Press>
      </View>
      <View style={[styles.foot, !hasHints && styles.unseen]}>
        <Text style={styles.hint}>
          {isSending ? SENDING : strings.lblTagMerchantListPost}
          {promisesTokens && ' and earn '}
        </Text>
        {promisesTokens && (
          <>
            <Image source={imageRegistry.coinIcon} contentFit="contain" style={styles.coin} />
            <Text style={styles.hint}> tokens</Text>
          </>
        )}
        <Text style={[styles.hint, styles.count]}>{`${text.length}/${MAX_LENGTH}`}</Text>
      </View>
    </View>
  );
}

/**
 * The button is 44 high for the finger, but its margins of -2 make it take 44 - 4 = 40 in the row,
 * the least height of `field`. `unseen` hides the foot without unmounting it, and the automatic
 * margin of `count` pushes the counter to the far end.
 */
const styles = StyleSheet.create({
  composer: {
    gap: fontRatio(6),
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: fontRatio(8),
    borderTopWidth: 1,
    borderTopColor: colorPalette.newLightGrey,
    backgroundColor: colorPalette.pureWhite,
  },
  aim: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(8) },
  aimText: { ...textStyles.detail, flex: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    borderWidth: 1,
    borderColor: colorPalette.cardBorder,
    borderRadius: fontRatio(6),
  },
  /** As high as the button, so that one line stands level with its word. */
  field: { flex: 1, justifyContent: 'center', minHeight: 40 },
  text: { ...textStyles.body, paddingHorizontal: fontRatio(10), paddingVertical: fontRatio(9) },
  send: { minHeight: 44, justifyContent: 'center', marginVertical: -2, paddingHorizontal: 10 },
  sendText: textStyles.link,
  disabled: { color: colorPalette.silver },
  foot: { flexDirection: 'row', alignItems: 'center' },
  unseen: { display: 'none' },
  hint: textStyles.detail,
  coin: { width: fontRatio(12), height: fontRatio(12) },
  count: { marginLeft: 'auto' },
});
