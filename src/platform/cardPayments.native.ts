import {
  createPaymentMethod,
  handleNextAction,
  handleURLCallback,
  initStripe,
  retrievePaymentIntent,
} from '@stripe/stripe-react-native';
import {Linking} from 'react-native';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {outsideService} from '#/platform/outsideService';
import {settings} from '#/platform/settings';
import {waitForResult} from '#/platform/waitForResult';
import type {NextActionResult, PaymentMethodResult} from './cardPayments';

const {stripePublishableKey = ''} = settings;
const isAvailable = Boolean(stripePublishableKey);
const call = outsideService(isAvailable);
/** How long to wait for the result after the user has returned from their bank's page. */
const RESULT_MS = 5000;
/**
 * Returned if the service fails or sends no result. The code isn't "Failed", because the back end can charge
 * the card without the service.
 */
const UNKNOWN_RESULT = {
  error: {code: 'Unknown', message: 'The card payments give no answer'},
} as const;

export const cardPayments = {
  isAvailable,

  async start(): Promise<void> {
    await call(async () => {
      await initStripe({publishableKey: stripePublishableKey, urlScheme: 'tavu'});
      // On iOS, the bank's page returns to the app through a link, which the service waits for.
      Linking.addEventListener('url', ({url}) => handleURLCallback(url));
    });
  },

  async createPaymentMethod(): Promise<PaymentMethodResult> {
    return (await call(() => createPaymentMethod({paymentMethodType: 'Card'}))) ?? UNKNOWN_RESULT;
  },

  async handleNextAction(clientSecret: string): Promise<NextActionResult> {
    const result = await call(() => {
      const nextAction = handleNextAction(clientSecret, 'tavu://card-payment');
      // On iOS, the app can become active while the bank's page is still open, so that doesn't start a
      // timeout.
      return devicePlatformIs('android') ? waitForResult(nextAction, RESULT_MS) : nextAction;
    });
    return result ?? UNKNOWN_RESULT;
  },

  async readPayment(clientSecret: string): Promise<NextActionResult> {
    return (await call(() => retrievePaymentIntent(clientSecret))) ?? UNKNOWN_RESULT;
  },
};
