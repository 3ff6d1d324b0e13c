/** The server hands out the newest build. */
export async function startUpdate(): Promise<boolean> {
  window.location.reload();
  return true;
}
