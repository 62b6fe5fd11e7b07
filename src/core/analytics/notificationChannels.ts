import { cleverTap } from '@/platform/services/cleverTap';

/** Android's default: makes a sound, doesn't pop up. */
const IMPORTANCE = 3;

const channels: readonly [id: string, name: string, description: string][] = [
  ['General_updates', 'General updates', 'General updates'],
  ['Morsle_social', 'Morsle social', 'Morsle social'],
  ['Important_Updates', 'Important Updates', 'Morsle Important Updates'],
  ['Order_Updates', 'Order Updates', 'Morsle Order Update'],
  ['Social_Activity', 'Social Activity', 'Morsle Social Activity'],
  ['Promotional_Offers', 'Promotional Offers', 'Morsle Promotional Offers'],
  ['Food_Discovery', 'Food Discovery', 'Morsle Food Discovery'],
];

/** The channels on which the engagement service shows its own notifications on Android. */
export function CTCreateNotificationChannel(): void {
  for (const [id, name, description] of channels) {
    cleverTap.createNotificationChannel(id, name, description, IMPORTANCE, true);
  }
}
