export const createHomeData = () => ({
  /** Who has read the news about the app. */
  productUpdatesSeenBy: new Set<string>(),
  pushMessages: [] as { data: { action: string }; isTapped?: boolean; userRef: string }[],
});
