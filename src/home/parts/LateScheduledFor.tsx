import { latePart } from '@/ui/frame/latePart';

/** The chosen slot in words. The package that writes dates comes with it. */
export const LateScheduledFor = latePart(() =>
  import('./ScheduledFor').then((file) => file.ScheduledFor),
);
