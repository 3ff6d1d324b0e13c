/** The newest version of a web app is the one that loads next. */
export async function openStorePage(_appStoreId?: string | null): Promise<boolean> {
  return true;
}
