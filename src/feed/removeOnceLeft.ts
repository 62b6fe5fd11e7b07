import { afterInteractions } from '@/core/afterInteractions';
import type { AppNavigation } from '@/core/navigation/screens';

import { removePost } from './postRecords';

/** Takes away a post that was deleted. Its page keeps it until its reader has left, and it has slid out. */
export function removeOnceLeft(slug: string, navigation: AppNavigation): void {
  const remove = () => void afterInteractions(() => removePost(slug));
  if (!navigation.isFocused()) return remove();
  const stop = navigation.addListener('blur', () => {
    stop();
    remove();
  });
}
