/** The way back that the app doesn't draw itself: Android's key or gesture, a browser's button. */
export const hardwareBackButton = {
  /**
   * The listener goes back, and tells whether there was anywhere to go. If not, a browser leaves the
   * page, while the app on a phone stays open.
   */
  subscribe(goBack: () => boolean): () => void {
    // Going back takes this entry from the browser's history, instead of the page. A browser skips
    // one that was made before the person has done anything.
    const addEntry = () => {
      if (!window.history.state) {
        window.history.pushState({isInApp: true}, '');
      }
    };
    const onPopState = () => {
      if (window.history.state) {
        return; // Forward again, to where the app is already.
      }
      if (goBack()) {
        addEntry();
      } else {
        window.history.back();
      }
    };
    window.addEventListener('click', addEntry, true);
    window.addEventListener('popstate', onPopState);
    return () => {
      window.removeEventListener('click', addEntry, true);
      window.removeEventListener('popstate', onPopState);
    };
  },
};
