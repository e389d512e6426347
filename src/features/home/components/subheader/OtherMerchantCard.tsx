import {useSelector} from 'react-redux';
import {SubheaderCardPlaceholder} from '#/components/products/SubheaderCard';
import {getIsInStoreViewExpected, getOtherMerchant} from '../../selectors';
import {openSectionProduct} from '../sections/openCard';
import {InStoreCTA} from './InStoreCTA';

/**
 * The card for purchases in unlisted shops. It appears once the back end has sent the merchant that stands
 * for these shops.
 */
export function OtherMerchantCard() {
  const merchant = useSelector(getOtherMerchant);
  const isExpected = useSelector(getIsInStoreViewExpected);
  if (!merchant) {
    return isExpected ? <SubheaderCardPlaceholder /> : null;
  }
  return (
    <InStoreCTA handleOpenOtherMerchant={() => openSectionProduct({inStore: true}, merchant)} />
  );
}
