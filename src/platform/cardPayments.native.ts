import {initStripe} from '@stripe/stripe-react-native';
import {outsideService} from '#/platform/outsideService';
import {settings} from '#/platform/settings';

const {stripePublishableKey = ''} = settings;
const call = outsideService(Boolean(stripePublishableKey));

export const cardPayments = {
  async start(): Promise<void> {
    await call(() => initStripe({publishableKey: stripePublishableKey, urlScheme: 'tavu'}));
  },
};
