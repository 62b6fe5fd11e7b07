import { sameId } from '@/core/sameId';
import { useAppSelector } from '@/core/store/hooks';
import { store, type RootState } from '@/core/store/store';
import type { Id, UserProfile } from '@/core/store/types';

const viewerIn = ({ cartReducer }: RootState): UserProfile | null => cartReducer.userProfile;

/** Who uses the app; null for a guest. For events and requests: components use the hooks below. */
export const viewer = (): UserProfile | null => viewerIn(store.getState());

/** Whether that is the person with this id. */
export const isViewer = (id: Id | null | undefined): boolean => sameId(viewer()?.id, id);

/** The id of who uses the app, while a component shows; undefined for a guest. */
export const useViewerId = (): number | undefined => useAppSelector((state) => viewerIn(state)?.id);

export const useIsViewer = (id: Id | null | undefined): boolean =>
  useAppSelector((state) => sameId(viewerIn(state)?.id, id));
