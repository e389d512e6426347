import type {CountedMessage} from '#/core/countedMessage';

/** What `ViewWithToast` shows over a screen. Keep it in a state: a new record shows it again. */
export type ScreenToast = {
  type?: 'error' | 'warning' | 'info' | 'success';
  /** An empty message is no toast. */
  toastMessage: CountedMessage;
};

export function errorMesssageToToast(error?: Partial<CountedMessage> | null): CountedMessage {
  return {message: (error?.message ?? '').trim(), count: error?.count ?? 0};
}
