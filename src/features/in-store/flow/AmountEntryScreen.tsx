import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {AmountEntry} from '#/components/checkout/AmountEntry';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import {ModalStep} from '#/components/checkout/ModalStep';
import type {RouteParams} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {createCheckout, setOrderAmount} from '../ott/actions';
import {getAvailableCredit, getOtt} from '../ott/selectors';
import {useFlowError} from './useFlowError';

const getMerchantCredit = ({ott}: RootState) =>
  ott.merchantDetails?.purchasingPower?.value.displayValue;

type AmountEntryScreenProps = {route: {params?: RouteParams['OTTAmountEntry']}};

export function AmountEntryScreen({route}: AmountEntryScreenProps) {
  const inStore = route.params?.inStore ?? false;
  const {orderAmount, isAwaitingNetworkRequest} = useSelector(getOtt);
  const purchasingPower = useSelector(inStore ? getAvailableCredit : getMerchantCredit);
  const errorMessage = useFlowError();
  const dispatch = useDispatch();

  const hasAmount = Number(orderAmount) > 0;
  const [initialAmount] = useState(hasAmount ? (Number(orderAmount) / 100).toFixed(2) : '');
  return (
    <ModalScrollView stepNumber={1}>
      <ModalStep
        disableCTA={!hasAmount}
        errorMessage={errorMessage}
        isAwaitingNetworkRequest={isAwaitingNetworkRequest}
        onNext={() => dispatch(createCheckout({inStore}))}
      >
        <AmountEntry
          initialAmount={initialAmount}
          purchasingPower={purchasingPower}
          updateAmount={amount => dispatch(setOrderAmount(amount))}
        />
      </ModalStep>
    </ModalScrollView>
  );
}
