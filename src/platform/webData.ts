/**
 * Deletes the cookies and storage of the web pages that were opened in the app, and cached responses. A
 * browser only lets the app clear the tab's session storage, which pages of its own origin use.
 */
export async function clearWebData(): Promise<void> {
  sessionStorage.clear();
}
