import type {PayloadAction} from '@reduxjs/toolkit';
import {abortRequests} from '#/api/client';
import {unauthenticated} from '#/api/gateActions';
import type {AuthAction} from '#/api/types/session';
import {all, call, put, select, takeEvery, takeLeading, wrapInTask} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {restartedAfterCrash} from '#/core/restartedAfterCrash';
import type {RootState} from '#/core/state';
import {hideToasts} from '#/core/toasts';
import {forgetCopiedSecret} from '#/platform/copySecret';
import {plainStorage} from '#/platform/plainStorage';
import {secureStorage} from '#/platform/secureStorage';
import {closeDialogs, showAlert} from '#/platform/showAlert';
import {clearWebData} from '#/platform/webData';
import {bootstrap} from '#/session/bootstrap/actions';
import {authenticateMarketplace, getHomeScreenSections} from '#/session/featureActions';
import * as actions from './actions';
import {queueLogout, sendPendingLogouts} from './pendingLogouts';
import {getAccessToken, getIsLoggedIn} from './selectors';
import {
  INSTALLATION_ID_KEY,
  INSTALLED_KEY,
  LEFT_BEHIND_KEY,
  oldKeys,
  secretKeys,
} from './storageKeys';

function storeCredentials({accessToken, authAction}: actions.Credentials) {
  return Promise.all([
    secureStorage.setItem(secretKeys.accessToken, accessToken),
    secureStorage.setItem(secretKeys.authAction, authAction),
  ]);
}

function* updateAuthState({payload}: PayloadAction<actions.Credentials>) {
  yield* put(actions.setCredentials(payload));
  if (payload.authAction === 'API') {
    // Home can send its first request already, while the credentials are being stored.
    yield* put(getHomeScreenSections(1));
    yield* call(storeCredentials, payload);
  }
}

function* updatePinHash({payload}: PayloadAction<string>) {
  yield* call(secureStorage.setItem, secretKeys.pinHash, payload);
}

async function readCredentials(): Promise<actions.Credentials | undefined> {
  try {
    const [accessToken, authAction] = await Promise.all([
      secureStorage.getItem(secretKeys.accessToken),
      secureStorage.getItem(secretKeys.authAction),
    ]);
    if (accessToken && authAction) {
      return {accessToken, authAction: authAction as AuthAction};
    }
  } catch {
    // What can't be read counts as absent.
  }
  return moveOldCredentials();
}

/** The old values are removed only when they are safe in their new place. */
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

const readPinHash = () => secureStorage.getItem(secretKeys.pinHash).catch(() => null);

const loadStoredAuthState = wrapInTask(function* () {
  try {
    yield* call(() => forgetFormerOwner().catch(reportError));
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
    reportError(error);
  } finally {
    // The app draws nothing before this.
    yield* put(actions.hasLoadedStoredToken());
  }
});

interface Storage {
  setItem(key: string, value: string): Promise<unknown>;
  removeItem(key: string): Promise<unknown>;
}

/** What can't be removed is at least emptied: nobody else may open this session. */
async function forget(storage: Storage, key: string) {
  try {
    await storage.removeItem(key);
  } catch {
    console.warn('Error removing stored login state');
    await storage.setItem(key, '').catch(reportError);
  }
}

const forgetSecrets = () =>
  Promise.all(Object.values(secretKeys).map(key => forget(secureStorage, key)));

const forgetStoredSession = () =>
  Promise.all([forgetSecrets(), ...Object.values(oldKeys).map(key => forget(plainStorage, key))]);

/**
 * An iPhone keeps the secrets of an app that was removed, and hands them to whoever installs it
 * again. Plain storage goes with the app: if it knows of no earlier start, they are forgotten.
 */
async function forgetFormerOwner() {
  if (await plainStorage.getItem(INSTALLED_KEY)) {
    return;
  }
  // Versions without that mark left others.
  const traces = await Promise.all(
    [INSTALLATION_ID_KEY, ...Object.values(oldKeys)].map(plainStorage.getItem),
  );
  if (traces.every(trace => trace === null)) {
    await Promise.all([forgetSecrets(), forget(secureStorage, LEFT_BEHIND_KEY)]);
  }
  await plainStorage.setItem(INSTALLED_KEY, 'true');
}

function* startAnew() {
  const accessToken = yield* select(getAccessToken);
  if (accessToken && (yield* select(getIsLoggedIn))) {
    yield* put(bootstrap());
    yield* put(authenticateMarketplace(accessToken));
  }
}

const readStoredToken = () => secureStorage.getItem(secretKeys.accessToken).catch(() => null);

/** Ends the session on this device and returns to the first signed-out screen. */
function* resetAuthState() {
  const heldToken = yield* select(getAccessToken);
  const storedToken = yield* call(readStoredToken);
  // Someone may have signed in again in another browser tab. Leave their session alone.
  if (!storedToken || storedToken === heldToken) {
    yield* call(forgetStoredSession);
  }
  yield* put(actions.logOutRequestCompleted());
}

/** Nobody waits for the back end, which hears of it as soon as it can. */
function* logout() {
  const accessToken = yield* select(getAccessToken);
  if (accessToken) {
    yield* call(queueLogout, accessToken);
  }
  yield* call(resetAuthState);
}

/**
 * Whether a 401 ends the session. A wrong PIN also causes one, at sign-in and when the PIN is
 * changed. A logout ends the session anyway, and so does deleting the account.
 */
const getIsEndedByRefusal = (state: RootState) =>
  getIsLoggedIn(state) &&
  !state.auth.isLoggingOut &&
  !state.auth.isDeletingAccount &&
  state.updatePin.oldPin === '' &&
  state.updatePin.newPin === '';

function* handleUnauthenticated({payload: message}: PayloadAction<string>) {
  if (yield* select(getIsEndedByRefusal)) {
    yield* call(resetAuthState);
    showAlert({title: message});
  }
}

export function* credentialsSaga() {
  yield* all([
    takeEvery(actions.updateAuthState, updateAuthState),
    takeEvery(restartedAfterCrash, startAnew),
    takeEvery(actions.appStarted, loadStoredAuthState),
    takeLeading(actions.logout, logout),
    call(sendPendingLogouts),
    takeEvery(actions.logOutRequestCompleted, abortRequests),
    takeEvery([actions.logout, actions.logOutRequestCompleted], closeDialogs),
    takeEvery([actions.logout, actions.logOutRequestCompleted], () => hideToasts()),
    takeEvery(actions.logOutRequestCompleted, clearWebData),
    takeEvery(actions.logOutRequestCompleted, forgetCopiedSecret),
    takeLeading(unauthenticated, handleUnauthenticated),
    takeEvery(actions.gotNewPinHash, updatePinHash),
  ]);
}
