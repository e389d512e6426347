import type {PhoneNumber} from '#/api/types/session';
import {type SagaGenerator, select} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {askFrom} from '../askFrom';
import {getMobileVerificationPhoneNumber} from '../phone-verification/selectors';

/** Calls `askFrom` with the phone number that was typed. */
export function* withPhoneNumber<Answer>(
  screen: string,
  request: (phoneNumber: PhoneNumber) => SagaGenerator<Answer>,
  goOn: (answer: Answer) => Generator,
) {
  const phoneNumber = yield* select(getMobileVerificationPhoneNumber);
  if (!phoneNumber) {
    throw new InvalidApplicationStateError('Invalid null phone number');
  }
  yield* askFrom(screen, () => request(phoneNumber), goOn);
}
