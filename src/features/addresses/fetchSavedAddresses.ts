import * as api from '#/api/addresses';
import {requireAnswer, requireMembers} from '#/api/requests';
import {put} from '#/core/effects';
import {bringUpToDate} from '#/core/upToDate';
import {setAddresses, setHasShippedBefore} from './actions';

/** Fetches the person's addresses, and keeps them. */
export function* fetchSavedAddresses() {
  yield* bringUpToDate('addresses', function* () {
    const answer = requireMembers(yield* requireAnswer(api.getAddresses), 'addresses');
    yield* put(setHasShippedBefore(answer.hasShippedBefore));
    yield* put(setAddresses(answer.addresses));
  });
}
