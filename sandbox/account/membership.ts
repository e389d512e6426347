import type {BootstrapPayload} from '../../src/api/types/bootstrap';
import {hasCredit} from '../home/credit';
import type {Person} from '../people';

/** The second one was a subscriber as well. */
const VIPS = ['14', '16'];

/** A member, somebody on the way to that, or neither. */
export function membershipOf(person: Person): BootstrapPayload['userStatus'] {
  if (!hasCredit(person)) {
    return 'DEFAULT';
  }
  return VIPS.some(end => person.firstPhone.endsWith(end)) ? 'VIP' : 'QUEST';
}
