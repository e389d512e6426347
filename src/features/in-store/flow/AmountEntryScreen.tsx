import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import type {RouteParams} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {createCheckout, setOrderAmount} from '../ott/actions';
import {getAvailableCredit, getOtt} from '../ott/selectors';
import {toCents} from '../ott/toCents';
import {AmountEntry} from './AmountEntry';
import {ModalStep} from './ModalStep';
import {useFlowError} from './useFlowError';

const getMerchantCredit = ({ott}: RootState) =>
  ott.merchantDetails?.purchasingPower?.value.displayValue;

/** Converts cents to pesos for the amount field: "12500" becomes "125.00". */
const toFieldText = (cents: string): string =>
  Number(cents) > 0 ? (Number(cents) / 100).toFixed(2) : '';

type AmountEntryScreenProps = {route: {params?: RouteParams['OTTAmountEntry']}};

export function AmountEntryScreen({route}: AmountEntryScreenProps) {
  const inStore = route.params?.inStore ?? false;
  const {orderAmount, isAwaitingNetworkRequest, plansError} = useSelector(getOtt);
  const purchasingPower = useSelector(inStore ? getAvailableCredit : getMerchantCredit);
  const errorMessage = useFlowError();
  const dispatch = useDispatch();

  const initialAmount = toFieldText(orderAmount);
  // Store the typed amount only when the user confirms it, because storing an amount clears the plans for the
  // previous one.
  const [amount, setAmount] = useState(initialAmount);

  function confirm() {
    dispatch(setOrderAmount(amount));
    dispatch(createCheckout({inStore}));
  }

  return (
    <ModalScrollView isLocked={isAwaitingNetworkRequest} stepNumber={1}>
      <ModalStep
        disableCTA={!(Number(toCents(amount)) > 0)}
        errorMessage={errorMessage || plansError}
        isAwaitingNetworkRequest={isAwaitingNetworkRequest}
        onNext={confirm}
      >
        <AmountEntry
          initialAmount={initialAmount}
          purchasingPower={purchasingPower}
          updateAmount={setAmount}
        />
      </ModalStep>
    </ModalScrollView>
  );
}
