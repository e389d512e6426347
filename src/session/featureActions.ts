import {createAction} from '@reduxjs/toolkit';
import type {VerificationStep} from '#/api/types/bootstrap';
import type {DeviceStateReport} from '#/api/types/deviceState';
import type {VipPlusContainer} from '#/api/types/vipPlus';
import type {Position} from '#/platform/location';

/**
 * The actions that the session dispatches for the features. The features' slices and sagas handle them, so
 * that the session doesn't depend on any feature.
 */

/** Clears the data and errors of the signed-out screens. */
export const reset = createAction('onboarding/RESET');

/** A user on the waitlist has closed the waitlist's screen to look around in the app. */
export const updateWaitlistDismissed = createAction('signup/UPDATE_WAITLIST_DISMISSED');

export const gotGeolocation = createAction<Position>('signup/GOT_GEOLOCATION');
/** Stores data about the device, such as its location and battery level, for later loan requests. */
export const setDeviceState = createAction<DeviceStateReport>('signup/UPDATE_DEVICE_STATE');

/** Logs the user in to the marketplace. The payload is the access token. */
export const authenticateMarketplace = createAction<string>('marketplace/AUTHENTICATE_MARKETPLACE');

export const processVerificationSteps = createAction<VerificationStep[] | null | undefined>(
  'kyc/VERIFICATION_STEPS',
);
export const setUpdateContainer = createAction<VipPlusContainer | null | undefined>(
  'vipPlus/SET_UPDATE_CONTAINER',
);

/** Starts listening to push messages, as soon as the user has allowed them. */
export const notificationCapabilityUpdate = createAction(
  'firebase/START_LISTENING_TO_NOTIFICATION',
);

/**
 * Fetches the sections of the home screen's online view. The payload is 1 if the home screen requests them,
 * and 2 if the PIN lock preloads them. A newer fetch with the same payload cancels the earlier one.
 */
export const getHomeScreenSections = createAction<1 | 2>('homescreen/GET_SECTIONS');

export const getAccountDetails = createAction('account/GET_ACCOUNT_DETAILS');
/** Fetches the result of an identity verification. */
export const getUserVerificationStatus = createAction('account/GET_USER_VERIFICATION_STATUS');

/** The user has been prompted for their location, and has allowed or denied it. */
export const updateNavBackFromLocationScreen = createAction<boolean>(
  'homeScreen/UPDATE_NAV_BACK_FROM_LOCATION_SCREEN',
);

/** Sends the user's id to the deep-link service. */
export const branchSetIdentity = createAction<string>('branch/SET_IDENTITY');
