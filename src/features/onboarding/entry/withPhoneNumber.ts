import type {PhoneNumber} from '#/api/types/session';
import {call, type SagaGenerator, select} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {getMobileVerificationPhoneNumber} from '../phone-verification/selectors';
import {requestForScreen} from '../requestForScreen';

export function* requirePhoneNumber(): SagaGenerator<PhoneNumber> {
  const phoneNumber = yield* select(getMobileVerificationPhoneNumber);
  if (!phoneNumber) {
    throw new InvalidApplicationStateError('Invalid null phone number');
  }
  return phoneNumber;
}

/** Like `requestForScreen`, but passes the typed phone number to the request. */
export function* withPhoneNumber<Result>(
  screen: string,
  request: (phoneNumber: PhoneNumber) => SagaGenerator<Result>,
  onSuccess: (response: Result) => Generator,
) {
  const phoneNumber = yield* call(requirePhoneNumber);
  yield* requestForScreen(screen, () => request(phoneNumber), onSuccess);
}
