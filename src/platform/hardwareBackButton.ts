/**
 * The latest listener comes first. Only the first one is called, because a sheet or dialog covers a screen
 * that also listens.
 */
const listeners: (() => boolean)[] = [];

/**
 * Adds an entry to the browser's history, so that the browser's back button removes this entry instead of
 * leaving the page. Runs on clicks, because browsers skip entries that were added before the user's first
 * interaction.
 */
function addHistoryEntry() {
  if (!window.history.state) {
    window.history.pushState({isInApp: true}, '');
  }
}

function onPopState() {
  if (window.history.state) {
    return; // The user has gone forward to the added entry, which changes nothing in the app.
  }
  if (listeners[0]?.()) {
    addHistoryEntry();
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
    window.addEventListener('click', addHistoryEntry, true);
    window.addEventListener('popstate', onPopState);
    listeners.unshift(goBack);
    return () => {
      listeners.splice(listeners.indexOf(goBack), 1);
    };
  },
};
