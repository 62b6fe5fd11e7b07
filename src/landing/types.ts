import { or, record, text, type Read } from '@/core/net/records';

/** Versions such as "2.3.1"; empty when the backend names none. */
export type LatestBuild = Read<typeof readLatestBuild>;
export const readLatestBuild = record({
  minimum_supported_version: or(text, ''),
  current_version: or(text, ''),
});
