import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {BillBreakdownV2} from '#/components/checkout/BillBreakdownV2';
import {NonEditAmountContainer} from '#/components/checkout/NonEditAmountContainer';
import {PaymentPlanSelection} from '#/components/checkout/PaymentPlanSelection';
import {EmptyScreen} from '#/components/screens/EmptyScreen';
import {ExpandingSection} from '#/components/screens/ExpandingSection';
import {NothingToContinue} from '#/components/screens/laterStep';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {useOnLeaving} from '#/components/screens/useOnLeaving';
import {navigate, navigateBack} from '#/core/navigation';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {translate} from '#/localisation/i18n';
import {PriceFormatter} from '#/localisation/money';
import {spacing} from '#/theme/theme';
import {getConfirmLoan, getCreateLoan, resetLoanDetails} from '../actions';
import {CheckoutContainerTitleAndSubtitle} from '../components/CheckoutContainerTitleAndSubtitle';
import {CheckoutContainerTitleAndSubtitleAndImage} from '../components/CheckoutContainerTitleAndSubtitleAndImage';
import {OrderSummary} from '../components/OrderSummary';
import {AddressToConfirm, ShippingAddress} from '../components/ShippingAddress';
import {getMarketplace, getShouldSkipAddressScreen} from '../selectors';
import {getEstimatedDeliveryRange} from '../utilities';

const goToEditAddresses = () =>
  navigate({
    routeName: 'Addresses',
    params: {addressType: AddressType.MARKETPLACE, isInCheckout: true},
  });

const openPayments = () => navigate({routeName: 'Repayment'});

/**
 * The checkout. If the shipping address is missing, or the order was already placed, a notice is shown
 * instead.
 */
export function MarketPlaceFinancing() {
  const {cartId, isLoading, shippingAddress, variantId} = useSelector(getMarketplace);
  if (cartId && !shippingAddress) {
    return (
      <EmptyScreen
        actionText={translate('marketplace_address_missing_action')}
        description={translate('marketplace_address_missing_description')}
        onAction={goToEditAddresses}
        title={translate('marketplace_address_missing')}
      />
    );
  }
  if (cartId || isLoading) {
    return <Checkout />;
  }
  // The back end can open the checkout after a sign-up. If the app has restarted meanwhile, there is no order.
  return variantId ? (
    <EmptyScreen
      actionText={translate('loan_none_open_action')}
      onAction={openPayments}
      title={translate('marketplace_order_placed')}
    />
  ) : (
    <NothingToContinue />
  );
}

/** Shows the order, the plans and the shipping address. Selecting a plan immediately requests a loan. */
function Checkout() {
  const {
    errorMessage,
    isLoading,
    paymentOptions,
    productDetails,
    productTotalBreakdown,
    requestedPlan,
    shippingAddress,
    createLoanResponse: loan,
  } = useSelector(getMarketplace);
  const shouldSkipAddressScreen = useSelector(getShouldSkipAddressScreen);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const dispatch = useDispatch();

  // Clear the loan when the user leaves the screen, because they may only confirm a loan that they see.
  useOnLeaving(() => {
    dispatch(resetLoanDetails());
    setIsConfirmed(false);
  });

  function choosePlan(uuid: string) {
    const plan = paymentOptions?.find(option => option.uuid === uuid);
    if (plan) {
      dispatch(getCreateLoan(plan));
    }
  }

  const total = PriceFormatter.format(productDetails?.amount ?? 0);
  const planWithoutLoan = isLoading || loan ? null : requestedPlan;

  function getOnNext(): {onPress: () => void; text: string} {
    if (planWithoutLoan) {
      return {onPress: () => dispatch(getCreateLoan(planWithoutLoan)), text: translate('ui_retry')};
    }
    if (loan?.isMarketplaceWebSignupPath) {
      return {
        onPress: () => navigate({routeName: 'InterventionEntry'}),
        text: translate('intervention_complete_profile'),
      };
    }
    return {
      onPress: () => dispatch(getConfirmLoan()),
      text: translate('marketplace_submit'),
    };
  }

  function getDisabledReason(): string | false {
    if (!requestedPlan) {
      return translate(paymentOptions?.length ? 'cash_choose_plan' : 'ott_no_plans');
    }
    return Boolean(loan && shouldSkipAddressScreen && !isConfirmed) && translate('address_choose');
  }

  return (
    <ScreenWithFooter
      footer={
        <ExplainedButton
          {...getOnNext()}
          error={errorMessage}
          isGuarded
          isLoading={isLoading}
          reason={getDisabledReason()}
        />
      }
      isLocked={isLoading && Boolean(loan)}
    >
      <View style={styles.boxes}>
        <CheckoutContainerTitleAndSubtitleAndImage
          subtitle={productDetails?.name ?? ''}
          ThumbnailUrl={productDetails?.imageUrl}
          title={translate('marketplace_product_name')}
        />
        {productTotalBreakdown && (
          <View style={styles.box}>
            <OrderSummary breakdown={productTotalBreakdown} />
          </View>
        )}
        <NonEditAmountContainer amount={total} />
        <CheckoutContainerTitleAndSubtitle
          subtitle={getEstimatedDeliveryRange()}
          title={translate('marketplace_estimated_delivery')}
        />
        {paymentOptions && (
          <View style={styles.box}>
            <PaymentPlanSelection
              onSelectedOption={choosePlan}
              paymentOptions={paymentOptions}
              selectedOption={requestedPlan?.uuid ?? ''}
            />
          </View>
        )}
      </View>
      {loan && (
        <ExpandingSection isOpen>
          <View style={styles.boxes}>
            <View style={styles.box}>
              <BillBreakdownV2
                lineItems={loan.loanInfo.breakdown}
                loanInfo={loan.loanInfo}
                selectedPaymentOption={requestedPlan}
              />
            </View>
            {shouldSkipAddressScreen ? (
              <View style={styles.box}>
                <AddressToConfirm
                  isConfirmed={isConfirmed}
                  onEdit={goToEditAddresses}
                  onPress={() => setIsConfirmed(!isConfirmed)}
                />
              </View>
            ) : (
              <ShippingAddress address={shippingAddress} onEdit={navigateBack} />
            )}
          </View>
        </ExpandingSection>
      )}
    </ScreenWithFooter>
  );
}

// Give boxes without a title the same margin as those with one.
const styles = StyleSheet.create({
  boxes: {marginVertical: -spacing.spacing1x},
  box: {marginVertical: spacing.spacing1x},
});
