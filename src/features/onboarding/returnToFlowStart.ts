import {put} from '#/core/effects';
import {navigateByName, navigationRef, type RouteName} from '#/core/navigation';
import {setCredentials} from '#/session/auth/actions';

/** The screens on which people say who they are. */
const BEGINNINGS: RouteName[] = [
  'PhoneEntry',
  'PhoneAndEmailEntry',
  'PinRecoveryPhoneEntry',
  'PhoneRecoveryCurpEntry',
];

/** Returns to where the person began this, with what they typed there. */
export function returnToFlowStart() {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const beginning = routes.findLast(({name}) => BEGINNINGS.includes(name as RouteName));
  navigateByName(beginning?.name ?? 'Start');
}

/** Who begins needs no token. An older one would only be refused. */
export function* forgetToken() {
  yield* put(setCredentials({accessToken: null, authAction: null}));
}
