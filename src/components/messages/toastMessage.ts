import type {CountedMessage} from '#/core/countedMessage';

/** A toast that a screen chooses itself. Keep it in a state: a new record shows it again. */
export type Toast = {
  type?: 'error' | 'warning' | 'info' | 'success';
  /** An empty message is no toast. */
  toastMessage: CountedMessage;
};

export function errorMesssageToToast(error?: Partial<CountedMessage> | null): CountedMessage {
  return {message: (error?.message ?? '').trim(), count: error?.count ?? 0};
}
