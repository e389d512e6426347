import {ReceiptScreen} from '#/components/screens/ReceiptScreen';
import {navigate, type RouteParams} from '#/core/navigation';
import {listDebt} from '#/credit/readDebt';
import {translate} from '#/localisation/i18n';
import {ShippingAddress} from '../components/ShippingAddress';

type MarketplaceSuccessScreenProps = {route: {params?: RouteParams['MarketplaceSuccess']}};

/** Confirms that the order was placed. */
export function MarketplaceSuccessScreen({route}: MarketplaceSuccessScreenProps) {
  const {product, shippingAddress, ...debt} = route.params ?? {};
  return (
    <ReceiptScreen
      buttonText={translate('ui_done')}
      details={[
        ...(product ? [{label: translate('marketplace_product_name'), value: product}] : []),
        ...listDebt(debt),
      ]}
      detailsTitle={translate('marketplace_checkout')}
      message={translate('marketplace_success_subtitle')}
      onButtonPress={() => navigate({routeName: 'Home'})}
      title={translate('marketplace_success_title')}
    >
      <ShippingAddress address={shippingAddress} />
    </ReceiptScreen>
  );
}
