import * as api from '#/api/payments';
import {storeResponse} from '#/api/requests';
import {setPaymentHeader} from './actions';

/** Fetches the user's debt and payment methods, including their debit cards. */
export const fetchPaymentHeader = () => storeResponse(setPaymentHeader, api.getMakePaymentDetails);
