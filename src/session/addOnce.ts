import {call, type SagaGenerator} from '#/core/effects';

interface Addition {
  response: unknown;
}

/** The requests in flight. Each promise resolves with the response, or with undefined after a failure. */
const pendingAdditions = new Map<string, Promise<Addition | undefined>>();

const waitFor = (pending: Promise<Addition | undefined>) => pending;

/**
 * Prevents duplicates from a request that isn't idempotent. If the user leaves a slow form and submits the
 * same data again, the second call waits for the response to the first. It only sends another request if the
 * first one fails.
 */
export function* addOnce<Result>(
  requestKey: string,
  sendRequest: () => SagaGenerator<Result>,
): SagaGenerator<Result> {
  // If the request fails, only the first of the waiting callers retries. The others wait again.
  for (
    let pending = pendingAdditions.get(requestKey);
    pending;
    pending = pendingAdditions.get(requestKey)
  ) {
    const earlier = yield* call(waitFor, pending);
    if (earlier) {
      return earlier.response as Result;
    }
  }
  let addition: Addition | undefined;
  let finish = (_?: Addition) => {};
  const completion = new Promise<Addition | undefined>(resolve => {
    finish = resolve;
  });
  pendingAdditions.set(requestKey, completion);
  try {
    const response = (yield* call(sendRequest)) as Result;
    addition = {response};
    return response;
  } finally {
    pendingAdditions.delete(requestKey);
    finish(addition);
  }
}
