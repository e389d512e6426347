import {AccountLimitExceededError, ForceUpgradeError, FraudError} from '#/api/errors';
import {accountLimitExceededError, forceUpgrade, fraud} from '#/api/gateActions';
import {
  hasLoadedStoredToken,
  pinVerificationRequired,
  setCredentials,
} from '#/session/auth/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {updateWaitlistDismissed} from '#/session/featureActions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {createStore} from '#/testing/store';
import {type Gate, getGate} from './gate';

const upgrade = {forceUpgradeContent: {cta: 'Update', message: 'New', updateUri: 'https://a.b'}};
const receiveApplication = (applicationState: object) => gotBootstrapResponse({applicationState});

test('if several gates apply, the one with the highest priority is shown', () => {
  const store = createStore();
  const expectGateAfter = (action: Parameters<typeof store.dispatch>[0], gate: Gate) => {
    store.dispatch(action);
    expect(getGate(store.getState())).toBe(gate);
  };
  expectGateAfter(verifiedLockScreenPin(), 'LAUNCHING');
  expectGateAfter(hasLoadedStoredToken(), 'LOGGED_OUT');
  expectGateAfter(setCredentials({accessToken: 'token', authAction: 'API'}), 'LOGGED_IN');
  expectGateAfter(
    receiveApplication({isRejected: true, isRejectedButCanUsePayNow: true, isWaitlisted: false}),
    'LOGGED_IN',
  );
  expectGateAfter(receiveApplication({isRejected: true}), 'REJECTION');
  expectGateAfter(
    gotBootstrapResponse({
      applicationState: {isWaitlisted: true},
      userProfile: {isInWaitlistReferralsProgram: true},
    }),
    'WAITLIST_REFERRALS',
  );
  expectGateAfter(receiveApplication({isRejected: true, isWaitlisted: true}), 'WAITLIST');
  expectGateAfter(updateWaitlistDismissed(), 'REJECTION');
  expectGateAfter(pinVerificationRequired(), 'PIN_LOCK');
  expectGateAfter(setCredentials({accessToken: 'token', authAction: 'LOGIN'}), 'LOGGED_OUT');
  expectGateAfter(fraud(new FraudError()), 'SUPPORT');
  expectGateAfter(accountLimitExceededError(new AccountLimitExceededError()), 'ACCOUNT_LIMIT');
  expectGateAfter(forceUpgrade(new ForceUpgradeError(undefined, upgrade)), 'FORCE_UPGRADE');
});
