/** Invites the person to rate the app in its store. A browser has no store to ask. */
export async function requestStoreReview(): Promise<void> {}
