import type {CountedMessage} from '#/core/countedMessage';

/**
 * The toast that `ViewWithToast` shows. Keep the object in a state, because each new object shows the toast
 * again.
 */
export type ScreenToast = {
  type?: 'error' | 'warning' | 'info' | 'success';
  /** The text of the toast. If it is empty, there is no toast. */
  toastMessage: CountedMessage;
};

export function errorMesssageToToast(error?: Partial<CountedMessage> | null): CountedMessage {
  return {message: (error?.message ?? '').trim(), count: error?.count ?? 0};
}
