import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BillBreakdownV2} from '#/components/checkout/BillBreakdownV2';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import {StepButtons} from '#/components/checkout/StepButtons';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {confirmLoan} from '../actions';
import {getUseEverywhere} from '../selectors';
import {NothingOpen} from '../transactions/NothingOpen';
import {useIsBusyWith} from '../useIsBusyWith';
import {useOwnError} from '../useOwnError';

export function UseEverywhereLoanConfirmationScreen() {
  const {createLoanResponse, selectedPaymentOption} = useSelector(getUseEverywhere);
  const error = useOwnError();
  const isLoading = useIsBusyWith(confirmLoan);
  const dispatch = useDispatch();
  if (!createLoanResponse) {
    return <NothingOpen />;
  }
  const {loanInfo} = createLoanResponse;
  return (
    <ModalScrollView
      containerStyle={styles.content}
      footer={
        <StepButtons
          errorMessage={error}
          isAwaitingNetworkRequest={isLoading}
          isGuarded
          onNext={() => dispatch(confirmLoan())}
        />
      }
      isLocked={isLoading}
      stepNumber={5}
    >
      <ScreenTitle>{translate('ott_payment_confirmation_title')}</ScreenTitle>
      <BillBreakdownV2
        lineItems={loanInfo.breakdown}
        loanInfo={loanInfo}
        selectedPaymentOption={selectedPaymentOption}
      />
    </ModalScrollView>
  );
}

const styles = StyleSheet.create({
  content: {justifyContent: 'flex-start', gap: spacing.spacing2x},
});
