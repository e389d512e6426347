import type {ReactNode} from 'react';
import {useDispatch} from 'react-redux';
import type {PaymentHeader} from '#/api/types/payments';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {useFailure} from '#/core/useIsFetching';
import {getPaymentPart} from '#/credit/actions';
import {useStableDebt} from './useStableDebt';

type PaymentHeaderLoaderProps = {children: (paymentHeader: PaymentHeader) => ReactNode};

/** Fetches the user's debt, unless it is loaded already, and then renders the children. */
export function PaymentHeaderLoader({children}: PaymentHeaderLoaderProps) {
  const failure = useFailure('debt');
  const paymentHeader = useStableDebt(({repayment}) => repayment.paymentHeader);
  const dispatch = useDispatch();
  useOnOpening(() => {
    if (!paymentHeader) {
      dispatch(getPaymentPart('debt'));
      dispatch(getPaymentPart('upcomingPayments'));
    }
  });

  return paymentHeader ? (
    children(paymentHeader)
  ) : (
    <PlaceholderScreen
      failure={failure}
      heights={[64, 64, 240]}
      onRetry={() => dispatch(getPaymentPart('debt'))}
    />
  );
}
