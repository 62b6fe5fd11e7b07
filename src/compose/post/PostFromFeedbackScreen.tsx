/*
 * Draws either a placeholder or the composer, depending on what `usePostFromFeedback` returns. The
 * hook holds the text, the media files and the progress of sending, while the page itself keeps
 * only whether the keyboard is up. Text and files are edited through a value and a setter handed
 * to `PostInput` and `MediaUploadSection`, and the button in the sticky footer sends them with
 * `post.submit`. The link for skipping is on both pages, so nobody has to wait for the draft to
 * leave.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Heading } from '@/ui/frame/Heading';
import { Page } from '@/ui/frame/Page';
import { screenStyles } from '@/ui/frame/screenStyles';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { FullScreenLoader } from '@/ui/loader/FullScreenLoader';
import { MediaUploadSection } from '@/ui/media/MediaUploadSection';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

import { Skeleton } from './Skeleton';
import { usePostFromFeedback } from './usePostFromFeedback';
import { PostInput } from '../mentions/PostInput';

/** Offers a liked review to the feed, as a post that can still be changed. */
export default function PostFromFeedbackScreen(props: ScreenProps<'PostFromFeedback'>) {
  const post = usePostFromFeedback(props);
  // Set by the keyboard through `onKeyboardStatusChange`. While true, the link, picture, banner
  // and title are unmounted to give the text their room. Both hooks stand above the early return,
  // since React needs the same hooks in the same order on each render.
  const [isTyping, setIsTyping] = useState(false);
  // One element serves both returns, of which a render reaches just one. `hitSlop` lets touches up
  // to 20 units outside the small row count as well.
  const skip = (
    <Press hitSlop={20} onPress={post.skip} style={styles.skip}>
      <Text style={textStyles.link}>{strings.lblSkip}</Text>
      <Image
        source={imageRegistry.next}
        style={styles.arrow}
        contentFit="contain"
        tintColor={colorPalette.eggPlant}
      />
    </Press>
  );
  // The input and the button don't exist until the draft is in, so nothing can be typed or sent
  // before that.
  if (post.isLoadingDraft) {
    return (
      <Page>
        <View style={[screenStyles.spaceHorizontal, styles.top]}>{skip}</View>
        <Skeleton />
      </Page>
    );
  }

  // `post.isLoading` drives the button and the full-screen loader together, and the disabled
  // button can't start a second submit meanwhile. `merchantInfo` may be missing: the picture then
  // gets an undefined address instead of the page throwing.
  return (
    <Page>
      <KeyboardAvoidingView
        roomBelowField={percentOfHeight(18)}
        onKeyboardStatusChange={setIsTyping}
        stickyFooter={
          <View style={[styles.centred, styles.footer]}>
            <PrimaryButton
              next
              label={post.submitButtonTitle}
              loading={post.isLoading}
              disabled={post.isLoading}
              onPress={post.submit}
            />
          </View>
        }
      >
        {!isTyping && (
          <>
            <View style={screenStyles.spaceHorizontal}>
              {skip}
              <View style={[styles.centred, styles.offer]}>
                <GumletScaledImage
                  source={{ uri: post.merchantInfo?.background_image_url }}
                  contentFit="cover"
                  style={styles.picture}
                />
                <View>
                  <TokensBanner message="Share your experience, earn tokens for likes you get!" />
                </View>
                <Text accessibilityRole="header" style={styles.title}>
                  {strings.shareYourExperience}
                </Text>
              </View>
            </View>
            <View style={screenStyles.divider} />
          </>
        )}
        <View style={[screenStyles.spaceHorizontal, styles.text]}>
          <Heading heading={strings.writeYourPost} subHeading={strings.draftBasedOnReview} />
          <PostInput
            content={post.content}
            setContent={post.setContent}
            registerNewMerchant={post.registerNewMerchant}
          />
        </View>
        <View style={screenStyles.divider} />
        <MediaUploadSection mediaFiles={post.mediaFiles} setMediaFiles={post.setMediaFiles} />
      </KeyboardAvoidingView>
      <FullScreenLoader isLoading={post.isLoading} message={post.loadingStatus} />
    </Page>
  );
}

/**
 * Both sides of `picture` come from the window's width, which keeps it square whatever the
 * window's height. `text` has a `zIndex` so that whatever hangs out of the input lies over the
 * divider and the media section, which are drawn after it.
 */
const styles = StyleSheet.create({
  top: { paddingTop: percentOfHeight(2) },
  centred: { alignItems: 'center' },
  skip: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: fontRatio(4) },
  arrow: { width: fontRatio(10), height: fontRatio(10) },
  offer: { gap: fontRatio(12) },
  picture: {
    width: percentOfWidth(20),
    height: percentOfWidth(20),
    borderRadius: percentOfWidth(2),
  },
  title: { ...textStyles.heading, textAlign: 'center' },
  footer: {
    paddingTop: percentOfWidth(2),
    paddingBottom: percentOfWidth(5),
    backgroundColor: colorPalette.pureWhite,
  },
  text: { zIndex: 1, gap: fontRatio(8) },
});
