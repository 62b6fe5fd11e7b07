/*
 * Turns a tapped notification's payload into an analytics event and then an errand. One without
 * title and message stops before both; one without an errand is still logged.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { id as readId } from '@/core/net/records';

import { markAsRead } from '../api';
import { destinationPageMap } from './destinationPageMap';
import { findNotificationErrand } from './findNotificationErrand';
import { parseRemoteNotification } from './parseRemoteNotification';
import { runErrand } from './runErrand';

/** Opens what a notification leads to that the person has tapped. */
export function handleFirebaseNotificationRedirection(payload: unknown): void {
  const { title, message, userInfo } = parseRemoteNotification(payload);
  if (title === undefined && message === undefined) return;

  const { page, notification_id } = userInfo;
  // Own keys alone count: a page named 'constructor' would otherwise find an inherited function
  // instead of falling to 'default'.
  const known = Object.hasOwn(destinationPageMap, String(page)) ? String(page) : 'default';
  void combinedEvents('notification_opened', {
    Notification_title: title,
    Notification_subtitle: message,
    Notification_destination_page: destinationPageMap[known],
  });

  const errand = findNotificationErrand(userInfo);
  if (!errand) return;
  runErrand(errand);
  // The errand starts first and waits for no answer to this.
  if (errand.isListed) void markAsRead(readId(notification_id));
}
