/** Opens the app's page in the phone's settings. Throws in a browser. */
export async function openAppSettings(): Promise<void> {
  throw new Error('A browser has no settings of the app');
}
