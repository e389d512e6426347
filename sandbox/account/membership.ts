import type {BootstrapPayload} from '../../src/api/types/bootstrap';
import {hasCredit} from '../home/credit';
import type {User} from '../users';

/** Phone numbers with these endings belong to VIP members. */
const VIP_PHONE_ENDINGS = ['14', '16'];

/** Whether the user is a VIP member, can become one, or neither. */
export function membershipOf(user: User): BootstrapPayload['userStatus'] {
  if (!hasCredit(user)) {
    return 'DEFAULT';
  }
  return VIP_PHONE_ENDINGS.some(end => user.firstPhone.endsWith(end)) ? 'VIP' : 'QUEST';
}
