interface ToastContent {
  title: string;
  text?: string;
}

export interface Toast extends ToastContent {
  type: 'error' | 'info' | 'success' | 'warning';
  /**
   * How long the toast stays, in milliseconds. Without a duration, it stays long enough to be read. If the
   * duration is infinite, a press doesn't hide the toast either.
   */
  duration?: number;
  /** Shows a spinner in place of the icon. */
  isLoading?: boolean;
  /** Called when the user presses the toast, which also hides it. */
  onPress?: () => void;
}

interface Host {
  show: (toast: Toast) => void;
  hide?: (only?: Toast) => void;
}

/** The components that render toasts: first the app's own, then those of open sheets. */
const hosts: Host[] = [];

/**
 * Shows a toast, above the open sheet if there is one. A toast with an infinite duration is about the screen
 * below the sheet, so it appears there.
 */
export const showToast = (toast: Toast) =>
  (toast.duration === Infinity ? hosts[0] : hosts.at(-1))?.show(toast);

/** Shows a brief error message over whatever screen is up. */
export const showErrorToast = (content: ToastContent) => showToast({...content, type: 'error'});

/** Confirms something that the screen itself doesn't show. */
export const showSuccessToast = (content: ToastContent) => showToast({...content, type: 'success'});

/** Reports that something is still pending, or that it didn't happen. */
export const showWarningToast = (content: ToastContent) => showToast({...content, type: 'warning'});

/** Hides all toasts, including queued ones. With `only`, hides just that toast. */
export function hideToasts(only?: Toast) {
  for (const host of hosts) {
    host.hide?.(only);
  }
}

/** Registers the component that renders the toasts. Returns a function that removes it. */
export function hostToasts(show: Host['show'], hide?: Host['hide']) {
  const host = {show, hide};
  hosts.push(host);
  return () => {
    hosts.splice(hosts.indexOf(host), 1);
  };
}
