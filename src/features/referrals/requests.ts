import {getErrorMessage} from '#/api/requests';
import {call, put} from '#/core/effects';
import {whileMarked} from '#/core/whileMarked';
import {duringSession} from '#/session/duringSession';
import {
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from './actions';

/** Runs work requested by a screen, which shows its error. */
export const carryOut = (work: () => Generator) =>
  duringSession(function* () {
    try {
      yield* call(work);
    } catch (error) {
      yield* put(setErrorMessage(getErrorMessage(error)));
    }
  });

/** The same, while the screens show that something is loading. */
export const whileLoading = (work: () => Generator) =>
  whileMarked([startBlockingNetworkRequest, finishBlockingNetworkRequest], () => carryOut(work));
