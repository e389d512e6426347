import {ApiError} from '#/api/errors';
import * as api from '#/api/referrals';
import {getErrorMessage, requireResponse} from '#/api/requests';
import type {DeviceContact, ReferralContactRecord} from '#/api/types/referrals';
import {
  all,
  call,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLeading,
  wrapInTask,
} from '#/core/effects';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {afterPaint} from '#/platform/afterPaint';
import {forgetContacts, readContacts} from '#/platform/contacts';
import {logOutRequestCompleted} from '#/session/auth/actions';
import * as actions from './actions';
import {handleContacts, toRawContact} from './addressBook';

const MIN_REFRESH_INTERVAL_MS = 300_000;
const BATCH_SIZE = 3500;

/** Stores an error message, which the screens of the referral programme show. */
export const showMessage = (error: unknown) => put(actions.setErrorMessage(getErrorMessage(error)));

const wereContactsJustRead = ({referral: {lastDeviceContactsFetch}}: RootState) =>
  lastDeviceContactsFetch !== null &&
  Date.now() - lastDeviceContactsFetch < MIN_REFRESH_INTERVAL_MS;

/** Reads the address book. After an error, the app may read it again immediately. */
function* getRawContacts(): SagaGenerator<DeviceContact[]> {
  yield* put(actions.setLastDeviceContactsFetch(Date.now()));
  try {
    const addressBook = yield* call(readContacts);
    const contacts = handleContacts(
      addressBook ?? (yield* requireResponse(api.getSandboxAddressBook)),
    );
    // Sorting thousands of contacts blocks rendering for a moment, so let the app render before it processes
    // them further.
    yield* call(afterPaint);
    return contacts;
  } catch (error) {
    yield* put(actions.setLastDeviceContactsFetch(null));
    throw error;
  }
}

/** Sends the contacts to the back end in batches, and returns the processed contacts. */
function* uploadContacts(deviceContacts: DeviceContact[]): SagaGenerator<ReferralContactRecord[]> {
  const remaining = [...deviceContacts];
  const contacts: ReferralContactRecord[] = [];
  try {
    for (let batch = 1; remaining.length > 0; batch++) {
      const batchContacts = remaining.splice(0, BATCH_SIZE);
      contacts.push(...(yield* requireResponse(api.createUserContacts, batchContacts, batch)));
    }
  } catch (error) {
    // Crash reports contain the number of contacts, never the contacts themselves.
    if (!(error instanceof ApiError)) {
      reportError(new Error(`${remaining.length} contacts were left to send`));
    }
    throw error;
  }
  return contacts;
}

/**
 * Sends the contacts to the back end. The processed contacts are stored only if every batch succeeds, and if
 * the address book isn't read again meanwhile, because the user may have picked another contact.
 */
function* createDeviceContactsInDB(deviceContacts: DeviceContact[]) {
  const {contacts} = yield* race({
    contacts: uploadContacts(deviceContacts),
    isOutdated: take(actions.setLastDeviceContactsFetch),
  });
  if (contacts) {
    yield* put(actions.setContacts({contacts}));
  }
}

/**
 * Reads the address book and shows its contacts, before the back end has processed them. Returns the
 * contacts.
 */
const showAddressBook = wrapInTask(function* () {
  yield* put(actions.startBlockingNetworkRequest());
  try {
    const contacts = yield* getRawContacts();
    yield* put(actions.setRawContacts({contacts: contacts.map(toRawContact)}));
    return contacts;
  } finally {
    yield* put(actions.finishBlockingNetworkRequest());
  }
});

/**
 * Reads the contacts for the first time, and then opens their list. If the user has left the page that
 * requested access, the list doesn't open.
 */
function* openContacts(
  page: 'ContactPermissions' | 'WaitlistContactPermission',
  list: 'Referrals' | 'ReferralsV2' | 'WaitlistReferrals',
) {
  try {
    const contacts = yield* showAddressBook();
    if (getCurrentScreen()?.name === page) {
      navigate({routeName: list});
    }
    // Sending thousands of contacts blocks rendering for a moment, so let the list render first.
    yield* call(afterPaint);
    yield* createDeviceContactsInDB(contacts);
  } catch (error) {
    yield* showMessage(error);
  }
}

const processContacts = ({payload}: ReturnType<typeof actions.getContacts>) =>
  openContacts('ContactPermissions', payload.nextRouteName);

const processWaitlistContacts = () =>
  openContacts('WaitlistContactPermission', 'WaitlistReferrals');

function* refreshContacts() {
  yield* createDeviceContactsInDB(yield* getRawContacts());
}

/** Refreshes the contacts, unless they were read within the last five minutes. */
function* processDeviceContacts() {
  if (!(yield* select(wereContactsJustRead))) {
    yield* withLoadingFlag(
      [actions.startBlockingNetworkRequest, actions.finishBlockingNetworkRequest],
      refreshContacts,
      showMessage,
    );
  }
}

export function* contactsSaga() {
  yield* all([
    takeLeading(actions.getContacts, processContacts),
    takeLeading(actions.getWaitlistContacts, processWaitlistContacts),
    takeLeading(actions.getDeviceContacts, processDeviceContacts),
    takeEvery(logOutRequestCompleted, forgetContacts),
  ]);
}
