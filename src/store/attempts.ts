/** Something that the service was asked to make, for as long as it hasn't said what became of it. */
export interface Attempt {
  args: unknown;
  id: string;
  /** Somebody else's, who only passes by: it isn't saved. */
  isPassing?: boolean;
  /** Its answer may still come. */
  isRunning?: boolean;
  name: string;
  sentDate: number;
  userRef: string;
}

export interface AttemptActions {
  ATTEMPT_BEGIN: { attempt: Attempt };
  ATTEMPT_END: { attemptId: string };
  ATTEMPT_LOST: { attemptId: string };
}
