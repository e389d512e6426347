import {type EventNameWith, emitAnalyticEventAction} from '#/core/analytics';
import {put, select} from '#/core/effects';
import {getMerchantName} from '../ott/selectors';

/**
 * Reports an analytics event with a merchant's name. By default, this is the merchant that was opened last.
 */
export function* emitMerchantAnalyticEvent(
  name: EventNameWith<{merchantName: string}>,
  merchantName?: string,
) {
  const params = {merchantName: merchantName ?? (yield* select(getMerchantName))};
  yield* put(emitAnalyticEventAction({name, params}));
}
