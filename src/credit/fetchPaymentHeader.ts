import * as api from '#/api/payments';
import {storeResponse} from '#/api/requests';
import {setPaymentHeader} from './actions';

/** Fetches the user's debt, payment methods and debit cards. */
export const fetchPaymentHeader = () => storeResponse(setPaymentHeader, api.getMakePaymentDetails);
