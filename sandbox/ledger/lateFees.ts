import {type Account, unpaidInstalmentsOf} from './account';
import {dayAfter, today} from './calendar';

/** The total late fee of an instalment, by the number of days that it is late. */
export const lateFees = [
  {days: 3, cents: 50_00},
  {days: 10, cents: 150_00},
];

export function chargeLateFees(account: Account) {
  if (account.protectionCardUuid) {
    return;
  }
  for (const {instalment} of unpaidInstalmentsOf(account)) {
    const reached = lateFees.filter(({days}) => dayAfter(instalment.dueAt, days) <= today());
    instalment.lateFee = reached.at(-1)?.cents ?? 0;
  }
}
