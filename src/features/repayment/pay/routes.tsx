import {TransitionPresets} from '@react-navigation/stack';
import {
  getModalNavHeaderCancel,
  maybeGetHeaderWithName,
  type Route,
  route,
} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {translate} from '#/localisation/i18n';
import {AddPaymentMethodScreen} from './AddPaymentMethodScreen';
import {MakePaymentScreenSingleOption} from './MakePaymentScreenSingleOption';
import {MakeSpeiPaymentScreen} from './MakeSpeiPaymentScreen';
import {RepaymentConfirmationScreen} from './RepaymentConfirmationScreen';
import {RepaymentConfirmationScreenV2} from './RepaymentConfirmationScreenV2';
import {SelectPaymentMethodBillPay} from './SelectPaymentMethodBillPay';

declare module '#/core/navigation' {
  interface RouteParams {
    MakePaymentSingleOption: undefined;
    AddPaymentMethod: undefined;
    SelectPaymentMethodBillPay: undefined;
    SpeiTransfer: undefined;
    SpeiTransferV2: undefined;
    /** The amount of a bank transfer, or the details of a payment by card. */
    RepaymentConfirmation: {amountE5: number} | {amount: string; date: string; method: string};
    RepaymentConfirmationV2: undefined;
  }
}

export const payRoutes: Route[] = [
  route(
    'MakePaymentSingleOption',
    () => MakePaymentScreenSingleOption,
    'repayment_complete_payment',
  ),
  route('AddPaymentMethod', () => AddPaymentMethodScreen, 'add_debit_card'),
  {
    name: 'SelectPaymentMethodBillPay',
    getComponent: () => SelectPaymentMethodBillPay,
    options: {
      ...TransitionPresets.ModalSlideFromBottomIOS,
      ...maybeGetHeaderWithName(translate('repayment_add_payment_method')),
      headerLeft: getModalNavHeaderCancel(),
    },
  },
  // Both names open the same screen, because links use either name.
  ...(['SpeiTransfer', 'SpeiTransferV2'] as const).map(name => ({
    name,
    getComponent: () => MakeSpeiPaymentScreen,
    options: maybeGetHeaderWithName(translate('spei_complete_payment')),
  })),
  laterStep({
    name: 'RepaymentConfirmation',
    getComponent: () => RepaymentConfirmationScreen,
    options({route: {params = {}}}) {
      const isByCard = 'method' in params;
      return maybeGetHeaderWithName(
        translate(isByCard ? 'repayment_confirmation_header' : 'spei_complete_payment'),
      );
    },
  }),
  laterStep({
    name: 'RepaymentConfirmationV2',
    getComponent: () => RepaymentConfirmationScreenV2,
    options: maybeGetHeaderWithName(translate('repayment_confirmation_header_v2')),
  }),
];
