import type {RootState} from '#/core/state';

export const getDirectLoan = ({directLoan}: RootState) => directLoan;
