import { useEffect, useEffectEvent, useState } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { gallery } from '@/platform/mediaPicker/gallery';
import { toMediaFile, type MediaFile } from '@/ui/media/mediaFile';

const RECENT_PICS = 5;

/** The newest photos of the gallery, and the question that lets the app see them. */
export function useRecentPics() {
  /** Nothing until the gallery has been read. */
  const [recentPics, setRecentPics] = useState<readonly MediaFile[]>();
  const [showModal, setShowModal] = useState(false);
  const [blocked, setBlocked] = useState(false);

  const fetchRecentPics = async () =>
    setRecentPics((await gallery.recentPhotos(RECENT_PICS)).map(toMediaFile));

  const checkPermission = useEffectEvent(() => {
    void gallery.checkAccess().then((access) => {
      if (access === 'granted' || access === 'limited') return fetchRecentPics();
      setRecentPics([]);
      setBlocked(access === 'blocked');
      // An iPhone may not show a window that opens while its screen still slides in.
      afterInteractions(() => setShowModal(true));
    });
  });
  useEffect(() => checkPermission(), []);

  return {
    recentPics,
    showModal,
    hideModal: () => setShowModal(false),
    blocked,
    async onRequestPermission(): Promise<void> {
      setShowModal(false);
      if ((await gallery.requestAccess()) === 'granted') return fetchRecentPics();
      setBlocked(true);
      setShowModal(true);
    },
  };
}
