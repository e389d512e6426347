import type {PayloadAction} from '@reduxjs/toolkit';
import {abortRequests} from '#/api/client';
import {UnauthenticatedError} from '#/api/errors';
import {unauthenticated} from '#/api/gateActions';
import {apiSaga, handleApiError} from '#/api/requests';
import {logout as sendLogout} from '#/api/session';
import type {AuthAction} from '#/api/types/session';
import {all, call, put, select, takeEvery, takeLeading, wrapInTask} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {restartedAfterCrash} from '#/core/restartedAfterCrash';
import type {RootState} from '#/core/state';
import {hideToasts} from '#/core/toasts';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {plainStorage} from '#/platform/plainStorage';
import {secureStorage} from '#/platform/secureStorage';
import {closeDialogs, showAlert} from '#/platform/showAlert';
import {clearWebData} from '#/platform/webData';
import {bootstrap} from '#/session/bootstrap/actions';
import {authenticateMarketplace, getHomeScreenSections} from '#/session/featureActions';
import * as actions from './actions';
import {getAccessToken, getIsLoggedIn} from './selectors';
import {INSTALLATION_ID_KEY, INSTALLED_KEY, oldKeys, secretKeys} from './storageKeys';

function storeCredentials({accessToken, authAction}: actions.Credentials) {
  return Promise.all([
    secureStorage.setItem(secretKeys.accessToken, accessToken),
    secureStorage.setItem(secretKeys.authAction, authAction),
  ]);
}

function* updateAuthState({payload}: PayloadAction<actions.Credentials>) {
  yield* put(actions.setCredentials(payload));
  if (payload.authAction === 'API') {
    // Fetch the home screen while the credentials are being stored.
    yield* put(getHomeScreenSections(1));
    yield* call(storeCredentials, payload);
  }
}

function* updatePinHash({payload}: PayloadAction<string>) {
  yield* call(secureStorage.setItem, secretKeys.pinHash, payload);
}

async function readCredentials(): Promise<actions.Credentials | undefined> {
  const [accessToken, authAction] = await Promise.all([
    secureStorage.getItem(secretKeys.accessToken),
    secureStorage.getItem(secretKeys.authAction),
  ]);
  return accessToken && authAction
    ? {accessToken, authAction: authAction as AuthAction}
    : moveOldCredentials();
}

/**
 * Moves the session that an older version of the app has stored into secure storage. The old values are
 * removed last, so that the session can't be lost.
 */
async function moveOldCredentials(): Promise<actions.Credentials | undefined> {
  const [accessToken, pinHash] = await Promise.all([
    plainStorage.getItem(oldKeys.accessToken),
    plainStorage.getItem(oldKeys.pinHash),
  ]);
  const credentials = accessToken ? ({accessToken, authAction: 'API'} as const) : undefined;
  if (credentials) {
    await storeCredentials(credentials);
  }
  if (pinHash) {
    await secureStorage.setItem(secretKeys.pinHash, pinHash);
  }
  await Promise.all([
    plainStorage.removeItem(oldKeys.accessToken),
    plainStorage.removeItem(oldKeys.pinHash),
  ]);
  return credentials;
}

/** Reads the PIN hash. If that fails, returns null, and the PIN lock fetches the hash from the back end. */
const readPinHash = () => secureStorage.getItem(secretKeys.pinHash).catch(() => null);

const loadStoredAuthState = wrapInTask(function* () {
  try {
    yield* call(() => deleteFormerSecrets().catch(reportError));
    const credentials = yield* call(readCredentials);
    if (credentials?.authAction === 'API') {
      yield* put(actions.setCredentials(credentials));
      yield* put(actions.resumedSession());
      yield* put(authenticateMarketplace(credentials.accessToken));
    }
    const pinHash = yield* call(readPinHash);
    if (pinHash) {
      yield* put(actions.loadedPinHash(pinHash));
    }
  } catch (error) {
    // The user can sign in again. The stored session stays, so that the next start can resume it.
    reportError(error);
  } finally {
    // The app shows its launch screen until this action is dispatched.
    yield* put(actions.hasLoadedStoredToken());
  }
});

const deleteSecrets = () =>
  Promise.all(Object.values(secretKeys).map(key => secureStorage.removeItem(key)));

/** Deletes the stored session. If that fails, the logout continues. */
const deleteStoredSession = () =>
  Promise.all([
    deleteSecrets(),
    ...Object.values(oldKeys).map(key => plainStorage.removeItem(key)),
  ]).catch(() => console.warn('Error removing stored login state'));

/**
 * Deletes the secrets of an earlier installation. When the app is removed, an iPhone deletes plain storage,
 * but not the secrets. So if plain storage is empty, the secrets are old.
 */
async function deleteFormerSecrets() {
  if (!devicePlatformIs('ios') || (await plainStorage.getItem(INSTALLED_KEY))) {
    return;
  }
  // Older versions of the app didn't store `INSTALLED_KEY`, but they stored at least one of these keys.
  const traces = await Promise.all(
    [INSTALLATION_ID_KEY, ...Object.values(oldKeys)].map(plainStorage.getItem),
  );
  if (traces.every(trace => trace === null)) {
    await deleteSecrets();
  }
  await plainStorage.setItem(INSTALLED_KEY, 'true');
}

function* reloadSession() {
  const accessToken = yield* select(getAccessToken);
  if (accessToken && (yield* select(getIsLoggedIn))) {
    yield* put(bootstrap());
    yield* put(authenticateMarketplace(accessToken));
  }
}

/** Ends the session on this device and returns to the first signed-out screen. */
function* resetAuthState() {
  yield* call(deleteStoredSession);
  yield* put(actions.logOutRequestCompleted());
}

/** Ends the session in the back end, and then on this device, even if the request has failed. */
function* logout() {
  try {
    yield* apiSaga(sendLogout);
    yield* call(resetAuthState);
  } catch (error) {
    // The reset closes all alerts, so the one about the failure comes after it.
    yield* call(resetAuthState);
    // After a 401, the session had already ended, for example because the account was deleted.
    if (!(error instanceof UnauthenticatedError)) {
      handleApiError(error);
    }
  }
}

/**
 * Whether a 401 response ends the session. At sign-in, it may only mean that the PIN was wrong. During a
 * logout or the deletion of the account, the session ends anyway.
 */
const getIsEndedBy401 = (state: RootState) =>
  getIsLoggedIn(state) && !state.auth.isLoggingOut && !state.auth.isDeletingAccount;

function* handleUnauthenticated({payload: message}: PayloadAction<string>) {
  if (yield* select(getIsEndedBy401)) {
    yield* call(resetAuthState);
    showAlert({title: message});
  }
}

export function* credentialsSaga() {
  yield* all([
    takeEvery(actions.updateAuthState, updateAuthState),
    takeEvery(restartedAfterCrash, reloadSession),
    takeEvery(actions.appStarted, loadStoredAuthState),
    takeLeading(actions.logout, logout),
    takeEvery(actions.logOutRequestCompleted, abortRequests),
    takeEvery([actions.logout, actions.logOutRequestCompleted], closeDialogs),
    takeEvery([actions.logout, actions.logOutRequestCompleted], () => hideToasts()),
    takeEvery(actions.logOutRequestCompleted, clearWebData),
    takeLeading(unauthenticated, handleUnauthenticated),
    takeEvery(actions.gotNewPinHash, updatePinHash),
  ]);
}
