import * as api from '#/api/addresses';
import {requireAnswer} from '#/api/requests';
import type {AddressWithRole} from '#/api/types/address';
import {put, type SagaGenerator} from '#/core/effects';
import {setAddresses, setHasShippedBefore} from './actions';

/** Fetches the person's addresses, and keeps them. */
export function* fetchSavedAddresses(): SagaGenerator<AddressWithRole[]> {
  const {addresses, hasShippedBefore} = yield* requireAnswer(api.getAddresses);
  yield* put(setHasShippedBefore(hasShippedBefore));
  yield* put(setAddresses(addresses));
  return addresses;
}
