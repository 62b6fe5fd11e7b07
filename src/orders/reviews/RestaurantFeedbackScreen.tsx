/*
 * Shows the review form and ties it to `useFeedback`, which holds the rating, dishes, files and
 * comment and does the sending. The outer component mounts the form only for a merchant with a
 * name, and otherwise goes back. Edits go to the hook's setters and return as new props for the
 * sections, while a loader covers them as long as the hook waits.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { BackButton } from '@/ui/buttons/BackButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';
import { screenStyles } from '@/ui/frame/screenStyles';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { FullScreenLoader } from '@/ui/loader/FullScreenLoader';
import { MediaUploadSection } from '@/ui/media/MediaUploadSection';
import { RatingSelector } from '@/ui/rating/RatingSelector';

import { CommentInputBox } from './CommentInputBox';
import { DishRatingSection } from './DishRatingSection';
import { FeedbackMessageBox } from './FeedbackMessageBox';
import { FEEDBACK_MESSAGE } from './reviewTexts';
import { useFeedback } from './useFeedback';

type Props = ScreenProps<'RestaurantFeedback'>;

/** How an order was: as a whole, dish by dish, with photos and in words. */
export default function RestaurantFeedbackScreen(props: Props) {
  const { navigation, route } = props;
  // Judged before the form mounts: a name of blanks, such as `' '`, counts as none too.
  const isNamed = isStringNonEmpty(route.params.merchant.name);
  // It would lie over the page below, unseen, and take its touches.
  useEffect(() => {
    if (!isNamed) navigation.goBack();
  }, [isNamed, navigation]);
  // `false` draws nothing, so for an unnamed merchant the hook with its draft never starts.
  return isNamed && <ReviewForm {...props} />;
}

function ReviewForm({ navigation, route }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  // The route's rating is only the start value of the hook's state. Later picks live there, and
  // the params stay as they were. `rest` carries the order's id, its dishes and the source screen.
  const { merchant, ratingId: initialRatingId, ...rest } = route.params;
  const form = useFeedback({ ...rest, merchant, initialRatingId });
  // Looked up by the form's rating, not the route's, so picture and sentence follow each pick.
  const { image, message } = FEEDBACK_MESSAGE[form.ratingId];
  // `||` and not `??`, as an inset of 0 must fall back too: 47 stays 47, while 0 becomes
  // `percentOfWidth(3)`. The footer does the same at the bottom.
  const spaceAbove = top || percentOfWidth(3);

  // The header is a sibling of the loader, so its button still works while a review is being sent.
  // Its `box-none` lets touches on the faded strip through to the form; only the button takes its
  // own.
  return (
    <Page clearOf={['left', 'right']}>
      <FullScreenLoader isLoading={form.isLoading} message={form.loadingStatus}>
        <KeyboardAvoidingView
          stickyFooter={
            <View style={[styles.footer, { paddingBottom: bottom || percentOfWidth(5) }]}>
              <PrimaryButton
                next
                label={strings.btnSendReview.toUpperCase()}
                onPress={form.submit}
              />
            </View>
          }
        >
          <View style={[screenStyles.spaceHorizontal, { paddingTop: spaceAbove + BACK_BUTTON }]}>
            <RatingSelector
              merchantName={merchant.name}
              ratingId={form.ratingId}
              onChange={form.setRatingId}
            />
            <FeedbackMessageBox image={image} message={message} />
          </View>
          <View style={screenStyles.divider} />
          {form.dishRatings.length > 0 && (
            <>
              <DishRatingSection dishRatings={form.dishRatings} onUpdate={form.setDishRatings} />
              <View style={screenStyles.divider} />
            </>
          )}
          <MediaUploadSection
            title={strings.sharePhotosTitle}
            mediaFiles={form.mediaFiles}
            setMediaFiles={form.setMediaFiles}
          />
          <View style={screenStyles.divider} />
          <CommentInputBox
            ratingId={form.ratingId}
            comment={form.comment}
            onChange={form.setComment}
          />
        </KeyboardAvoidingView>
      </FullScreenLoader>
      <LinearGradient
        colors={GRADIENT_ARRAY}
        pointerEvents="box-none"
        style={[styles.header, { paddingTop: spaceAbove }]}
      >
        <BackButton isShadow onPress={() => navigation.goBack()} />
      </LinearGradient>
    </Page>
  );
}

/** What scrolls under the header fades away. */
const GRADIENT_ARRAY = [
  'rgba(255, 255, 255, 1)',
  'rgba(255, 255, 255, 0.9)',
  'rgba(255, 255, 255, 0.8)',
  'rgba(255, 255, 255, 0.0)',
] as const;

/**
 * Room left for the button above the rating. The header is positioned absolutely and takes no
 * space itself, so without this the form would begin underneath it.
 */
const BACK_BUTTON = fontRatio(40);

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    // Over the loader: nobody is kept here by a slow upload.
    zIndex: 1000,
    alignItems: 'flex-start',
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: percentOfWidth(5),
  },
  footer: {
    alignItems: 'center',
    paddingTop: percentOfWidth(2),
    backgroundColor: colorPalette.pureWhite,
  },
});
