/**
 * Deletes cached responses, and the cookies and storage of web pages that were opened in the app. In a
 * browser, the app can only clear its own session storage.
 */
export async function clearWebData(): Promise<void> {
  sessionStorage.clear();
}
