import {useDispatch, useSelector} from 'react-redux';
import {BillBreakdownV2} from '#/components/checkout/BillBreakdownV2';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import {StepButtons} from '#/components/checkout/StepButtons';
import type {RouteParams} from '#/core/navigation';
import {attribution} from '#/platform/attribution';
import {confirmLoan} from '../ott/actions';
import {getOtt} from '../ott/selectors';
import {useFlowError} from './useFlowError';

type SetOTTLoanCardScreenProps = {route: {params?: RouteParams['OTTLoanConfirmation']}};

/** The loan as it was drawn up, to be signed. */
export function SetOTTLoanCardScreen({route}: SetOTTLoanCardScreenProps) {
  const {loanInfo, selectedPaymentOption, orderAmount, isAwaitingNetworkRequest} =
    useSelector(getOtt);
  const errorMessage = useFlowError();
  const dispatch = useDispatch();

  function confirm() {
    attribution.logEvent('fb_mobile_add_to_cart', {
      value: Math.trunc(Number(orderAmount) / 100) || 0,
      data: {
        fb_content_type: 'product',
        fb_content_id: selectedPaymentOption?.uuid ?? '',
        fb_currency: 'MXN',
      },
    });
    dispatch(confirmLoan({inStore: route.params?.inStore ?? false}));
  }

  return (
    <ModalScrollView
      footer={
        <StepButtons
          disableCTA={!loanInfo}
          errorMessage={errorMessage}
          isAwaitingNetworkRequest={isAwaitingNetworkRequest}
          onNext={confirm}
        />
      }
      stepNumber={5}
    >
      {loanInfo && (
        <BillBreakdownV2
          lineItems={loanInfo.breakdown}
          loanInfo={loanInfo}
          selectedPaymentOption={selectedPaymentOption}
        />
      )}
    </ModalScrollView>
  );
}
