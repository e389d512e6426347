import {
  createPaymentMethod,
  handleNextAction,
  handleURLCallback,
  initStripe,
  retrievePaymentIntent,
} from '@stripe/stripe-react-native';
import {Linking} from 'react-native';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {showNativeSheet} from '#/platform/nativeSheet';
import {outsideService} from '#/platform/outsideService';
import {settings} from '#/platform/settings';
import {waitForResult} from '#/platform/waitForResult';
import type {NextActionResult, PaymentMethodResult} from './cardPayments';

const {stripePublishableKey = ''} = settings;
const isAvailable = Boolean(stripePublishableKey);
const call = outsideService(isAvailable);
/** How long to wait for the result after the user has returned from their bank's page. */
const RESULT_TIMEOUT_MS = 5000;
/**
 * The result if the payment service fails or doesn't respond. Its code isn't "Failed", because the payment
 * may have succeeded.
 */
const UNKNOWN_RESULT = {
  error: {code: 'Unknown', message: 'The card payments give no answer'},
} as const;

export const cardPayments = {
  isAvailable,

  async start(): Promise<void> {
    await call(async () => {
      await initStripe({publishableKey: stripePublishableKey, urlScheme: 'tavu'});
      // On iOS, the bank's page returns to the app through a link. The payment service waits for this link.
      Linking.addEventListener('url', ({url}) => handleURLCallback(url));
    });
  },

  async createPaymentMethod(): Promise<PaymentMethodResult> {
    return (await call(() => createPaymentMethod({paymentMethodType: 'Card'}))) ?? UNKNOWN_RESULT;
  },

  async handleNextAction(clientSecret: string): Promise<NextActionResult> {
    const result = await call(() => {
      const nextAction = showNativeSheet(() =>
        handleNextAction(clientSecret, 'tavu://card-payment'),
      );
      // On iOS, the app can become active while the bank's page is still open. So only Android has a timeout
      // after the user's return to the app.
      return devicePlatformIs('android')
        ? waitForResult(nextAction, RESULT_TIMEOUT_MS)
        : nextAction;
    });
    return result ?? UNKNOWN_RESULT;
  },

  async readPayment(clientSecret: string): Promise<NextActionResult> {
    return (await call(() => retrievePaymentIntent(clientSecret))) ?? UNKNOWN_RESULT;
  },
};
