/** A message for the user. If the same message is set again, its count grows, so that it is shown again. */
export interface CountedMessage {
  message: string;
  count: number;
}

export const noMessage: CountedMessage = {message: '', count: 0};

export const countMessage = (previous: CountedMessage, message: string): CountedMessage => ({
  message,
  count: message === previous.message ? previous.count + 1 : 0,
});
