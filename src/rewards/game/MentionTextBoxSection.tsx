/*
 * Lets the player answer a question in free text that tags restaurants, then sends or drops that
 * answer. The draft is held by a piece kept under the question's slug, not in state of this
 * component: an edit goes from the mention field into `piece.write`, and the piece's content is
 * what the box draws. A keyword being typed opens suggestions, and a picked one goes back through
 * the field. CONFIRM hands the piece to the caller and shows the message that may come back; SKIP
 * and the cross drop it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { isSignedIn } from '@/auth/socialGate';
import { MentionInput } from '@/compose/mentions/MentionInput';
import { SuggestionsList } from '@/compose/mentions/SuggestionsList';
import type { MentionSuggestion } from '@/compose/mentions/types';
import { useMentionField } from '@/compose/mentions/useMentionField';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { usePiece } from '@/core/outbox/usePiece';
import { colorPalette } from '@/core/tables/colors';
import { AlertType } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { showToastMessage } from '@/core/util/toast';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { fetchOwnComments } from '@/post/comments/api';
import { beginDraft, keyUnder, type CommentPiece, type Draft } from '@/post/comments/composer';
import type { Comment } from '@/post/types';
import { IconButton } from '@/ui/buttons/IconButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { PrimaryButtonOutline } from '@/ui/buttons/PrimaryButtonOutline';
import { useUnsaved } from '@/ui/frame/unsaved';
import { useIsHere } from '@/ui/frame/useIsHere';
import { UserProfileImage } from '@/ui/images/UserProfileImage';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

import type { Player } from './types';

/**
 * Both the limit given to the field and the number in the counter, which turns red at exactly this
 * length: 999 is still plain.
 */
const MAX_LENGTH = 1000;
const FACE = fontRatio(44);
/**
 * The white ring counts in the face's place. With a face of 44 the whole is 44 + 2 * 3 = 50 high
 * and starts at -22 - 3 = -25, so its middle lies on the upper edge of the box.
 */
const RING = 3;
const GOLD = ['#ECC561', '#C68F00'] as const;

/** For a restaurant: the text begins with it. */
const SIGN = '@';
const bare = ({ text }: Draft) => text.replace(SIGN, '').trim();
const isSame = (one: Draft, other: Draft) => bare(one) === bare(other);
const isBlank = (one: Draft) => bare(one) === '';

interface Props {
  player: Player;
  /** The question's slug. */
  slug: string;
  /** Tells why it has failed: the text stays, to be sent again. */
  onPost: (piece: CommentPiece) => Promise<string | null>;
  onClose: () => void;
}

