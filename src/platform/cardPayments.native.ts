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
/** How long the service may take for the result after the user's return from the page of their bank. */
const RESULT_MS = 5000;
/** The back end charges the card without the service's help: nobody may call that a failure. */
const NO_ANSWER = {
  error: {code: 'Unknown', message: 'The card payments give no answer'},
} as const;

export const cardPayments = {
  isAvailable,

  async start(): Promise<void> {
    await call(async () => {
      await initStripe({publishableKey: stripePublishableKey, urlScheme: 'tavu'});
      // On iOS the page of a bank leads back into the app by a link, which the service waits for.
      Linking.addEventListener('url', ({url}) => handleURLCallback(url));
    });
  },

  async createPaymentMethod(): Promise<PaymentMethodResult> {
    return (await call(() => createPaymentMethod({paymentMethodType: 'Card'}))) ?? NO_ANSWER;
  },

  async handleNextAction(clientSecret: string): Promise<NextActionResult> {
    const result = await call(() => {
      const nextAction = handleNextAction(clientSecret, 'tavu://card-payment');
      // On iOS the app is active while the page is open, so a return doesn't mean that it was closed.
      return devicePlatformIs('android') ? waitForResult(nextAction, RESULT_MS) : nextAction;
    });
    return result ?? NO_ANSWER;
  },

  async readPayment(clientSecret: string): Promise<NextActionResult> {
    return (await call(() => retrievePaymentIntent(clientSecret))) ?? NO_ANSWER;
  },
};
