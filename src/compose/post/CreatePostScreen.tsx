import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { screenStyles } from '@/ui/frame/screenStyles';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

import { AddMediaButton } from './AddMediaButton';
import { PickedMediaPager } from './PickedMediaPager';
import { useCreatePost } from './useCreatePost';
import { PostInput } from '../mentions/PostInput';
import { ComposerPage } from '../parts/ComposerPage';
import { MAX_POST_MEDIA } from '../postMedia';

const MAX_LENGTH = 1000;

/** Where people write about what they ate, or change what they wrote. */
export default function CreatePostScreen(props: ScreenProps<'CreatePost'>) {
  const { navigation } = props;
  const { content, setContent, mediaFiles, ...post } = useCreatePost(props);

  return (
    <ComposerPage
      submitLabel={strings.btnSubmitPost}
      canSubmit={content.trim() !== ''}
      onSubmit={post.submit}
      isSending={post.isLoading}
      status={post.loadingStatus}
      length={content.length}
      longest={MAX_LENGTH}
      note={
        <View>
          <TokensBanner message="Earn tokens when people like your post!" />
        </View>
      }
      action={
        <AddMediaButton
          disabled={mediaFiles.length >= MAX_POST_MEDIA}
          onPress={() => navigation.navigate('PostMediaScreen', { addMore: true })}
        />
      }
      roomBelowField={percentOfHeight(18)}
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
          maxPostLength={MAX_LENGTH}
          registerNewMerchant={post.registerNewMerchant}
        />
      </View>
    </ComposerPage>
  );
}

const styles = StyleSheet.create({ text: { zIndex: 1 } });
