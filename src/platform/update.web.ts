/** The server hands out the newest build. */
export const loadNewestBuild = () => window.location.reload();

export async function startUpdate(): Promise<boolean> {
  loadNewestBuild();
  return true;
}
