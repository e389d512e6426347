import {maybeGetHeaderWithName} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';

declare module '#/core/navigation' {
  interface RouteParams {
    TransactionBlockingActionVerificationCodeScreen: undefined;
  }
}

export const getTransactionBlockingRoutes = () => [
  {
    name: 'TransactionBlockingActionVerificationCodeScreen' as const,
    getComponent: () =>
      require('./TransactionBlockingActionVerificationCodeScreen')
        .TransactionBlockingActionVerificationCodeScreen,
    options: {
      ...maybeGetHeaderWithName(translate('transaction_blocking_action_verification_code_header')),
      headerLeft: () => null,
    },
  },
];
