import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {translate} from '#/localisation/i18n';
import {TransactionBlockingActionVerificationCodeScreen} from './TransactionBlockingActionVerificationCodeScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    TransactionBlockingActionVerificationCodeScreen: undefined;
  }
}

export const transactionBlockingRoutes: Route[] = [
  laterStep({
    name: 'TransactionBlockingActionVerificationCodeScreen',
    getComponent: () => TransactionBlockingActionVerificationCodeScreen,
    options: {
      ...maybeGetHeaderWithName(translate('transaction_blocking_action_verification_code_header')),
      headerLeft: () => null,
    },
  }),
];
