/*
 * Answers "free" at once, without putting a question to anybody.
 */
import type { AskForDownloads } from './pdfTypes';

export const askForDownloads: AskForDownloads = () => Promise.resolve('free');
