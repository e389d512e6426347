import type {Experiment} from '#/core/experiments';

/** Whether the person may keep their billers and be reminded of their bills. */
export const isBillPayHubActive = (experiments: Experiment[] = []): boolean =>
  experiments.some(({key, value}) => key === 'bill_pay_hub' && value === 'on');
