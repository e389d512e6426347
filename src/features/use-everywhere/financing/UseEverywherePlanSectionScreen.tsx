import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import {PaymentPlanSelection} from '#/components/checkout/PaymentPlanSelection';
import {translate} from '#/localisation/i18n';
import {createLoan} from '../actions';
import {getUseEverywhere} from '../selectors';
import {NothingOpen} from '../transactions/NothingOpen';
import {useIsBusyWith} from '../useIsBusyWith';
import {useOwnError} from '../useOwnError';

/** The plans for one purchase. */
export function UseEverywherePlanSectionScreen() {
  const {paymentOptionsResponse} = useSelector(getUseEverywhere);
  const error = useOwnError();
  const isLoading = useIsBusyWith(createLoan);
  const [planUuid, setPlanUuid] = useState('');
  const dispatch = useDispatch();
  if (!paymentOptionsResponse) {
    return <NothingOpen />;
  }
  const {orderAmount = 0, paymentOptions} = paymentOptionsResponse;
  const plan = paymentOptions.find(({uuid}) => uuid === planUuid);
  return (
    <ModalScrollView
      footer={
        <ExplainedButton
          error={error}
          isLoading={isLoading}
          onPress={() => plan && dispatch(createLoan(plan))}
          reason={!plan && translate('cash_choose_plan')}
          text={translate('direct_integration_continue_button')}
        />
      }
      isLocked={isLoading}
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
