import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import { position } from '@/platform/position/position';
import type { PositionPermission } from '@/platform/position/types';

interface Outcomes {
  /** The position can be read. */
  onReady: () => void;
  /** "denied" can be asked again, "blocked" only be changed in the settings, "impossible" nowhere. */
  onRefused: (permission: Exclude<PositionPermission, 'granted'>) => void;
  /** The device finds no positions and the person left it at that. */
  onSwitchedOff?: () => void;
}

/**
 * The way to the device's position: permission, then the location setting. What is refused can be
 * made good in the system's settings; `onReady` then follows when the person comes back. Nothing
 * happens while another screen lies on top.
 */
export function usePositionAccess({ onReady, onRefused, onSwitchedOff }: Outcomes) {
  const navigation = useNavigation();
  const requests = useLatestOnly();
  const missing = useRef<'permission' | 'setting'>(undefined);

  const request = async () => {
    missing.current = undefined;
    // A browser's question can stay open while the person goes on.
    const signal = requests.next();
    const permission = await position.requestPermission();
    if (signal.aborted || !navigation.isFocused()) return;
    if (permission !== 'granted') {
      missing.current = 'permission';
      onRefused(permission);
      return;
    }
    const isOn = (await position.isSwitchedOn()) || (await position.askToSwitchOn());
    if (signal.aborted || !navigation.isFocused()) return;
    if (isOn) {
      onReady();
      return;
    }
    missing.current = 'setting';
    onSwitchedOff?.();
  };

  const goOn = useEffectEvent(async () => {
    if (!missing.current || (await position.checkPermission()) !== 'granted') return;
    // Who refused to switch it on isn't asked again at every return.
    if (missing.current === 'setting' && !(await position.isSwitchedOn())) return;
    // A return can be reported twice.
    if (missing.current && navigation.isFocused()) await request();
  });
  useEffect(() => position.onReturn(() => void goOn()), []);

  return {
    request,
    /** The person has turned to something else. */
    giveUp: () => {
      missing.current = undefined;
      requests.stop();
    },
  };
}
