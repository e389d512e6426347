import * as api from '#/api/payments';
import {storeResponse} from '#/api/requests';
import {setPaymentHeader} from './actions';

/** Fetches what is owed and how it can be paid, with the debit cards. */
export const fetchPaymentHeader = () => storeResponse(setPaymentHeader, api.getMakePaymentDetails);
