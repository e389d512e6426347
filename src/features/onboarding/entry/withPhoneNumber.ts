import type {PhoneNumber} from '#/api/types/session';
import {type SagaGenerator, select} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {getMobileVerificationPhoneNumber} from '../phone-verification/selectors';
import {requestForScreen} from '../requestForScreen';

/** Like `requestForScreen`, but passes the typed phone number to the request. */
export function* withPhoneNumber<Result>(
  screen: string,
  request: (phoneNumber: PhoneNumber) => SagaGenerator<Result>,
  onSuccess: (response: Result) => Generator,
) {
  const phoneNumber = yield* select(getMobileVerificationPhoneNumber);
  if (!phoneNumber) {
    throw new InvalidApplicationStateError('Invalid null phone number');
  }
  yield* requestForScreen(screen, () => request(phoneNumber), onSuccess);
}
