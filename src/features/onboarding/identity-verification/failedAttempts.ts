import type {RootState} from '#/core/state';

const MAX_ATTEMPTS = 3;

const countFailedAttempts = ({bootstrap}: RootState): number =>
  bootstrap.payload?.applicationState?.failedIdVerificationAttempts ?? 0;

export const isLastAttempt = (state: RootState) => countFailedAttempts(state) === MAX_ATTEMPTS - 1;

export const hasNoAttemptLeft = (state: RootState) => countFailedAttempts(state) >= MAX_ATTEMPTS;
