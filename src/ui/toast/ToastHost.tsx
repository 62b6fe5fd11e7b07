import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { AlertType } from '@/core/tables/enums';
import { useRoom } from '@/core/tables/room';
import { errorsDone, toasts, type Toast } from '@/core/util/toast';
import { announceAlert } from '@/platform/announce/announce';
import { hasNativeDriver } from '@/platform/hasNativeDriver';

import { ToastMessage } from './ToastMessage';

const SLIDE_MS = 220;
/** Other places are those of an upright phone. */
const TURNED_TOP = 16;

/** From the bottom up. */
const hosts: object[] = [];

/** When each toast came up. Whoever takes it over goes on from there. */
const shownAt = new WeakMap<Toast, number>();

const timeLeft = (toast: Toast): number =>
  toast.visibilityTime - (Date.now() - (shownAt.get(toast) ?? Date.now()));

/**
 * Draws the toasts that screens ask for, one at a time: a new one takes the place of the old. Popups
 * cover the whole app, so each has a host of its own: the uppermost draws, and passes on at its end.
 */
export function ToastHost() {
  const { isTurned } = useRoom();
  const [toast, setToast] = useState<Toast | null>(null);
  const [shown] = useState(() => new Animated.Value(0));

  const passOn = useEffectEvent(() => {
    if (toast && timeLeft(toast) > 0) toasts.send(toast);
  });
  useEffect(() => {
    const self = {};
    hosts.push(self);
    const stop = toasts.listen((next) => {
      if (hosts.at(-1) !== self) return;
      if (shownAt.has(next)) shown.setValue(1);
      setToast(next);
    });
    const stopForgetting = errorsDone.listen(() =>
      setToast((now) => (now?.type === AlertType.Error ? null : now)),
    );
    return () => {
      stop();
      stopForgetting();
      hosts.splice(hosts.indexOf(self), 1);
      passOn();
    };
  }, [shown]);

  useEffect(() => {
    if (!toast) return;
    const slide = (toValue: number) =>
      Animated.timing(shown, {
        toValue,
        duration: SLIDE_MS,
        useNativeDriver: hasNativeDriver,
      });
    if (!shownAt.has(toast)) {
      shownAt.set(toast, Date.now());
      announceAlert(toast.message || toast.title);
      slide(1).start();
    }
    const timer = setTimeout(
      () => slide(0).start(({ finished }) => finished && setToast(null)),
      timeLeft(toast),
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
      <ToastMessage toast={toast} hide={() => setToast(null)} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', left: 0, right: 0, alignItems: 'center', zIndex: 10 },
});
