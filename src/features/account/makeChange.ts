import {call, type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import {type KeptRecord, whileTouching} from '#/core/upToDate';
import type {Undertaking} from '#/credit/under-way/actions';
import {type Kind, mayBegin, type Outcome, undertake} from '#/credit/under-way/undertake';

/** The `id` is what it is seen by afterwards, such as the new e-mail address. */
type Change = Pick<Undertaking, 'id' | 'title' | 'amount' | 'facts'>;

const getUnderWay = ({underWay}: RootState) => underWay;

/**
 * Changes something of the account, and hears what became of it. Fails when that was refused.
 *
 * The same may be asked for again at once. Anything else has to wait for a change that is in doubt,
 * which would undo it by arriving late.
 */
export function* makeChange<Answer>(
  kind: Kind,
  touches: KeptRecord[],
  change: Change,
  ask: () => SagaGenerator<Answer>,
): SagaGenerator<Outcome<Answer>> {
  const isOtherInDoubt = (yield* select(getUnderWay)).some(
    ({kind: name, id}) => name === kind.name && id !== change.id,
  );
  if (isOtherInDoubt && !(yield* call(mayBegin, kind, kind.name))) {
    return {isMade: false};
  }
  return yield* whileTouching(touches, () => undertake(kind, {...change, subject: kind.name}, ask));
}
