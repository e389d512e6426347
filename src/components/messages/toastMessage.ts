/** What a toast says. Raise `count` to say the same again. An empty message is no toast. */
export type ToastMessage = {message: string; count: number};

/** A toast that a screen chooses itself. Keep it in a state: a new record shows it again. */
export type Toast = {
  type?: 'error' | 'warning' | 'info' | 'success';
  toastMessage: ToastMessage;
};

export function errorMesssageToToast(error?: Partial<ToastMessage> | null): ToastMessage {
  return {message: (error?.message ?? '').trim(), count: error?.count ?? 0};
}
