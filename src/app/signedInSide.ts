// All code for logged-in users. In a browser, it must be a single script: the bundler would move the common
// code of two scripts into the one for the first screen, and delay that screen.
export {WaitlistReferralsStackNavigatorContainer} from '#/features/referrals/waitlist/WaitlistReferralsNavigator';
export {WrappedLoggedInNavigatorContainer} from './LoggedInNavigator';
export {signedInSagas} from './signedInSagas';
