import type {AnalyticsEvent} from '#/core/analytics';
import {openAddress} from '#/platform/openAddress';
import {settings} from '#/platform/settings';

export type EmitEvent = (event: AnalyticsEvent) => void;

/** Opens the phone's wallet. Returns false if that fails. */
export async function openWallet(emitEventAnalytics?: EmitEvent): Promise<boolean> {
  try {
    await openAddress(settings.googleWalletAddress);
  } catch (error) {
    const params = {error: String(error)};
    emitEventAnalytics?.({name: 'OPEN_GOOGLE_WALLET_DEEPLINK_ERROR', params});
    return false;
  }
  emitEventAnalytics?.({name: 'OPEN_GOOGLE_WALLET_DEEPLINK'});
  return true;
}
