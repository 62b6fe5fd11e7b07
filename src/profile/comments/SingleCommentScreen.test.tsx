/*
 * Checks that an open comment page keeps up with news and likes while another page covers it, and
 * that it disappears from the stack when the comment is deleted.
 */
import { act, screen } from '@testing-library/react-native';

import { markLiked } from '@/core/marks/marks';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { commentNews } from '@/post/comments/commentNews';

import type { ProfileComment } from '../types';
import SingleCommentScreen from './SingleCommentScreen';

test('follows what happens to the comment on its post’s page, and goes along with it', () => {
  renderScreen({ OwnProfile: null, SingleComment: SingleCommentScreen, HorizontalFeed: null });
  // Starts with no likes and no post, so the "1 like" further down can come from the mark alone.
  const comment: ProfileComment = {
    id: 5,
    body: 'Crisp',
    created_date: '',
    total_likes: 0,
    liked_by_user: 0,
    total_replies: 0,
    commented_by_user: 1,
  };
  act(() => navigate('SingleComment', { commentData: comment }));
  act(() => navigate('HorizontalFeed', { type: 'simple_post', slug: '9-dosa' }));

  // Plays the part of the post's page: an object stands for an edit, null for a deletion.
  const tell = (id: number, changes: object | null) => act(() => commentNews.send({ id, changes }));
  tell(5, { body: 'Crisp and warm' });
  // News of another comment's deletion, which must leave this page in place.
  tell(6, null);
  // The page lies beneath the post's page, so the query has to include hidden elements.
  expect(screen.getByText('Crisp and warm', { hidden: true })).toBeOnTheScreen();
  act(() => void markLiked(5, true));
  expect(screen.getByText('1 like', { hidden: true })).toBeOnTheScreen();

  // The deletion must take away the covered page and leave the one in front. Going back then skips
  // straight to the profile.
  tell(5, null);
  expect(navigationRef.getCurrentRoute()?.name).toBe('HorizontalFeed');
  act(() => navigationRef.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('OwnProfile');
});
