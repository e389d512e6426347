import type {PhoneNumber} from '#/api/types/session';
import {type SagaGenerator, select} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {getMobileVerificationPhoneNumber} from '../phone-verification/selectors';
import {requestForScreen} from '../requestForScreen';

/** Calls `requestForScreen` with the phone number that was typed. */
export function* withPhoneNumber<Answer>(
  screen: string,
  request: (phoneNumber: PhoneNumber) => SagaGenerator<Answer>,
  goOn: (answer: Answer) => Generator,
) {
  const phoneNumber = yield* select(getMobileVerificationPhoneNumber);
  if (!phoneNumber) {
    throw new InvalidApplicationStateError('Invalid null phone number');
  }
  yield* requestForScreen(screen, () => request(phoneNumber), goOn);
}
