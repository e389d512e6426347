import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  EMAIL_SEND_VERIFICATION,
  HIDE_APP_RATING_PROMPT,
  PHONE_UPDATE_VERIFICATION_CODE,
  PHONE_UPDATE_VERIFICATION_CODE_CONFIRM,
  PIN,
  PROFILE,
  urlOf,
} from '#/api/endpoints';
import {pinChangeResponse, profile} from '#/api/responseDefaults';
import type {PinChange} from '#/api/types/profile';
import type {PhoneNumber} from '#/api/types/session';

export const getProfile = () =>
  withDefaults(profile, shortTimeout.get(PROFILE, undefined, 'GET_PROFILE_REQUEST'));

export const putProfile = (email: string) =>
  withDefaults(profile, TavuApiClient.put(PROFILE, {email}, 'PUT_PROFILE_REQUEST'));

export const putPin = (change: PinChange) =>
  withDefaults(pinChangeResponse, TavuApiClient.put(PIN, change, 'PIN_REQUEST'));

export const sendVerificationEmail = () =>
  TavuApiClient.post(EMAIL_SEND_VERIFICATION, undefined, 'EMAIL_SEND_VERIFICATION_REQUEST');

export const createVerificationCodeForPhoneUpdate = (phoneNumber: PhoneNumber) =>
  TavuApiClient.post(PHONE_UPDATE_VERIFICATION_CODE, {phoneNumber}, 'RECOVERY_NEW_PHONE_ENTRY');

export const confirmVerificationCodeForPhoneUpdate = (phoneNumber: PhoneNumber, code: string) =>
  withDefaults(
    profile,
    TavuApiClient.put(
      PHONE_UPDATE_VERIFICATION_CODE_CONFIRM,
      {phoneNumber, code},
      'RECOVERY_NEW_PHONE_CODE_VERIFICATION',
    ),
  );

export const hideAppRatingPrompt = () =>
  TavuApiClient.post(HIDE_APP_RATING_PROMPT, undefined, 'APP_RATING_PROMPT_REQUEST');

export const softDeleteAccount = (userUuid: string) =>
  TavuApiClient.delete(urlOf`v2/app/user/${userUuid}/delete`);
