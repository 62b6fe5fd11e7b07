import { useState } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import { strings } from '@/core/tables/strings';
import { wait } from '@/platform/wait';

import { usernameProblem, type UsernameForm } from './usernames';

/** "refused" without asking the backend, "taken" also when the backend couldn't be asked. */
type Outcome = 'unchecked' | 'refused' | 'free' | 'taken';

export interface UsernameVerdict {
  /** The name that it is about. */
  name?: string;
  status: Outcome | 'checking';
  /** While a name is being checked: what became of the one before it. */
  before?: Outcome;
  /** What to tell the user, if anything. */
  message?: string;
}

/** What the last check that has ended came to. */
export const lastOutcome = ({ status, before = 'unchecked' }: UsernameVerdict): Outcome =>
  status === 'checking' ? before : status;

/**
 * Finds out whether a username can be had, while it is typed. `ask` gets the backend's reply to a
 * name. Call `check` with every change of the field: only the last name counts, however late the
 * replies to earlier ones arrive. `own` is the name that the person has already: it stays theirs,
 * whatever the rules for new ones.
 */
export function useUsernameCheck(
  form: UsernameForm,
  ask: (name: string, signal: AbortSignal) => Promise<unknown>,
  own?: string,
) {
  const turns = useLatestOnly();
  const [verdict, setVerdict] = useState<UsernameVerdict>({ status: 'unchecked' });

  /** Resolves to whether the name can be had: not when another one has been typed meanwhile. */
  async function check(name: string, pauseMs = form.pauseMs): Promise<boolean> {
    const signal = turns.next();
    if (name !== '' && name === own) {
      setVerdict({ name, status: 'free' });
      return true;
    }
    const message = usernameProblem(form, name);
    if (message !== undefined) {
      setVerdict({ name, status: 'refused', message });
      return false;
    }
    // Asking again about the same name leaves what is on the screen until the reply is in.
    setVerdict((last) =>
      last.name === name ? last : { name, status: 'checking', before: lastOutcome(last) },
    );
    await wait(pauseMs);
    if (signal.aborted) return false;
    const isFree = form.isFree(await ask(name, signal));
    if (signal.aborted) return false;
    setVerdict(
      isFree
        ? { name, status: 'free' }
        : { name, status: 'taken', message: strings.lblUsernameError },
    );
    return isFree;
  }

  return { verdict, check };
}
