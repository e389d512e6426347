/** How far the back end's clock is ahead of the phone's. */
let offsetMs = 0;

/** Call this with the `Date` header of every response. */
export function setBackEndTime(date: string | null) {
  const time = Date.parse(date ?? '');
  if (!Number.isNaN(time)) {
    offsetMs = time - Date.now();
  }
}

/** Like `Date.now()`, but by the back end's clock, so that changing the phone's clock has no effect. */
export const getTime = () => Date.now() + offsetMs;
