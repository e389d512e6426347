import type {RootState} from '#/core/state';
import {isExperimentOn} from '#/session/experiments';

export const getBillPayHub = ({billPayHub}: RootState) => billPayHub;

export const isBillPayHubActive = (state: RootState): boolean =>
  isExperimentOn(state, 'bill_pay_hub');
