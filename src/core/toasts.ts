interface ToastContent {
  title: string;
  text?: string;
}

export interface Toast extends ToastContent {
  type: 'error' | 'success' | 'warning';
}

interface Host {
  show: (toast: Toast) => void;
  hide?: () => void;
}

let host: Host | undefined;

/** Shows a brief error message over whatever screen is up. */
export function showErrorToast(content: ToastContent) {
  host?.show({...content, type: 'error'});
}

/** Confirms something that the screen itself doesn't show. */
export function showSuccessToast(content: ToastContent) {
  host?.show({...content, type: 'success'});
}

/** Says something that isn't over yet, or that didn't come about. */
export function showWarningToast(content: ToastContent) {
  host?.show({...content, type: 'warning'});
}

/** Takes away what is shown. */
export function hideToasts() {
  host?.hide?.();
}

/** For the one component that draws the toasts. Returns a function that stops it. */
export function hostToasts(show: Host['show'], hide?: Host['hide']) {
  host = {show, hide};
  return () => {
    host = undefined;
  };
}
