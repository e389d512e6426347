import type {RootState} from '#/core/state';

export const getLoanRefinancing = ({loanRefinancing}: RootState) => loanRefinancing;
