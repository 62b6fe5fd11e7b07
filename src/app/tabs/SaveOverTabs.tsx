import { useAppSelector } from '@/core/store/hooks';
import { lazyPart } from '@/ui/frame/lazyPart';

const SaveListCTA = lazyPart(async () => (await import('@/lists/save/SaveListCTA')).SaveListCTA);

/** What a press of a wishlist button opens, in whichever tab it stands. */
export function SaveOverTabs() {
  const save = useAppSelector(({ feedReducer }) => feedReducer.clickSaveList);
  if (!save) return null;
  const { action, restaurant } = save;
  // Another press of the same button, while the sheet is on its way, changes nothing.
  const key = [action, restaurant.id, restaurant.restaurant_id].join();
  return <SaveListCTA key={key} {...save} />;
}
