/** The system's own question for a review. It decides by itself whether it shows anything. */
export interface AppReview {
  isAvailable(): Promise<boolean>;
  /** Rejects when the question could not be asked. */
  ask(): Promise<void>;
}
