import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { AlertType } from '@/core/tables/enums';
import { useRoom } from '@/core/tables/room';
import { errorsDone, toasts, type Toast } from '@/core/util/toast';
import { announceAlert } from '@/platform/announce/announce';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { createWatched, useWatched } from '@/platform/watched';

import { ToastMessage } from './ToastMessage';

const SLIDE_MS = 220;
/** Other places are those of an upright phone. */
const TURNED_TOP = 16;

/** What people should read now, wherever it is drawn. */
const current = createWatched<Toast | null>(null);
toasts.listen(current.put);
errorsDone.listen(() => {
  if (current.current()?.type === AlertType.Error) current.put(null);
});

/** Takes a toast away, unless another has taken its place. */
const hide = (toast: Toast): void => {
  if (current.current() === toast) current.put(null);
};

/** From the bottom up. */
const hosts = createWatched<readonly object[]>([]);

/** When each toast came up. Whoever takes it over goes on from there. */
const shownAt = new WeakMap<Toast, number>();

/**
 * Draws the toasts that screens ask for, one at a time: a new one takes the place of the old. Popups
 * cover the whole app, so each has a host of its own, and the uppermost draws.
 */
export function ToastHost() {
  const { isTurned } = useRoom();
  const [self] = useState(() => ({}));
  const [shown] = useState(() => new Animated.Value(0));
  const isUppermost = useWatched(hosts).at(-1) === self;
  const latest = useWatched(current);
  const toast = isUppermost ? latest : null;

  useEffect(() => {
    hosts.put([...hosts.current(), self]);
    return () => {
      hosts.put(hosts.current().filter((host) => host !== self));
      // The app has gone.
      if (hosts.current().length === 0) current.put(null);
    };
  }, [self]);

  useEffect(() => {
    if (!toast) return;
    const slide = (toValue: number) =>
      Animated.timing(shown, {
        toValue,
        duration: SLIDE_MS,
        useNativeDriver: hasNativeDriver,
      });
    const since = shownAt.get(toast);
    if (since === undefined) {
      shownAt.set(toast, Date.now());
      announceAlert(toast.message || toast.title);
      slide(1).start();
    } else shown.setValue(1);
    const timer = setTimeout(
      () => slide(0).start(({ finished }) => finished && hide(toast)),
      toast.visibilityTime - (since === undefined ? 0 : Date.now() - since),
    );
    return () => clearTimeout(timer);
  }, [toast, shown]);

  if (!toast) return null;
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-40, 0] });
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[
        styles.host,
        {
          top: isTurned ? TURNED_TOP : toast.topOffset,
          opacity: shown,
          transform: [{ translateY }],
        },
      ]}
    >
      <ToastMessage toast={toast} hide={() => hide(toast)} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', left: 0, right: 0, alignItems: 'center', zIndex: 10 },
});
