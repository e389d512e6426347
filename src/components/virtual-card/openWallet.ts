import {openAddress} from '#/platform/openAddress';
import {settings} from '#/platform/settings';

export type EmitEvent = (name: string, parameters?: Record<string, string>) => void;

/** Opens the phone's wallet. Returns whether there is one. */
export async function openWallet(emitEventAnalytics?: EmitEvent): Promise<boolean> {
  try {
    await openAddress(settings.googleWalletAddress);
  } catch (error) {
    emitEventAnalytics?.('OPEN_GOOGLE_WALLET_DEEPLINK_ERROR', {error: String(error)});
    return false;
  }
  emitEventAnalytics?.('OPEN_GOOGLE_WALLET_DEEPLINK');
  return true;
}
