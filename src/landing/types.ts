/** Versions such as "2.3.1"; empty when the backend names none. */
export interface LatestBuild {
  minimum_supported_version: string;
  current_version: string;
}
