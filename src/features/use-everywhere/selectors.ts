import type {RootState} from '#/core/state';

export const getUseEverywhere = ({useEverywhere}: RootState) => useEverywhere;

export const getCardOrder = ({useEverywhere}: RootState) => useEverywhere.physicalCardOrderDetails;

export const getBatch = ({useEverywhere}: RootState) => useEverywhere.batchFinancingState;
