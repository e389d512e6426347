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
  /** What a press does, besides taking it away. */
  onPress?: () => void;
}

interface Host {
  show: (toast: Toast) => void;
  hide?: (only?: Toast) => void;
}

/** The app's own host, followed by those of open sheets. */
const hosts: Host[] = [];

/** Shows a toast in front. A lasting one is about the screen, so an open sheet doesn't show it. */
export const showToast = (toast: Toast) =>
  (toast.duration === Infinity ? hosts[0] : hosts.at(-1))?.show(toast);

/** Shows a brief error message over whatever screen is up. */
export const showErrorToast = (content: ToastContent) => showToast({...content, type: 'error'});

/** Confirms something that the screen itself doesn't show. */
export const showSuccessToast = (content: ToastContent) => showToast({...content, type: 'success'});

/** Says something that isn't over yet, or that didn't come about. */
export const showWarningToast = (content: ToastContent) => showToast({...content, type: 'warning'});

/** Takes away all toasts, also those that wait, or only this one if it is shown. */
export function hideToasts(only?: Toast) {
  for (const host of hosts) {
    host.hide?.(only);
  }
}

/** For the component that draws the toasts. Returns a function that stops it. */
export function hostToasts(show: Host['show'], hide?: Host['hide']) {
  const host = {show, hide};
  hosts.push(host);
  return () => {
    hosts.splice(hosts.indexOf(host), 1);
  };
}
