import {createAction} from '@reduxjs/toolkit';
import type {Failure} from '#/api/requests';
import type {LateFeeProtectionDetails, PaymentCard} from '#/api/types/payments';

/** Whether it is on, and with which card. */
export type Protection = Pick<LateFeeProtectionDetails, 'isEnabled' | 'selectedCard'>;

// Requests: the saga answers them.
export const getLateFeeProtectionDetails = createAction(
  'lateFeeProtection/GET_LATE_FEE_PROTECTION_DETAILS',
);
/** Also changes the card of a protection that is on. */
export const optInLateFeeProtection = createAction<PaymentCard>(
  'lateFeeProtection/OPT_IN_LATE_FEE_PROTECTION',
);
export const optOutLateFeeProtection = createAction(
  'lateFeeProtection/OPT_OUT_LATE_FEE_PROTECTION',
);

// What the slice keeps.
export const updateIsLoading = createAction<boolean>('lateFeeProtection/UPDATE_IS_LOADING');
export const updatePayload = createAction<LateFeeProtectionDetails>(
  'lateFeeProtection/UPDATE_PAYLOAD',
);
/** No screen dispatches this action yet, because the details contain the selected card. */
export const updateSelectedCard = createAction<PaymentCard>(
  'lateFeeProtection/UPDATE_SELECTED_CARD',
);
export const changedProtection = createAction<Protection>('lateFeeProtection/CHANGED');
/** Why the details could not be fetched. */
export const setFailure = createAction<Failure>('lateFeeProtection/SET_ERROR_MESSAGE');
