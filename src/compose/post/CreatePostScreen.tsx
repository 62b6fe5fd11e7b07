/*
 * Puts the composer together from the page around it, the pager of picked files and the text
 * field. Without a slug a new post begins at once; with one, `PostToEdit` comes first and hands
 * over the post to change. Text, files and sending live in `useCreatePost`, and the parts here
 * only show them and call back.
 */
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { screenStyles } from '@/ui/frame/screenStyles';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

import { PostInput } from '../mentions/PostInput';
import { ComposerPage } from '../parts/ComposerPage';
import { MAX_POST_MEDIA } from '../postMedia';
import { AddMediaButton } from './AddMediaButton';
import { PickedMediaPager } from './PickedMediaPager';
import { PostToEdit } from './PostToEdit';
import { useCreatePost } from './useCreatePost';

/**
 * The input and the counter get the same limit, so that they agree on when the text is full.
 */
const MAX_LENGTH = 1000;

/** Where people write about what they ate, or change what they wrote. */
export default function CreatePostScreen({ navigation, route }: ScreenProps<'CreatePost'>) {
  const slug = route.params?.slug;
  // An empty slug counts as none. For a real one the `key` builds the editor anew whenever the
  // slug changes, so no text is carried from one post to another.
  if (!slug) return <Composer navigation={navigation} />;
  return (
    <PostToEdit key={slug} slug={slug} onLeave={navigation.goBack}>
      {(post) => <Composer edited={post} navigation={navigation} />}
    </PostToEdit>
  );
}

interface Props extends Pick<ScreenProps<'CreatePost'>, 'navigation'> {
  /** Left out for a new post. */
  edited?: FeedPost;
}

/**
 * A text of nothing but spaces can't be submitted, though its spaces count towards the length. The
 * pager is left out without files, as it needs at least one page.
 */
function Composer({ edited, navigation }: Props) {
  const post = useCreatePost(navigation, edited);
  const { content, files } = post;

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
      action={<AddMediaButton disabled={files.length >= MAX_POST_MEDIA} onPress={post.addMedia} />}
      roomBelowField={percentOfHeight(18)}
    >
      {files.length > 0 && (
        <>
          <PickedMediaPager files={files} onDelete={post.removeMedia} />
          <View style={screenStyles.divider} />
        </>
      )}
      <View style={[styles.text, screenStyles.spaceHorizontal]}>
        <PostInput
          content={content}
          setContent={post.setContent}
          maxPostLength={MAX_LENGTH}
          registerNewMerchant={post.registerNewMerchant}
        />
      </View>
    </ComposerPage>
  );
}

/**
 * Lifts the text over its neighbours, so that whatever reaches out of it isn't covered by them.
 */
const styles = StyleSheet.create({ text: { zIndex: 1 } });
