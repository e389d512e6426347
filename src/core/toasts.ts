interface ToastContent {
  title: string;
  text?: string;
}

export interface Toast extends ToastContent {
  type: 'error' | 'success' | 'warning';
}

type Host = (toast: Toast) => void;

let host: Host | undefined;

/** Shows a brief error message over whatever screen is up. */
export function showErrorToast(content: ToastContent) {
  host?.({...content, type: 'error'});
}

/** Confirms something that the screen itself doesn't show. */
export function showSuccessToast(content: ToastContent) {
  host?.({...content, type: 'success'});
}

/** Says something that isn't over yet, or that didn't come about. */
export function showWarningToast(content: ToastContent) {
  host?.({...content, type: 'warning'});
}

/** For the one component that draws the toasts. Returns a function that stops it. */
export function hostToasts(newHost: Host) {
  host = newHost;
  return () => {
    host = undefined;
  };
}
