import {TransitionPresets} from '@react-navigation/stack';
import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {InterstitialBlockedScreen} from './entry/InterstitialBlockedScreen';
import {StartDirectIntegrationScreen as MerchantScreen} from './entry/StartDirectIntegrationScreen';
import {StartDirectIntegrationScreen as ShopPageScreen} from './webview/StartDirectIntegrationScreen';

export const integrationRoutes: Route[] = [
  {
    name: 'MerchantIntegration',
    getComponent: () => MerchantScreen,
    initialParams: {title: ''},
    options: properties => maybeGetHeaderWithName(undefined, properties),
  },
  {
    name: 'MerchantIntegrationNoticeBlock',
    getComponent: () => InterstitialBlockedScreen,
    options: properties => ({
      ...TransitionPresets.ModalSlideFromBottomIOS,
      ...maybeGetHeaderWithName(undefined, properties),
    }),
  },
  laterStep({
    name: 'IntegrationWebview',
    getComponent: () => ShopPageScreen,
    options: {
      ...TransitionPresets.ModalSlideFromBottomIOS,
      headerShown: false,
      // Swiping down must scroll the page, not close the screen.
      gestureEnabled: false,
    },
  }),
];
