import {layUnderneath, navigate} from '#/core/navigation';

/** Opens the success screen. Going back leads home, because the plan can't be confirmed again. */
export function openSuccess() {
  layUnderneath('Home');
  navigate({routeName: 'LoanRefinancingSuccess'});
}
