import * as api from '#/api/addresses';
import {requireResponse} from '#/api/requests';
import type {AddressWithRole} from '#/api/types/address';
import {put, type SagaGenerator} from '#/core/effects';
import {setAddresses, setHasShippedBefore} from './actions';

/** Fetches the user's addresses, and stores them. */
export function* fetchSavedAddresses(): SagaGenerator<AddressWithRole[]> {
  const {addresses, hasShippedBefore} = yield* requireResponse(api.getAddresses);
  yield* put(setHasShippedBefore(hasShippedBefore));
  yield* put(setAddresses(addresses));
  return addresses;
}
