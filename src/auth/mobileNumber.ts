import { combinedEvents } from '@/core/analytics/combinedEvents';
import { strings } from '@/core/tables/strings';

export const MOBILE_LENGTH = 10;

/** Whether a number field may hold this text: a number never begins with 0. */
export const validPositiveNumber = (text: string): boolean =>
  text === '' || /^(0|\+?[1-9]\d*)$/.test(text);

/** Reports that somebody asked for a code. */
export function triggerEvent(): void {
  void combinedEvents('button_clicked', {
    Button_source: 'Login Screen',
    Button_title: strings.btnNext,
  });
}
