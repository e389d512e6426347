/** By how much the back end's clock is ahead of the phone's, which anybody may set. */
let lead = 0;

/** Each answer of the back end tells the time. */
export function setBackEndTime(date: string | null) {
  const time = Date.parse(date ?? '');
  if (!Number.isNaN(time)) {
    lead = time - Date.now();
  }
}

/** In milliseconds, like `Date.now()`, and the same before and after the phone's clock was set. */
export const getTime = () => Date.now() + lead;
