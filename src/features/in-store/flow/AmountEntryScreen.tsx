import {useEffect, useEffectEvent, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import type {RouteParams} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {createCheckout, setOrderAmount} from '../ott/actions';
import {getAvailableCredit, getOtt} from '../ott/selectors';
import {toCents} from '../ott/toCents';
import {AmountEntry} from './AmountEntry';
import {ModalStep} from './ModalStep';
import {SecondLoanNotice} from './SecondLoanNotice';
import {useFlowError} from './useFlowError';

const getMerchantCredit = ({ott}: RootState) =>
  ott.merchantDetails?.purchasingPower?.value.displayValue;

/** An amount in cents, as a field holds it. */
const toInput = (cents: string): string =>
  Number(cents) > 0 ? (Number(cents) / 100).toFixed(2) : '';

type AmountEntryScreenProps = {route: {params?: RouteParams['OTTAmountEntry']}};

export function AmountEntryScreen({route}: AmountEntryScreenProps) {
  const inStore = route.params?.inStore ?? false;
  const {orderAmount, isAwaitingNetworkRequest} = useSelector(getOtt);
  const purchasingPower = useSelector(inStore ? getAvailableCredit : getMerchantCredit);
  const errorMessage = useFlowError();
  const dispatch = useDispatch();

  const [initialAmount, setInitialAmount] = useState(toInput(orderAmount));
  // Until it is confirmed, the plans for the total of the shop's page stay.
  const [amount, setAmount] = useState(initialAmount);
  const cents = toCents(amount);

  const fillIn = useEffectEvent((total: string) => {
    if (!amount) {
      setInitialAmount(total);
      setAmount(total);
    }
  });
  // Who is faster than the shop's page need not type what it says then.
  useEffect(() => fillIn(toInput(orderAmount)), [orderAmount]);

  function change(typed: string) {
    setAmount(typed);
    if (isAwaitingNetworkRequest) {
      // The plans that are on their way are for another amount.
      dispatch(setOrderAmount(''));
    }
  }

  function confirm() {
    dispatch(setOrderAmount(amount));
    dispatch(createCheckout({inStore}));
  }

  return (
    <ModalScrollView stepNumber={1}>
      <ModalStep
        disableCTA={!(Number(cents) > 0)}
        errorMessage={errorMessage}
        isAwaitingNetworkRequest={isAwaitingNetworkRequest}
        onNext={confirm}
      >
        <AmountEntry
          initialAmount={initialAmount}
          key={initialAmount}
          purchasingPower={purchasingPower}
          updateAmount={change}
        />
        <SecondLoanNotice amount={cents} />
      </ModalStep>
    </ModalScrollView>
  );
}
