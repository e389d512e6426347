import {navigate, openBelowNextScreen} from '#/core/navigation';

/**
 * Opens the success screen. From there, going back opens the home screen, because the plan is already
 * confirmed.
 */
export function openSuccess() {
  openBelowNextScreen('Home');
  navigate({routeName: 'LoanRefinancingSuccess'});
}
