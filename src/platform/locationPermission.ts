/** Calls back when the person allows, in the browser's settings, that the page knows their location. */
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
