/** Nothing opens this page: people answer a question under it. Here they would add photos, too. */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ComposerTop } from '@/compose/ComposerTop';
import { MentionInput } from '@/compose/mentions/MentionInput';
import { SuggestionRows, suggestionStyles } from '@/compose/mentions/SuggestionRows';
import { useMentionField } from '@/compose/mentions/useMentionField';
import { useAnswerSearch } from '@/compose/mentions/useRestaurantSearch';
import { useThrottledKeyword } from '@/compose/mentions/useThrottledKeyword';
import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { fetchPost } from '@/feed/fetchPost';
import { postOf, usePost } from '@/feed/postRecords';
import { mayNameAnother } from '@/post/comments/restaurantLimit';
import { IconButton } from '@/ui/buttons/IconButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';
import { UserProfileImage } from '@/ui/images/UserProfileImage';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { useKeyboardVisibility } from '@/ui/inputs/useKeyboardVisibility';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { FeedMediaAttachment } from './FeedMediaAttachment';
import { useAnswer } from './useAnswer';

/**
 * Both the field and the counter get this number. The counter turns red when the length equals it
 * exactly, which relies on the field not letting the text grow past it.
 */
const MAX_LENGTH = 1000;
/** People finish a word before the platform searches. */
const REST_MS = 1000;

/**
 * `useAnswer` owns the text, the attachments and the posting; the mention field edits that same
 * text through `setText`. The page itself joins these to the restaurant search and decides what is
 * visible. After a successful post the page closes, which is why `useAnswer` is given the
 * navigation.
 */
export default function CommentBankScreen({ navigation, route }: ScreenProps<'CommentBank'>) {
  const { slug } = route.params;
  // Undefined until the post is in the records, so the title is blank and the author's row left
  // out at first.
  const question = usePost(slug);
  const author = question?.user_data;
  const { text, setText, attachments, post } = useAnswer(slug, navigation);
  const field = useMentionField({ value: text, onChange: setText, maxLength: MAX_LENGTH });
  useFocusOnceShown(field.focus);
  const { isKeyboardVisible } = useKeyboardVisibility();

  // No mention being typed and a mention without letters both end up as the empty string.
  const keyword = field.keyword?.word ?? '';
  // Lags behind `keyword`, so the search isn't given each letter as it is typed.
  const rested = useThrottledKeyword(keyword, REST_MS);
  // The empty string becomes null here, so the search hook doesn't get it as a word to look for.
  const { data: found, isSearching } = useAnswerSearch(rested || null);
  // Results belong to the rested word, not to the one being typed. After "piz" has been searched
  // and another "z" typed, `keyword` is "pizz" and `rested` still "piz", so the old rows disappear
  // until the new word has rested and its search is done. An empty result shows no box at all.
  const hasSuggestions = keyword !== '' && keyword === rested && !isSearching && found.length > 0;

  useEffect(() => {
    // The record is read directly, not through `question`, so the effect depends on the slug alone
    // and doesn't run again whenever the post changes. A post already known isn't fetched.
    if (!postOf(slug)) void fetchPost(slug);
  }, [slug]);

  // The attachments are hidden by style, not unmounted, so the component keeps its state while a
  // restaurant is being chosen. They go as soon as there is a keyword, even before results arrive.
  // The post button needs text other than spaces: photos alone don't enable it. A pick goes into
  // the text just when `mayNameAnother` allows one more; otherwise the text stays as it is.
  return (
    <Page>
      <ComposerTop>
        <IconButton
          accessibilityRole="link"
          label="Community guidelines"
          icon={imageRegistry.imgGuidlines}
          size={fontRatio(32)}
          onPress={() =>
            navigation.navigate('MyWebView', { url: strings.community_guidelines_url })
          }
        />
      </ComposerTop>
      <KeyboardAvoidingView
        stickyFooter={
          <View style={styles.foot}>
            <Text style={[styles.count, text.length === MAX_LENGTH && styles.full]}>
              {`${text.length}/${MAX_LENGTH}`}
            </Text>
            <DashBorder />
            {/* Above the keyboard there is room for these or for restaurants to choose from. */}
            <View style={isKeyboardVisible && field.keyword && styles.hidden}>
              <FeedMediaAttachment attachments={attachments} />
            </View>
            <View style={styles.button}>
              <PrimaryButton
                next
                label={strings.btnPostComment}
                disabled={!text.trim()}
                onPress={post}
              />
            </View>
          </View>
        }
      >
        <View style={styles.content}>
          {author && (
            <View style={styles.author}>
              <UserProfileImage name={author.name} url={author.image_url} size={PICTURE} />
              <View style={styles.names}>
                <Text numberOfLines={1} style={textStyles.label}>
                  {author.name}
                </Text>
                {!!author.username && (
                  <Text numberOfLines={1} style={textStyles.detail}>{`@${author.username}`}</Text>
                )}
              </View>
            </View>
          )}
          <Text accessibilityRole="header" numberOfLines={3} style={styles.title}>
            {question?.title}
          </Text>
          <DashBorder />
          <MentionInput
            field={field}
            placeholder="Type your comment here. Use @ to tag a restaurant and upvote it."
            style={styles.text}
            minHeight={2 * LINE}
            maxHeight={percentOfHeight(30)}
          />
          {hasSuggestions && (
            <View style={suggestionStyles.box}>
              <SuggestionRows
                rows={found}
                rowHeight={ROW_HEIGHT}
                onPick={(restaurant) => mayNameAnother(text) && field.pick(restaurant)}
              />
            </View>
          )}
        </View>
      </KeyboardAvoidingView>
    </Page>
  );
}

/**
 * The component may use these constants although they stand below it, because it runs after the
 * whole module has been evaluated. The styles read `LINE` at once, so that one must stay above
 * them.
 */
const PICTURE = percentOfHeight(5);
/** The invitation to write takes two. */
const LINE = fontRatio(20);
/**
 * Rows don't get lower than 40, so they stay easy to hit: where percentOfHeight(5) gives 35 a row
 * is 40 high, where it gives 45 it is 45.
 */
const ROW_HEIGHT = Math.max(40, percentOfHeight(5));

/**
 * `lineHeight` and the input's minimum height both come from `LINE`; changing one alone would cut
 * off the two-line placeholder or leave a gap. `full` beats the silver of `count` because it comes
 * later in the array where they are combined, not because of its place here.
 */
const styles = StyleSheet.create({
  content: { gap: fontRatio(12), paddingHorizontal: percentOfWidth(5) },
  author: { flexDirection: 'row', alignItems: 'center', gap: percentOfWidth(3) },
  names: { flex: 1 },
  title: textStyles.heading,
  text: { ...textStyles.strongBody, fontSize: fontRatio(14), lineHeight: LINE },
  foot: { backgroundColor: colorPalette.pureWhite },
  count: {
    ...textStyles.detail,
    alignSelf: 'flex-end',
    padding: fontRatio(8),
    paddingRight: percentOfWidth(5),
    color: colorPalette.silver,
  },
  hidden: { display: 'none' },
  full: { color: colorPalette.meatRed },
  button: { alignItems: 'center', paddingBottom: fontRatio(10) },
});
