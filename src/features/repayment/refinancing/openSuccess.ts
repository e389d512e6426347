import {navigate} from '#/core/navigation';

/** Leaves the plan behind: who goes back from here is at home, and confirms nothing again. */
export function openSuccess() {
  navigate({routeName: 'Home'});
  navigate({routeName: 'LoanRefinancingSuccess'});
}
