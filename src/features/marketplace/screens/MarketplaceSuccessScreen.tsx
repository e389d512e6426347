import {ReceiptScreen} from '#/components/screens/ReceiptScreen';
import {navigate, type RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {ShippingAddress} from '../components/ShippingAddress';

type MarketplaceSuccessScreenProps = {route: {params?: RouteParams['MarketplaceSuccess']}};

/** Confirms that the order was placed. */
export function MarketplaceSuccessScreen({route}: MarketplaceSuccessScreenProps) {
  return (
    <ReceiptScreen
      buttonText={translate('ui_done')}
      message={translate('marketplace_success_subtitle')}
      onButtonPress={() => navigate({routeName: 'Home'})}
      title={translate('marketplace_success_title')}
    >
      <ShippingAddress address={route.params?.shippingAddress} />
    </ReceiptScreen>
  );
}
