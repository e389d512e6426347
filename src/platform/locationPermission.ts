/** Calls back when the person allows, in the browser's settings, that the page knows their location. */
export function watchLocationPermission(onAllowed: () => void): () => void {
  const watch = new AbortController();
  navigator.permissions
    ?.query({name: 'geolocation'})
    .then(status =>
      status.addEventListener('change', () => status.state === 'granted' && onAllowed(), watch),
    )
    .catch(() => {});
  return () => watch.abort();
}
