import {EmptyScreen} from '#/components/screens/EmptyScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';

/** Shown if a link opens a screen about buying at a merchant, but there is nothing to show. */
export const NoMerchant = () => (
  <EmptyScreen
    actionText={translate('repayment_empty_payments_go_home')}
    onAction={() => navigate({routeName: 'Home', params: {screen: 'Home'}})}
    title={translate('in_store_find_a_store')}
  />
);
