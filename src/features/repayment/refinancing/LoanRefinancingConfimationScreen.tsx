import {useDispatch, useSelector} from 'react-redux';
import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {BillBreakdown} from '#/components/checkout/BillBreakdown';
import {PaymentSchedule} from '#/components/checkout/PaymentSchedule';
import {Step} from '#/components/checkout/Step';
import {NothingToContinue} from '#/components/screens/laterStep';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {isExperimentOn} from '#/session/experiments';
import {fetchConfirmRefinancingLoan} from './actions';
import {RefinancingStep} from './RefinancingStep';
import {getLoanRefinancing} from './selectors';

/** Shows the requested loan. The user confirms it here, or by holding a button on the next screen. */
export function LoanRefinancingConfimationScreen() {
  const {createRefinanceLoanResponse, isLoading} = useSelector(getLoanRefinancing);
  const isHeldToConfirm = useSelector((state: RootState) =>
    isExperimentOn(state, 'debt_refinancing_confirmation_screen'),
  );
  const dispatch = useDispatch();
  if (!createRefinanceLoanResponse) {
    return <NothingToContinue />;
  }
  const {loanPreview} = createRefinanceLoanResponse;
  const {loanUuid, breakdownLabel, breakdown, ...terms} = loanPreview;

  function confirm() {
    if (isHeldToConfirm) {
      navigate({routeName: 'LoanRefinancingFingerPrint'});
    } else {
      dispatch(emitAnalyticEventAction({name: 'CONFIRM_REFINANCING_PLAN'}));
      dispatch(fetchConfirmRefinancingLoan({loanUuid}));
    }
  }

  return (
    <RefinancingStep
      footer={
        <FlatButtonLarge
          disabled={isLoading}
          isGuarded
          loading={isLoading}
          onPress={confirm}
          text={translate('ui_confirm')}
        />
      }
      progress={0.8}
    >
      <Step title={breakdownLabel ?? ''}>
        <BillBreakdown lineItems={breakdown} renderLastBlue />
      </Step>
      <Step title={translate('repayment_payment_schedule')}>
        <PaymentSchedule {...terms} />
      </Step>
    </RefinancingStep>
  );
}
