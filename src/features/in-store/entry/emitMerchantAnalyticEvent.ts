import {type EventNameWith, emitAnalyticEventAction} from '#/core/analytics';
import {put, select} from '#/core/effects';
import {getMerchantName} from '../ott/selectors';

/** Reports an event with the name of its merchant: the one that was opened last, when none is given. */
export function* emitMerchantAnalyticEvent(
  name: EventNameWith<{merchantName: string}>,
  merchantName?: string,
) {
  const params = {merchantName: merchantName ?? (yield* select(getMerchantName))};
  yield* put(emitAnalyticEventAction({name, params}));
}
