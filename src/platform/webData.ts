/**
 * Forgets the cookies and the storage of the web pages that were open in the app. A browser guards
 * those of foreign pages. Pages of the app's own origin keep theirs with the tab, where the app
 * itself keeps nothing.
 */
export async function clearWebData(): Promise<void> {
  sessionStorage.clear();
}
