/*
 * In a browser, a page is handed straight to `openOutside`.
 */
import { openOutside } from './links';

export async function openPage(url: string) {
  await openOutside(url);
}
