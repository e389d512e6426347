import type {RootState} from '#/core/state';

export const getRepayment = ({repayment}: RootState) => repayment;
