import {ApiError} from '#/api/errors';
import * as api from '#/api/referrals';
import {requireResponse} from '#/api/requests';
import type {DeviceContact, ReferralContactRecord} from '#/api/types/referrals';
import {
  all,
  call,
  put,
  type SagaGenerator,
  select,
  takeEvery,
  takeLeading,
  wrapInTask,
} from '#/core/effects';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {afterPaint} from '#/platform/afterPaint';
import {forgetContacts, readContacts} from '#/platform/contacts';
import {logOutRequestCompleted} from '#/session/auth/actions';
import * as actions from './actions';
import {handleContacts, toRawContact} from './addressBook';
import {refresh, showMessage} from './requests';

const LEAST_PAUSE_MS = 300_000;
const BATCH_SIZE = 3500;

const wasJustRead = ({referral: {lastDeviceContactsFetch}}: RootState) =>
  lastDeviceContactsFetch !== null && Date.now() - lastDeviceContactsFetch < LEAST_PAUSE_MS;

/** Reads the address book. After an error, it may be read again at once. */
function* getRawContacts(): SagaGenerator<DeviceContact[]> {
  yield* put(actions.setLastDeviceContactsFetch(Date.now()));
  try {
    const addressBook = yield* call(readContacts);
    const contacts = handleContacts(
      addressBook ?? (yield* requireResponse(api.getSandboxAddressBook)),
    );
    // To sort thousands takes a moment already. They are shown or sent in the next one.
    yield* call(afterPaint);
    return contacts;
  } catch (error) {
    yield* put(actions.setLastDeviceContactsFetch(null));
    throw error;
  }
}

/** Sends the contacts to the back end. The result is only used when it has received them all. */
function* createDeviceContactsInDB(deviceContacts: DeviceContact[]) {
  const left = [...deviceContacts];
  const contacts: ReferralContactRecord[] = [];
  try {
    for (let batch = 1; left.length > 0; batch++) {
      const next = left.splice(0, BATCH_SIZE);
      contacts.push(...(yield* requireResponse(api.createUserContacts, next, batch)));
    }
  } catch (error) {
    // Crash reports learn how many there were, and never who.
    if (!(error instanceof ApiError)) {
      reportError(new Error(`${left.length} contacts were left to send`));
    }
    throw error;
  }
  yield* put(actions.setContacts({contacts}));
}

/** Shows the contacts from the phone, and returns those to send to the back end. */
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
 * Reads the contacts for the first time. The list opens as soon as it can show them, if the user is
 * still waiting on the page that asked for permission.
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
    // Thousands of contacts take a moment to be sent, in which the list could not be drawn.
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

const refreshContacts = refresh('contacts', function* () {
  yield* createDeviceContactsInDB(yield* getRawContacts());
});

/** Brings the contacts up to date, unless that was done a moment ago. */
function* processDeviceContacts() {
  if (!(yield* select(wasJustRead))) {
    yield* call(refreshContacts);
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
