import {navigateByName, navigationRef, type RouteName} from '#/core/navigation';

/** The screens where a sign-in, a sign-up or an account recovery starts. */
const FLOW_START_ROUTES: RouteName[] = [
  'PhoneEntry',
  'PhoneAndEmailEntry',
  'PinRecoveryPhoneEntry',
  'PhoneRecoveryCurpEntry',
];

/**
 * Returns to the screen where the current sign-in, sign-up or recovery started. The screen still contains
 * what the user has typed.
 */
export function returnToFlowStart() {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const flowStart = routes.findLast(({name}) => FLOW_START_ROUTES.includes(name as RouteName));
  navigateByName(flowStart?.name ?? 'Start');
}
