import { lazyPart } from '@/ui/frame/lazyPart';

/** The chosen slot in words. The package that writes dates comes with it. */
export const LazyScheduledFor = lazyPart(() =>
  import('./ScheduledFor').then((file) => file.ScheduledFor),
);
