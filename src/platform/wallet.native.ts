import {requireOptionalNativeModule} from 'expo';
import {DeviceEventEmitter} from 'react-native';

interface PushProvisioning {
  checkIfTokenized(lastFourDigits: string): Promise<boolean>;
  initiateAddToGoogleWallet(card: object): Promise<void>;
}

const nativeWallet = requireOptionalNativeModule<PushProvisioning>('PushProvisioning');

export const canAddCards = nativeWallet !== null;

export const checkCardTokenization = async (lastFourDigits: string): Promise<boolean> =>
  (await nativeWallet?.checkIfTokenized(lastFourDigits)) ?? false;

export function onWalletToken(listener: (token: string) => void) {
  const subscription = DeviceEventEmitter.addListener('androidPushTokenId', ({tokenId}) =>
    listener(tokenId),
  );
  return () => subscription.remove();
}

export async function initiateAddToGoogleWallet(card: object): Promise<void> {
  if (!nativeWallet) {
    throw new Error('This device has no wallet');
  }
  await nativeWallet.initiateAddToGoogleWallet(card);
}
