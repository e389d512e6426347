// All code for logged-in users, as a single script for the browser. With two scripts, the bundler would move
// the code that they share into the first one, which delays the first screen.
export {WaitlistReferralsStackNavigatorContainer} from '#/features/referrals/waitlist/WaitlistReferralsNavigator';
export {WrappedLoggedInNavigatorContainer} from './LoggedInNavigator';
export {signedInSagas} from './signedInSagas';
