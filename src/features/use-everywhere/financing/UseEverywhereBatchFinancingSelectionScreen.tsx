import {StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {BillBreakdownV2} from '#/components/checkout/BillBreakdownV2';
import {NonEditAmountContainer} from '#/components/checkout/NonEditAmountContainer';
import {PaymentPlanSelection} from '#/components/checkout/PaymentPlanSelection';
import {useKeyedState} from '#/components/fields/useKeyedState';
import {ExpandingSection} from '#/components/screens/ExpandingSection';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {customColors, spacing} from '#/theme/theme';
import {confirmBatchLoan, createBatchLoan, getBatchFinancingOptions} from '../actions';
import type {BatchFinancingState} from '../reducer';
import {getBatch} from '../selectors';
import {NothingOpen} from '../transactions/NothingOpen';
import {useIsBusyWith} from '../useIsBusyWith';
import {useOwnError} from '../useOwnError';
import {BatchTransactions} from './BatchTransactions';
import {getTotal} from './getTotal';

/** Lets the user select purchases of a statement, choose a plan for them, and confirm the loan. */
export function UseEverywhereBatchFinancingSelectionScreen() {
  const batch = useSelector(getBatch);
  return batch ? <BatchFinancing batch={batch} /> : <NothingOpen />;
}

function BatchFinancing({batch}: {batch: BatchFinancingState}) {
  const {bannerText, createLoanDetails, paymentOptions: offer, selectedTransactions} = batch;
  const error = useOwnError();
  const isConfirming = useIsBusyWith(confirmBatchLoan);
  const isLoading = useIsBusyWith(getBatchFinancingOptions, createBatchLoan) || isConfirming;
  const [{planUuid}, choose] = useKeyedState(offer, {
    planUuid: createLoanDetails?.repaymentOptionUuid ?? '',
  });
  const dispatch = useDispatch();

  const plan = offer?.paymentOptions.find(({uuid}) => uuid === planUuid);
  // The loan can only be confirmed for the plan that it was created for.
  const loan =
    createLoanDetails?.repaymentOptionUuid === plan?.uuid ? createLoanDetails : undefined;
  const amount = formatAmount(getTotal(selectedTransactions));

  function submit() {
    if (loan) {
      dispatch(confirmBatchLoan());
    } else if (plan) {
      dispatch(createBatchLoan(plan));
    } else {
      dispatch(getBatchFinancingOptions());
    }
  }

  function getMissingChoice(): string | false {
    if (selectedTransactions.length === 0) {
      return translate('use_everywhere_select_finance');
    }
    return offer !== undefined && !plan && translate('cash_choose_plan');
  }

  return (
    <ScreenWithFooter
      footer={
        <ExplainedButton
          error={error}
          isGuarded
          isLoading={isLoading}
          onPress={submit}
          reason={getMissingChoice()}
          text={translate('direct_integration_continue_button')}
        />
      }
      isLocked={isConfirming}
    >
      <View style={styles.purchases}>
        {bannerText ? <Text style={styles.banner}>{bannerText}</Text> : null}
        <BatchTransactions batch={batch} />
        <NonEditAmountContainer amount={amount} />
      </View>
      {offer && (
        <ExpandingSection isOpen>
          <PaymentPlanSelection
            onSelectedOption={uuid => choose({planUuid: uuid})}
            paymentOptions={offer.paymentOptions}
            selectedOption={planUuid}
          />
        </ExpandingSection>
      )}
      {loan && (
        <ExpandingSection isOpen>
          <BillBreakdownV2
            batchInfo={loan.loanInfo}
            lineItems={loan.loanInfo.breakdown}
            selectedPaymentOption={plan}
          />
        </ExpandingSection>
      )}
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({
  purchases: {gap: spacing.spacing2x},
  banner: {
    ...textStyles.body,
    padding: spacing.spacing2x,
    borderRadius: spacing.cardBorderRadius,
    backgroundColor: customColors.bannerBlue,
  },
});