/** Where the player names restaurants of their own for a question. */
export function MentionTextBoxSection({ player, slug, onPost, onClose }: Props) {
  // What fails behind its player waits where the question is answered otherwise.
  const { piece, content, state, isTouched } = usePiece<Draft, Comment>(
    keyUnder(slug),
    () => beginDraft({ text: SIGN }),
    { isSame, isBlank, isNew: true },
  );
  const { text, places } = content;
  // While the answer is on its way the cross is disabled, suggestions stay hidden and the text
  // doesn't count as unsaved.
  const isSending = state === 'sending';
  // A function, not a value: `post` must ask after its wait, when what was true at rendering may
  // have changed.
  const isHere = useIsHere();
  const navigation = useNavigation<AppNavigation>();
  const field = useMentionField({
    value: text,
    // The rest of the content is copied along, or an edit of the text would lose the `places` that
    // are sent with it.
    onChange: (edited) => piece.write({ ...content, text: edited }),
    maxLength: MAX_LENGTH,
  });
  useFocusOnceShown(field.focus);
  const { keyword } = field;
  useUnsaved(isTouched && !isSending, piece.drop);
  // `text` isn't read in here, but as a dependency it makes the preparation run again after an
  // edit. A box that nobody has touched fetches nothing.
  useEffect(() => {
    if (isTouched) piece.prepare(fetchOwnComments);
  }, [piece, isTouched, text]);

  function pick(restaurant: MentionSuggestion): void {
    // The field may refuse the pick; then no place is resolved and nothing is reported. `keyword`
    // is the one of this rendering, so the word that was searched can still be reported after the
    // field has taken the pick.
    if (!keyword || !field.pick(restaurant)) return;
    // Goes into the `places` of the draft, which are read together with the text when the answer
    // is sent.
    if (restaurant.isGPlace) places.resolve(restaurant);
    void combinedEvents('mention_search_result_selected', {
      Search_text: keyword.word,
      Merchant_ID: restaurant.id,
      Merchant_name: restaurant.name,
    });
  }

  /** While it runs, neither button of the box counts. */
  async function post(): Promise<void> {
    dismissKeyboard();
    // Without a sign-in it ends before the piece is handed over, so the draft stays as it is.
    if (!isSignedIn(navigation)) return;
    const message = await onPost(piece);
    // Null means that it was sent, and there is nothing to tell. A failure is told here only while
    // the player is still at this box.
    if (message === null || !isHere()) return;
    showToastMessage({ type: AlertType.Error, title: strings.lblAlert, message });
  }

  // Shared by the cross and SKIP: the draft goes first, then the caller is told. A failed `post`
  // never comes through here, which is why its text survives.
  function close(): void {
    piece.drop();
    onClose();
  }

  return (
    <View style={styles.box}>
      <View style={styles.face}>
        <UserProfileImage name={player.name} url={player.image_url} size={FACE} />
      </View>
      <IconButton
        label="Close"
        icon={imageRegistry.popupClose}
        size={fontRatio(24)}
        disabled={isSending}
        onPress={close}
        style={styles.close}
      />
      <Text accessibilityRole="header" style={styles.title}>
        {'Got your own top pick ?\nUse “@” to mention a restaurant'}
      </Text>
      <View style={styles.badge}>
        <TokensBanner message="Earn 5 tokens for each mention" colors={GOLD} />
      </View>
      <View style={styles.place}>
        <View style={styles.field}>
          <MentionInput
            field={field}
            placeholder="Type something..."
            style={styles.text}
            minHeight={fontRatio(64)}
            maxHeight={fontRatio(100)}
          />
        </View>
        {keyword && !isSending && (
          <SuggestionsList type="restaurants" keyword={keyword.word} onSuggestionPress={pick} />
        )}
      </View>
      <View style={styles.foot}>
        <Text style={textStyles.detail}>Use @ to tag a restaurant</Text>
        <Text style={[textStyles.detail, text.length === MAX_LENGTH && styles.full]}>
          {`${text.length}/${MAX_LENGTH}`}
        </Text>
      </View>
      {text.trim().length > 1 ? (
        <PrimaryButton next noDebounce label="CONFIRM" width={BUTTON} onPress={post} />
      ) : (
        <PrimaryButtonOutline
          next
          label="SKIP"
          width={BUTTON}
          height={fontRatio(44)}
          onPress={close}
        />
      )}
    </View>
  );
}

const PADDING = fontRatio(14);
/**
 * What the padding on both sides leaves of the box: 360 with a padding of 14 gives 332. The share
 * of 90 must match the width of `box`.
 */
const BUTTON = percentOfWidth(90) - 2 * PADDING;

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    gap: fontRatio(8),
    width: percentOfWidth(90),
    // The face sits half above it.
    marginTop: FACE / 2 + fontRatio(12),
    padding: PADDING,
    paddingTop: FACE / 2 + fontRatio(8),
    borderRadius: fontRatio(12),
    backgroundColor: colorPalette.pureWhite,
  },
  face: {
    position: 'absolute',
    top: -FACE / 2 - RING,
    borderWidth: RING,
    borderColor: colorPalette.pureWhite,
    borderRadius: FACE,
  },
  close: { position: 'absolute', top: fontRatio(10), right: fontRatio(10) },
  title: { ...textStyles.label, textAlign: 'center' },
  badge: { alignItems: 'center' },
  // Suggestions lie over what follows.
  place: { zIndex: 1, alignSelf: 'stretch' },
  field: { borderRadius: fontRatio(6), backgroundColor: '#0000001a' },
  text: { ...textStyles.strongBody, padding: fontRatio(8) },
  foot: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
  full: { color: colorPalette.meatRed },
});
