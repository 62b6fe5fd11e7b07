import { useEffect, useState, type ComponentType } from 'react';
import { Platform } from 'react-native';

import { afterInteractions } from '@/core/afterInteractions';
import { afterReplies } from '@/core/net/afterReplies';
import { laterCode } from '@/platform/laterCode/laterCode';

/** Phones have the code at hand. In a browser it comes after what the screen itself has asked for. */
const whenFree = Platform.OS === 'web' ? afterReplies : afterInteractions;

/**
 * A part that a screen shows on some occasion only, such as a pop-up. Its code comes once the screen
 * stands still, so that people wait for it neither before the screen nor after their press. A failed
 * fetch is made good the next time that the part is drawn.
 */
export function lazyPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;

  return function LazyPart(props: Props) {
    const [Part, setPart] = useState(() => loaded);

    useEffect(() => {
      if (Part) return;
      let isGone = false;
      const fetchCode = () =>
        laterCode()
          .then(load)
          .then(
            (part) => {
              loaded = part;
              if (!isGone) setPart(() => part);
            },
            () => undefined,
          );
      const callOff = whenFree(() => void fetchCode());
      return () => {
        isGone = true;
        callOff();
      };
    });

    return Part ? <Part {...props} /> : null;
  };
}
