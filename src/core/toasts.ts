interface ToastContent {
  title: string;
  text?: string;
}

export interface Toast extends ToastContent {
  type: 'error' | 'info' | 'success' | 'warning';
  /** How long the toast stays, in milliseconds. By default, it stays long enough to be read. */
  duration?: number;
}

interface ToastRenderer {
  show: (toast: Toast) => void;
  hide?: (only?: Toast) => void;
}

/** The components that render toasts: first the one of the app, then those of open sheets. */
const toastRenderers: ToastRenderer[] = [];

/** Shows a toast in place of the previous one. If a sheet is open, the toast appears above it. */
export const showToast = (toast: Toast) => toastRenderers.at(-1)?.show(toast);

/** Shows a brief error message above the current screen. */
export const showErrorToast = (content: ToastContent) => showToast({...content, type: 'error'});

/** Shows a brief confirmation. Use it for results that the screen itself doesn't show. */
export const showSuccessToast = (content: ToastContent) => showToast({...content, type: 'success'});

/** Shows that an action is still pending, or wasn't carried out. */
export const showWarningToast = (content: ToastContent) => showToast({...content, type: 'warning'});

/** Hides the current toast. If `only` is set, hides just that toast. */
export function hideToasts(only?: Toast) {
  for (const renderer of toastRenderers) {
    renderer.hide?.(only);
  }
}

/** Registers a component that renders toasts. Returns a function that removes it. */
export function hostToasts(show: ToastRenderer['show'], hide?: ToastRenderer['hide']) {
  const renderer = {show, hide};
  toastRenderers.push(renderer);
  return () => {
    toastRenderers.splice(toastRenderers.indexOf(renderer), 1);
  };
}
