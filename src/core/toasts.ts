interface ToastContent {
  title: string;
  text?: string;
}

export interface Toast extends ToastContent {
  type: 'error' | 'success';
}

type Host = (toast: Toast) => void;

let host: Host | undefined;

/** Tells of an error in passing, over whatever screen is up. */
export function showErrorToast(content: ToastContent) {
  host?.({...content, type: 'error'});
}

/** Tells in passing that something worked which the screen doesn't show by itself. */
export function showSuccessToast(content: ToastContent) {
  host?.({...content, type: 'success'});
}

/** For the one place that draws the toasts. Gives back what ends this. */
export function hostToasts(newHost: Host) {
  host = newHost;
  return () => {
    host = undefined;
  };
}
