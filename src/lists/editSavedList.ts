/*
 * Starts a fresh draft from the saved list, then opens the screen for its settings or its
 * restaurants. The draft comes first, so that the screen finds it under the slug it is given.
 */
import { StackActions } from '@react-navigation/native';

import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';

import { editList } from './draft';

/** Where the owner of a list changes it. */

export function openListSettings(navigation: AppNavigation, list: FeedPost): void {
  editList(list);
  navigation.navigate('ListSettings', { from: 'Edit', slug: list.slug });
}

export function openEditRestaurants(navigation: AppNavigation, list: FeedPost): void {
  editList(list);
  const params = { from: 'Edit', list_id: list.id, slug: list.slug };
  navigation.dispatch(StackActions.push('EditRestaurant', params));
}
