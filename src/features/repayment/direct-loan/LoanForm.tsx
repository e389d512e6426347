import {Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {DisplayableAmount} from '#/api/types/money';
import {AmountsPanel} from '#/components/checkout/AmountsPanel';
import {BillBreakdown} from '#/components/checkout/BillBreakdown';
import {ClabeStep} from '#/components/checkout/ClabeStep';
import {PaymentSchedule} from '#/components/checkout/PaymentSchedule';
import {RepaymentOptions} from '#/components/checkout/RepaymentOptions';
import {Step} from '#/components/checkout/Step';
import {PromotionBanners} from '#/components/messages/PromotionBanners';
import {ExpandingSection} from '#/components/screens/ExpandingSection';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {SelectDebitCardMinimal} from '#/credit/cards/SelectDebitCardMinimal';
import {isCardRequired} from '#/credit/isCardRequired';
import {translate} from '#/localisation/i18n';
import {setLoanAmount, setRecipient, setRepaymentOption} from './actions';
import {reportStartedLoan} from './attributionEvents';
import {LoanFooter} from './LoanFooter';
import {LoanOfferButton} from './LoanOfferButton';
import {getDirectLoan} from './selectors';

const getBootstrapPayload = ({bootstrap}: RootState) => bootstrap.payload;

/** The form for a cash loan: the amount, the plan, the bank account, and the resulting terms. */
export function LoanForm() {
  const {
    availableAmounts,
    selectedAmount,
    selectedRepaymentOption: plan,
    createLoanRequest,
    createLoanResponse,
    isAwaitingNetworkRequest,
  } = useSelector(getDirectLoan);
  const {directLoanPromotionBanners, recentlyUsedSpeiAccountNumbers} =
    useSelector(getBootstrapPayload) ?? {};
  const dispatch = useDispatch();
  const loanInfo = createLoanResponse?.loanInfo;
  const isConfirming = Boolean(loanInfo) && isAwaitingNetworkRequest;

  function chooseAmount({amount: {amountE5}}: DisplayableAmount) {
    const offer = availableAmounts.find(({amount}) => amount.amount.amountE5 === amountE5);
    if (offer) {
      dispatch(setLoanAmount(offer));
      if (!selectedAmount) {
        reportStartedLoan(offer);
      }
    }
  }

  return (
    <ScreenWithFooter footer={loanInfo && <LoanFooter />} isLocked={isConfirming}>
      {directLoanPromotionBanners && <PromotionBanners banners={directLoanPromotionBanners} />}
      <Step title={translate('payment_how_much_description')}>
        <AmountsPanel
          amounts={availableAmounts.map(({amount}) => amount)}
          onClick={chooseAmount}
          selected={selectedAmount?.amount}
        />
      </Step>
      <ExpandingSection isOpen={Boolean(selectedAmount)}>
        <Step title={translate('payment_how_pay_back_description')}>
          {selectedAmount?.repaymentOptions.length === 0 && (
            <Text style={textStyles.body}>{translate('ott_no_plans')}</Text>
          )}
          {selectedAmount && (
            <RepaymentOptions
              onClick={option => dispatch(setRepaymentOption(option))}
              paymentOptions={selectedAmount.repaymentOptions}
              selectedPaymentOption={plan}
            />
          )}
        </Step>
      </ExpandingSection>
      <ExpandingSection isOpen={Boolean(plan)}>
        <ClabeStep
          clabe={createLoanRequest.recipientKey}
          currentRepaymentOption={plan}
          recentlyUsedAccountNumbers={recentlyUsedSpeiAccountNumbers}
          updateClabe={clabe => dispatch(setRecipient(clabe))}
        >
          {!loanInfo && <LoanOfferButton />}
        </ClabeStep>
      </ExpandingSection>
      {loanInfo && (
        <ExpandingSection isOpen>
          {plan && isCardRequired(plan) && <SelectDebitCardMinimal {...plan} />}
          <Step title={translate('payment_summary')}>
            <BillBreakdown isDirectLoan lineItems={loanInfo.breakdown} />
          </Step>
          <Step title={translate('repayment_payment_schedule')}>
            <PaymentSchedule {...loanInfo} />
          </Step>
        </ExpandingSection>
      )}
    </ScreenWithFooter>
  );
}
