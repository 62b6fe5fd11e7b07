import { isRefused, type ReadResult } from './results';
import { onSessionEnd, sessionNumber } from '../session/sessionEnd';

/** What was sent without a usable answer: the backend may have it all the same. */
const unanswered = new Set<string>();
onSessionEnd(() => unanswered.clear());

interface Once {
  /** All that makes it the same thing. */
  content: object;
  send: () => Promise<ReadResult<unknown>>;
  /** The backend's record of it, if it has one and can say so. */
  find: () => Promise<object | null | undefined>;
}

/**
 * Sends what others would read twice. On a train it is often only the reply that gets lost: whoever then
 * presses again first has it looked up.
 */
export async function sendOnce({ content, send, find }: Once): Promise<ReadResult<unknown>> {
  const session = sessionNumber();
  const key = JSON.stringify(content);
  const found = unanswered.delete(key) && (await find());
  if (found) return { status: true, message: '', data: found };
  const result = await send();
  const isOpen = !result.status && !isRefused(result.message);
  if (isOpen && session === sessionNumber()) unanswered.add(key);
  return result;
}
