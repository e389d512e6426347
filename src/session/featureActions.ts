import {createAction} from '@reduxjs/toolkit';
import type {VerificationStep} from '#/api/types/bootstrap';
import type {DeviceStateReport} from '#/api/types/deviceState';
import type {VipPlusContainer} from '#/api/types/vipPlus';
import type {Position} from '#/platform/location';

/**
 * What the session hands to the features: their slices and sagas answer these actions, and the
 * session need not know them.
 */

/** Forgets what was typed and shown on the signed-out side. */
export const reset = createAction('onboarding/RESET');

/** Somebody on the waitlist looks around in the meantime. */
export const updateWaitlistDismissed = createAction('signup/UPDATE_WAITLIST_DISMISSED');

export const gotGeolocation = createAction<Position>('signup/GOT_GEOLOCATION');
/** Keeps the device's state, which requests for a loan carry. */
export const setDeviceState = createAction<DeviceStateReport>('signup/UPDATE_DEVICE_STATE');

/** Exchanges the access token for a session with the shop. */
export const authenticateMarketplace = createAction<string>('marketplace/AUTHENTICATE_MARKETPLACE');

export const processVerificationSteps = createAction<VerificationStep[] | null | undefined>(
  'kyc/VERIFICATION_STEPS',
);
export const setUpdateContainer = createAction<VipPlusContainer | null | undefined>(
  'vipPlus/SET_UPDATE_CONTAINER',
);

/** Push messages may be listened to from now on. */
export const notificationCapabilityUpdate = createAction(
  'firebase/START_LISTENING_TO_NOTIFICATION',
);

/**
 * Fetches the online view of the home screen. A fetch is cancelled by a newer one with the same key:
 * 1 for the home screen, 2 for the lock screen.
 */
export const getHomeScreenSections = createAction<1 | 2>('homescreen/GET_SECTIONS');

/** Fetches what the account tab shows. */
export const getAccountDetails = createAction('account/GET_ACCOUNT_DETAILS');
/** Asks the back end for the result of an identity check. */
export const getUserVerificationStatus = createAction('account/GET_USER_VERIFICATION_STATUS');

/** The user has been asked for their location, whatever they answered. */
export const updateNavBackFromLocationScreen = createAction<boolean>(
  'homeScreen/UPDATE_NAV_BACK_FROM_LOCATION_SCREEN',
);

/** Tells the deep-link service who the user is. */
export const branchSetIdentity = createAction<string>('branch/SET_IDENTITY');
