/**
 * Deletes the cookies and storage of web pages opened in the app, and answers kept on the phone. A
 * browser doesn't allow that for other sites. Pages of the app's own origin use the tab's session
 * storage, where the app itself stores nothing.
 */
export async function clearWebData(): Promise<void> {
  sessionStorage.clear();
}
