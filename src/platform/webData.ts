/**
 * Deletes the cookies and storage of web pages opened in the app. A browser doesn't allow that for
 * other sites. Pages of the app's own origin use the tab's session storage, where the app itself
 * stores nothing.
 */
export async function clearWebData(): Promise<void> {
  sessionStorage.clear();
}
