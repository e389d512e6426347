/** The package names of the apps on the device, which only Android tells. */
export async function getInstalledApps(): Promise<string[]> {
  return [];
}
