import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import {PaymentPlanSelection} from '#/components/checkout/PaymentPlanSelection';
import {StepButtons} from '#/components/checkout/StepButtons';
import type {RootState} from '#/core/state';
import {createLoan} from '../actions';
import {NothingOpen} from '../transactions/NothingOpen';
import {useIsBusyWith} from '../useIsBusyWith';
import {useOwnError} from '../useOwnError';

/** The plans for one purchase. */
export function UseEverywherePlanSectionScreen() {
  const {financedPurchases, paymentOptionsResponse} = useSelector(
    ({useEverywhere}: RootState) => useEverywhere,
  );
  const error = useOwnError();
  const isLoading = useIsBusyWith(createLoan);
  const [planUuid, setPlanUuid] = useState('');
  const dispatch = useDispatch();
  if (
    !paymentOptionsResponse ||
    financedPurchases.includes(paymentOptionsResponse.transactionUuid)
  ) {
    return <NothingOpen />;
  }
  const {orderAmount = 0, paymentOptions} = paymentOptionsResponse;
  const plan = paymentOptions.find(({uuid}) => uuid === planUuid);
  return (
    <ModalScrollView
      footer={
        <StepButtons
          disableCTA={!plan}
          errorMessage={error}
          isAwaitingNetworkRequest={isLoading}
          onNext={() => plan && dispatch(createLoan(plan))}
        />
      }
      stepNumber={2}
    >
      <PaymentPlanSelection
        onSelectedOption={setPlanUuid}
        orderAmount={String(Math.round(orderAmount * 100))}
        paymentOptions={paymentOptions}
        selectedOption={planUuid}
      />
    </ModalScrollView>
  );
}
