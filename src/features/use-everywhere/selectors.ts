import type {RootState} from '#/core/state';

export const getUseEverywhere = ({useEverywhere}: RootState) => useEverywhere;

/** The physical card that is being ordered. */
export const getCardOrder = ({useEverywhere}: RootState) => useEverywhere.physicalCardOrderDetails;

/** The purchases that are to become one loan. */
export const getBatch = ({useEverywhere}: RootState) => useEverywhere.batchFinancingState;
