/** Whether the app can read the location without prompting the user. */
export async function isLocationAllowed(): Promise<boolean> {
  const status = await navigator.permissions?.query({name: 'geolocation'}).catch(() => undefined);
  return status?.state === 'granted';
}

/** Calls `onAllowed` when the user allows access to the location in the browser's settings. */
export function watchLocationPermission(onAllowed: () => void): () => void {
  const controller = new AbortController();
  const {signal} = controller;
  navigator.permissions
    ?.query({name: 'geolocation'})
    .then(status => {
      const listener = () => status.state === 'granted' && onAllowed();
      status.addEventListener('change', listener, {signal});
    })
    .catch(() => {});
  return () => controller.abort();
}
