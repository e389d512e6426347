/** The latest first: a sheet or a dialog lies over the screen that listens as well. */
const listeners: (() => boolean)[] = [];

// Going back takes this entry from the browser's history, instead of the page. A browser skips one
// that was made before the person has done anything.
function addEntry() {
  if (!window.history.state) {
    window.history.pushState({isInApp: true}, '');
  }
}

function onPopState() {
  if (window.history.state) {
    return; // Forward again, to where the app is already.
  }
  if (listeners[0]?.()) {
    addEntry();
  } else {
    window.history.back();
  }
}

/** The way back that the app doesn't draw itself: Android's key or gesture, a browser's button. */
export const hardwareBackButton = {
  /**
   * The listener goes back, and tells whether there was anywhere to go. If not, a browser leaves the
   * page, while the app on a phone stays open.
   */
  subscribe(goBack: () => boolean): () => void {
    window.addEventListener('click', addEntry, true);
    window.addEventListener('popstate', onPopState);
    listeners.unshift(goBack);
    return () => {
      listeners.splice(listeners.indexOf(goBack), 1);
    };
  },
};
