import type {Experiment} from '#/core/experiments';
import type {RootState} from '#/core/state';

export const getBillPayHub = ({billPayHub}: RootState) => billPayHub;

export const isBillPayHubActive = (experiments: Experiment[]): boolean =>
  experiments.some(({key, value}) => key === 'bill_pay_hub' && value === 'on');
