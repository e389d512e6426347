/** Whether the location can be read without a question. */
export async function isLocationAllowed(): Promise<boolean> {
  const status = await navigator.permissions?.query({name: 'geolocation'}).catch(() => undefined);
  return status?.state === 'granted';
}

/** Calls back when the user allows access to their location in the browser's settings. */
export function watchLocationPermission(onAllowed: () => void): () => void {
  const watching = new AbortController();
  const {signal} = watching;
  navigator.permissions
    ?.query({name: 'geolocation'})
    .then(status => {
      const tell = () => status.state === 'granted' && onAllowed();
      status.addEventListener('change', tell, {signal});
    })
    .catch(() => {});
  return () => watching.abort();
}
