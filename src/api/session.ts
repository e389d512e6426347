import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  BOOTSTRAP,
  CONFIRM_MOBILE_VERIFICATION,
  DEVICE_STATE,
  LOGIN,
  LOGOUT,
  SEND_MOBILE_VERIFICATION,
  UPSERT_NOTIFICATION_TOKEN,
} from '#/api/endpoints';
import type {ApiResponse} from '#/api/response';
import {authResponse, bootstrapPayload} from '#/api/responseDefaults';
import type {DeviceStateReport} from '#/api/types/deviceState';
import type {AuthResponse, LoginResponse, PhoneNumber} from '#/api/types/session';

const LOGOUT_TIMEOUT_MS = 10_000;

export const createMobileVerification = (phoneNumber: PhoneNumber, smsOnly: boolean) =>
  TavuApiClient.post(SEND_MOBILE_VERIFICATION, {phoneNumber, smsOnly}, 'CODE_SEND_REQUEST');

/** Checks the code that the user was sent. Parses the response as JSON, whatever its content type is. */
export async function confirmMobileVerification(
  phoneNumber: PhoneNumber,
  code: string,
): Promise<ApiResponse<AuthResponse>> {
  const response = await withDefaults(
    authResponse,
    TavuApiClient.put(CONFIRM_MOBILE_VERIFICATION, {phoneNumber, code}, 'CODE_CONFIRM_REQUEST'),
  );
  return {...response, contentType: 'application/json'};
}

export const loginWithPinCode = (pin: string) =>
  shortTimeout.post<LoginResponse>(LOGIN, {pin}, 'LOGIN_PIN_REQUEST');

export const logout = () =>
  TavuApiClient.makeRequestInternal<void>(
    'DELETE',
    LOGOUT,
    undefined,
    'LOGOUT_REQUEST',
    LOGOUT_TIMEOUT_MS,
  );

export const bootstrap = () =>
  withDefaults(
    bootstrapPayload,
    shortTimeout.get(BOOTSTRAP, {includeStubbedCards: false}, 'BOOTSTRAP_REQUEST'),
  );

export const updateDeviceState = (report: DeviceStateReport) =>
  TavuApiClient.post(DEVICE_STATE, report, 'DEVICE_STATE_REQUEST');

export const upsertNotificationToken = (token: string) =>
  TavuApiClient.put(UPSERT_NOTIFICATION_TOKEN, {token}, 'NOTIFICATIONS_REGISTER_REQUEST');
