/** The package names of the installed apps. Only Android reveals them. */
export async function getInstalledApps(): Promise<string[]> {
  return [];
}
