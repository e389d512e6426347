export interface ToastContent {
  title: string;
  text?: string;
  position?: 'top' | 'bottom';
}

type Host = (content: ToastContent) => void;

let host: Host | undefined;

/** Tells of an error in passing, over whatever screen is up. */
export function showErrorToast(content: ToastContent) {
  host?.(content);
}

/** For the one place that draws the toasts. Gives back what ends this. */
export function hostToasts(newHost: Host) {
  host = newHost;
  return () => {
    host = undefined;
  };
}
