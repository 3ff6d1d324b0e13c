export const createHomeData = () => ({
  pushMessages: [] as { data: { action: string }; isTapped?: boolean; userRef: string }[],
});
