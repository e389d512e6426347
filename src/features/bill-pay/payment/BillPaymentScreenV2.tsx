import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {PromotionBanners} from '#/components/messages/PromotionBanners';
import {NoProducts} from '#/components/products/NoProducts';
import type {ProductModel} from '#/components/products/sectionModel';
import {ExpandingSection} from '#/components/screens/ExpandingSection';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {resetThreeDSecureDetails} from '#/credit/actions';
import {formatAmount} from '#/localisation/money';
import {getDeviceLocationDetails} from '#/session/auth/actions';
import {BarcodeSheet} from '../barcode/BarcodeSheet';
import {getBillPayment, getIsBeingPaid} from '../selectors';
import {AccountSteps} from './AccountSteps';
import {AmountSteps} from './AmountSteps';
import {reportStartedPayment} from './attributionEvents';
import {BillPayDescriptionModal} from './BillPayDescriptionModal';
import {BillPaymentConfirmationContainer} from './BillPaymentConfirmationContainer';
import {LoanSteps} from './LoanSteps';
import {PaymentButton} from './PaymentButton';
import {PlanSteps} from './PlanSteps';
import {useAccount} from './useAccount';
import {useAmount} from './useAmount';
import {usePaymentReports} from './usePaymentReports';
import {usePlan} from './usePlan';

function BillPayment({product}: {product: ProductModel}) {
  const reports = usePaymentReports();
  const {ids, report} = reports;
  const account = useAccount(product);
  const amount = useAmount(reports);
  const plan = usePlan(amount, reports);
  const [isCameraOpen, setIsCameraOpen] = useState(false);
  const [describedProduct, setDescribedProduct] = useState<ProductModel>();

  const {accountNumber, barcodeInput, selectedProduct} = account;
  const {bill, chosenAmount} = amount;
  const {loanInfo, options} = plan;
  const isBeingPaid = useSelector(getIsBeingPaid);
  // The plans can fill the screen, so what follows a press on one of them is below them, where it is always visible.
  const isInFooter = plan.canConfirm || Boolean(options && plan.paymentOption && !loanInfo);

  function finishNumber(number = accountNumber) {
    account.finish(account.readNumber(number));
    reportStartedPayment();
    report({name: 'BILL_PAYMENT_ACCOUNT_NUMBER', params: ids});
  }

  function finishBarcode(code: string, isTyped: boolean) {
    setIsCameraOpen(false);
    account.finish({accountId: code, inputType: 'BAR_CODE'});
    if (isTyped) {
      const params = {barcodeType: 'BAR_CODE', ...ids};
      report({name: 'BILL_PAYMENT_BARCODE_MANUAL_ENTRY', params});
    } else {
      report({name: 'BILL_PAYMENT_BARCODE_SCAN', params: ids});
    }
  }

  const openCamera = () => setIsCameraOpen(true);
  const button = (
    <PaymentButton
      account={account}
      amount={amount}
      finishNumber={finishNumber}
      openCamera={openCamera}
      plan={plan}
    />
  );

  return (
    <>
      <ScreenWithFooter footer={isInFooter && button} isLocked={isBeingPaid}>
        {product.promotionBanners && <PromotionBanners banners={product.promotionBanners} />}
        <AccountSteps
          account={account}
          finishNumber={finishNumber}
          isFinished={Boolean(bill)}
          openCamera={openCamera}
          product={product}
          seeMore={setDescribedProduct}
        >
          {!bill && button}
        </AccountSteps>
        {bill && (amount.isShown || bill.isQuantitySelectionAvailable || !options) && (
          <ExpandingSection isOpen>
            <AmountSteps
              bill={bill}
              choice={amount}
              seeMore={
                selectedProduct?.description
                  ? () => setDescribedProduct(selectedProduct)
                  : undefined
              }
            >
              {!options && button}
            </AmountSteps>
          </ExpandingSection>
        )}
        {options && <PlanSteps options={options} plan={plan} />}
        {loanInfo && (
          <ExpandingSection isOpen>
            <LoanSteps
              accountNumber={accountNumber}
              loanInfo={loanInfo}
              plan={plan}
              productTitle={product.title}
            />
          </ExpandingSection>
        )}
        {options && !isInFooter && button}
      </ScreenWithFooter>
      {barcodeInput && (
        <BarcodeSheet
          input={barcodeInput}
          isVisible={isCameraOpen}
          lastCode={account.lastBarcode}
          onClose={() => setIsCameraOpen(false)}
          onCode={finishBarcode}
        />
      )}
      <BillPaymentConfirmationContainer
        onCancel={plan.rejectPlan}
        onConfirm={plan.draftLoan}
        paymentOption={plan.planToConfirm}
      />
      <BillPayDescriptionModal
        amount={chosenAmount && formatAmount(chosenAmount.amountE5)}
        onClose={() => setDescribedProduct(undefined)}
        product={describedProduct}
      />
    </>
  );
}

/** Pays a bill or buys a top-up, step by step. */
export function BillPaymentScreenV2() {
  const {paymentNumber, selectedBillProduct: product} = useSelector(getBillPayment);
  const dispatch = useDispatch();
  useOnOpening(() => {
    dispatch(resetThreeDSecureDetails());
    // Fetch the device's location, because the request for the loan includes it.
    dispatch(getDeviceLocationDetails());
  });

  return product ? <BillPayment key={paymentNumber} product={product} /> : <NoProducts />;
}
