import * as api from '#/api/payments';
import {requireAnswer, requireMembers} from '#/api/requests';
import {call, put} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {Kind} from '#/credit/under-way/undertake';
import {updatePayload} from './actions';

export function* fetchProtection() {
  const answer = yield* requireAnswer(api.getLateFeeProtectionDetails);
  const details = requireMembers(answer, 'lateFeesAvoidedContainer', 'optOutAlert');
  yield* put(updatePayload(details));
  return details;
}

/** The protection is to be on with the card that has the fact `lastFourDigits`, or else off. */
export const protectionChanges: Kind = {
  name: 'late-fee-protection',
  *find({facts}) {
    const {isEnabled, selectedCard} = yield* call(fetchProtection);
    const digits = isEnabled ? selectedCard?.lastFourDigits : undefined;
    return digits === facts?.lastFourDigits || undefined;
  },
  open: () => navigate({routeName: 'LateFeeProtection'}),
  openText: 'view_upcoming_loan_details',
};
