import {call, type SagaGenerator} from '#/core/effects';

/** For each subject, a promise that resolves when its latest change has ended. */
const latestChanges = new Map<string, Promise<void>>();

/**
 * Sends a change after the earlier changes of the same subject have ended. The back end could process
 * simultaneous requests in the wrong order, and keep what the user has replaced. Use this if the user can
 * leave a slow form and submit it again.
 */
export function* changeInOrder<Result>(
  subject: string,
  change: () => SagaGenerator<Result>,
): SagaGenerator<Result> {
  const previous = latestChanges.get(subject);
  let finish = () => {};
  latestChanges.set(
    subject,
    new Promise(resolve => {
      finish = () => resolve(previous);
    }),
  );
  try {
    yield* call(async () => previous);
    return (yield* call(change)) as Result;
  } finally {
    finish();
  }
}
