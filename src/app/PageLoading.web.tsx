/** The page itself shows that something is on its way: see `public/index.html`. */
export function PageLoading() {
  return null;
}
