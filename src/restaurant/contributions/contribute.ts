import { createContext, useContext } from 'react';

/**
 * Sends what somebody adds to the restaurant of the page. It answers with the message that thanks them;
 * without one it could not be sent.
 */
export type Send = () => Promise<{ thanks?: string; trouble?: string }>;

export const Contribute = createContext<(send: Send) => Promise<void>>(async () => undefined);

/** For all sections of a restaurant's page. `Contributions` around them waits, thanks and fetches the page anew. */
export const useContribute = () => useContext(Contribute);
