/** The service leaves fields out, or sends null for them. Zero and an empty text are given. */
export const isGiven = <Value>(value: Value | null | undefined): value is Value =>
  value !== null && value !== undefined;
