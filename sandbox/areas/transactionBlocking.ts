import type {ActiveTransactionBlockingAction} from '../../src/api/types/transactionBlocking';
import {get, post, put, Refusal} from '../operation';

const CODE = '123456';
const COOLDOWN_SECONDS = 7200;

/** Users with this ending of the phone number have to wait before another loan. All others enter a code. */
const PHONES_THAT_WAIT = '77';

export const operations = [
  get('user/transaction-blocking-actions/active', ({user}): ActiveTransactionBlockingAction => {
    const mustWait = user.firstPhone.endsWith(PHONES_THAT_WAIT);
    return {
      uuid: user.uuid,
      action: 'MOBILE_OTP',
      cooldown: COOLDOWN_SECONDS,
      cooldownStartAt: new Date().toISOString(),
      cooldownRemaining: mustWait ? COOLDOWN_SECONDS : 0,
    };
  }),

  post('user/transaction-blocking-actions/:uuid/code/send', () => {}),

  put('user/transaction-blocking-actions/:uuid/code/confirm', ({body}) => {
    if (body.code !== CODE) {
      throw new Refusal(400, {
        message: 'Ese código no es correcto. Revísalo e inténtalo de nuevo.',
      });
    }
  }),
];
