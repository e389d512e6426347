import {call, type SagaGenerator} from '#/core/effects';

interface Addition {
  answer: unknown;
}

/** What is being added, and what will have become of it: nothing if it fails. */
const additions = new Map<string, Promise<Addition | undefined>>();

const wait = (pending: Promise<Addition | undefined>) => pending;

/**
 * Adds what would be there twice if it were asked for twice. Who has left a slow form, and sends the same
 * again, gets the answer to the first try, and asks anew only if that has failed.
 */
export function* addOnce<Answer>(
  what: string,
  add: () => SagaGenerator<Answer>,
): SagaGenerator<Answer> {
  // If it fails, only the first of several waiting callers retries: the others wait for that.
  for (let pending = additions.get(what); pending; pending = additions.get(what)) {
    const earlier = yield* call(wait, pending);
    if (earlier) {
      return earlier.answer as Answer;
    }
  }
  let addition: Addition | undefined;
  let end = (_?: Addition) => {};
  const ending = new Promise<Addition | undefined>(resolve => {
    end = resolve;
  });
  additions.set(what, ending);
  try {
    const answer = (yield* call(add)) as Answer;
    addition = {answer};
    return answer;
  } finally {
    additions.delete(what);
    end(addition);
  }
}
