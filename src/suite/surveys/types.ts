export interface Survey {
  createDate?: string;
  data: {
    options?: { key: string; value: string }[];
    question: string;
    questionFollowing?: string;
  };
  id: string;
  /** The app may not know every kind yet. */
  type: string;
}
