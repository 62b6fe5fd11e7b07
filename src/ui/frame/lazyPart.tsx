import { useEffect, useState, type ComponentType } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { laterCode } from '@/platform/laterCode/laterCode';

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
      const callOff = afterInteractions(() => {
        laterCode()
          .then(load)
          .then(
            (part) => {
              loaded = part;
              if (!isGone) setPart(() => part);
            },
            () => undefined,
          );
      });
      return () => {
        isGone = true;
        callOff();
      };
    });

    return Part ? <Part {...props} /> : null;
  };
}
