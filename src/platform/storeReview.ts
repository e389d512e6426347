/** Prompts the user to rate the app in its store. Does nothing in a browser. */
export async function requestStoreReview(): Promise<void> {}
