import {BillBreakdownV2} from '#/components/checkout/BillBreakdownV2';
import {ReceiptScreen} from '#/components/screens/ReceiptScreen';
import {navigate, type RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {ShippingAddress} from '../components/ShippingAddress';

type MarketplaceSuccessScreenProps = {route: {params?: RouteParams['MarketplaceSuccess']}};

/** Confirms that the order was placed. */
export function MarketplaceSuccessScreen({route}: MarketplaceSuccessScreenProps) {
  const {product, amount, shippingAddress, loan, plan} = route.params ?? {};
  return (
    <ReceiptScreen
      buttonText={translate('ui_done')}
      details={[
        {label: translate('marketplace_product_name'), value: product},
        {label: translate('marketplace_finance_total'), value: amount},
      ].filter(({value}) => value)}
      detailsTitle={translate('marketplace_checkout')}
      message={translate('marketplace_success_subtitle')}
      onButtonPress={() => navigate({routeName: 'Home'})}
      title={translate('marketplace_success_title')}
    >
      <ShippingAddress address={shippingAddress} />
      {loan && (
        <BillBreakdownV2
          isSigned
          lineItems={loan.breakdown}
          loanInfo={loan}
          selectedPaymentOption={plan}
        />
      )}
    </ReceiptScreen>
  );
}
