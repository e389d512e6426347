import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {goToMerchantView} from '#/features/in-store/actions';
import {InStoreCTA} from './InStoreCTA';

/** The back end lists the merchant that stands for all others in the second in-store section. */
const getOtherMerchant = ({billPayment}: RootState) =>
  billPayment.inStoreAppSections[1]?.section.products.find(({title}) => title === 'Other');

export function OtherMerchantCard() {
  const merchant = useSelector(getOtherMerchant);
  const dispatch = useDispatch();
  return (
    <InStoreCTA
      handleOpenOtherMerchant={() => dispatch(goToMerchantView({...merchant, inStore: true}))}
    />
  );
}
