/** Whether the app can read the location without prompting the user. */
export async function isLocationAllowed(): Promise<boolean> {
  const status = await navigator.permissions?.query({name: 'geolocation'}).catch(() => undefined);
  return status?.state === 'granted';
}
