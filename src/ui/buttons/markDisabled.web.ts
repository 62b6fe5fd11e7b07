import type { PressProps } from './pressProps';

/**
 * The library would make `disabled` of `aria-disabled`, which takes the focus away: so the element is
 * told itself. `ref` is the one that the button was given.
 */
export function markDisabled(ref: PressProps['ref']): Partial<PressProps> {
  let button: HTMLElement | null = null;
  return {
    ref(element) {
      button?.removeAttribute('aria-disabled');
      button = element as HTMLElement | null;
      button?.setAttribute('aria-disabled', 'true');
      if (typeof ref === 'function') ref(element);
      else if (ref) ref.current = element;
    },
  };
}
