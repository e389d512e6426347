import {layUnderneath, navigate} from '#/core/navigation';

/** Going back must lead home, not to a plan that could be confirmed again. */
export function openSuccess() {
  layUnderneath('Home');
  navigate({routeName: 'LoanRefinancingSuccess'});
}
