// Everything for signed-in users, as the one script that a browser loads for it. What a second one had
// in common with it would be loaded before the first screen.
export {WaitlistReferralsStackNavigatorContainer} from '#/features/referrals/waitlist/WaitlistReferralsNavigator';
export {WrappedLoggedInNavigatorContainer} from './LoggedInNavigator';
export {signedInSagas} from './signedInSagas';
