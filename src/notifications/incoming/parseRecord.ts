import { anyRecord } from '@/core/net/records';

/** A record that a notification brings along, be it as JSON. Others know nothing of it. */
export function parseRecord(sent: unknown): Record<string, unknown> | undefined {
  try {
    return anyRecord(typeof sent === 'string' ? JSON.parse(sent) : sent);
  } catch {
    return undefined;
  }
}
