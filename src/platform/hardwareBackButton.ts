/** The latest comes first, since a sheet or a dialog covers a screen that also listens. */
const listeners: (() => boolean)[] = [];

// Going back then removes this entry from the browser's history, instead of leaving the page.
// Browsers skip entries that were added before the user has interacted with the page.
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

/** The system's back button: Android's key or gesture, or the browser's button. */
export const hardwareBackButton = {
  /**
   * `goBack` returns whether there was a screen to go back to. If not, a browser leaves the page,
   * while on a phone the app stays open.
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
