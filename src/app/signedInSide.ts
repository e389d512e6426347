// Everything for signed-in users, as the one script that a browser loads for it.
export {WaitlistReferralsStackNavigatorContainer} from '#/features/referrals/waitlist/WaitlistReferralsNavigator';
export {WrappedLoggedInNavigatorContainer} from './LoggedInNavigator';
export {signedInSagas} from './signedInSagas';
