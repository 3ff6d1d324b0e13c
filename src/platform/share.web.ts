export async function shareText(message: string): Promise<boolean> {
  if (navigator.share) {
    navigator.share({ text: message }).catch(() => undefined);
    return true;
  }
  await navigator.clipboard.writeText(message);
  return false;
}
