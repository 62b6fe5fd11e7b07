import { isRefused, type ReadResult } from './results';
import { onSessionEnd, sessionNumber } from '../session/sessionEnd';

/** What was sent without a usable answer: the backend may have it all the same. */
const unanswered = new Set<string>();
onSessionEnd(() => unanswered.clear());

interface Said {
  body: string;
  media_data?: readonly { media_name?: string }[];
}

const namesOf = ({ media_data: media = [] }: Said) =>
  media.map(({ media_name: name }) => name).join();

const saySame = (one: Said, other: Said): boolean =>
  one.body.trim() === other.body.trim() && namesOf(one) === namesOf(other);

interface Once<Content extends Said> {
  /** Its words and pictures, and where they go. */
  content: Content;
  send: () => Promise<ReadResult<unknown>>;
  /** What the backend has got last from this person, of the same kind and in the same place. */
  findLatest: () => Promise<Said | undefined>;
}

/**
 * Sends what others would read twice. On a train it is often only the reply that gets lost: whoever then
 * presses again first has it looked up. Only the latest can be it: an older one with the same words is
 * another.
 */
export async function sendOnce<Content extends Said>({
  content,
  send,
  findLatest,
}: Once<Content>): Promise<ReadResult<unknown>> {
  const session = sessionNumber();
  const key = JSON.stringify(content);
  const latest = unanswered.delete(key) ? await findLatest() : undefined;
  if (latest && saySame(latest, content)) return { status: true, message: '', data: latest };
  const result = await send();
  const isOpen = !result.status && !isRefused(result.message);
  if (isOpen && session === sessionNumber()) unanswered.add(key);
  return result;
}
