import { Pressable, StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { BackButton } from '@/ui/buttons/BackButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';
import { screenStyles } from '@/ui/frame/screenStyles';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { FullScreenLoader } from '@/ui/loader/FullScreenLoader';

import { ComposerFoot } from './ComposerFoot';
import { PickedMediaPager } from './PickedMediaPager';
import { useCreatePost } from './useCreatePost';
import { PostInput } from '../mentions/PostInput';

const LONGEST_POST = 1000;
const MOST_MEDIA = 5;

/** Where people write about what they ate, or change what they wrote. */
export default function CreatePostScreen(props: ScreenProps<'CreatePost'>) {
  const { navigation } = props;
  const { content, setContent, mediaFiles, isLoading, ...post } = useCreatePost(props);

  return (
    <Page>
      <Pressable accessible={false} tabIndex={-1} onPress={dismissKeyboard} style={styles.header}>
        <BackButton color={colorPalette.pureWhite} onPress={() => navigation.goBack()} />
        <PrimaryButton
          label={strings.btnSubmitPost}
          width={fontRatio(96)}
          height={fontRatio(30)}
          fontSize={fontRatio(12)}
          loading={isLoading}
          disabled={content.trim() === ''}
          onPress={post.submit}
        />
      </Pressable>
      <KeyboardAvoidingView
        roomBelowField={percentOfHeight(18)}
        stickyFooter={
          <ComposerFoot
            length={content.length}
            longest={LONGEST_POST}
            canAddMedia={mediaFiles.length < MOST_MEDIA}
            onAddMedia={() => navigation.navigate('PostMediaScreen', { addMore: true })}
            onGuidelines={() =>
              navigation.navigate('MyWebView', { url: strings.community_guidelines_url })
            }
          />
        }
      >
        {mediaFiles.length > 0 && (
          <>
            <PickedMediaPager files={mediaFiles} onDelete={post.onDeleteMedia} />
            <View style={screenStyles.divider} />
          </>
        )}
        <View style={[styles.text, screenStyles.spaceHorizontal]}>
          <PostInput
            content={content}
            setContent={setContent}
            maxPostLength={LONGEST_POST}
            registerNewMerchant={post.registerNewMerchant}
          />
        </View>
      </KeyboardAvoidingView>
      <FullScreenLoader isLoading={isLoading} message={post.loadingStatus} />
    </Page>
  );
}

const styles = StyleSheet.create({
  header: {
    // Over the loader: nobody is kept here by a slow upload.
    zIndex: 1000,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
  },
  text: { zIndex: 1 },
});
