import {useDispatch, useSelector} from 'react-redux';
import {useHasRoute} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {goToMerchantView} from '#/features/in-store/ott/actions';
import {InStoreCTA} from './InStoreCTA';

/** The back end lists the merchant that stands for all others in the second in-store section. */
const getOtherMerchant = ({homeScreen}: RootState) =>
  homeScreen.inStoreAppSections[1]?.section.products.find(({title}) => title === 'Other');

export function OtherMerchantCard() {
  const merchant = useSelector(getOtherMerchant);
  const mayBuy = useHasRoute('MerchantIntegration');
  const dispatch = useDispatch();
  // Like the shops below it, this requires credit.
  return mayBuy && !merchant?.disabled ? (
    <InStoreCTA
      handleOpenOtherMerchant={() => dispatch(goToMerchantView({...merchant, inStore: true}))}
    />
  ) : null;
}
