import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { EventName } from '@/core/analytics/events';
import { viewer } from '@/core/session/viewer';

/** Reports what a person does with restaurants to track, with who it is. */
export function eventForTrackRestaurant(event: EventName, properties: object = {}): void {
  const user = viewer();
  void combinedEvents(event, { User_ID: user?.id, User_Name: user?.name, ...properties });
}
