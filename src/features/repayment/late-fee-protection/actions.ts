import {createAction} from '@reduxjs/toolkit';
import type {LateFeeProtectionDetails, PaymentCard} from '#/api/types/payments';

/** Whether late-fee protection is on, and with which card. */
export type Protection = Pick<LateFeeProtectionDetails, 'isEnabled' | 'selectedCard'>;

export const getLateFeeProtectionDetails = createAction(
  'lateFeeProtection/GET_LATE_FEE_PROTECTION_DETAILS',
);
/** Turns late-fee protection on, or changes its card. */
export const optInLateFeeProtection = createAction<PaymentCard>(
  'lateFeeProtection/OPT_IN_LATE_FEE_PROTECTION',
);
export const optOutLateFeeProtection = createAction(
  'lateFeeProtection/OPT_OUT_LATE_FEE_PROTECTION',
);

export const updateIsLoading = createAction<boolean>('lateFeeProtection/UPDATE_IS_LOADING');
export const updatePayload = createAction<LateFeeProtectionDetails>(
  'lateFeeProtection/UPDATE_PAYLOAD',
);
/** No screen dispatches this action yet, because `updatePayload` already stores the selected card. */
export const updateSelectedCard = createAction<PaymentCard>(
  'lateFeeProtection/UPDATE_SELECTED_CARD',
);
export const changedProtection = createAction<Protection>('lateFeeProtection/CHANGED');
