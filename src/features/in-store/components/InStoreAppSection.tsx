import {useEffect, useState} from 'react';
import {Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {VirtualCard} from '#/api/types/inStore';
import {ToggleablePurchasingPower} from '#/components/checkout/ToggleablePurchasingPower';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {CardContainerWithCta} from '#/features/repayment/loan/CardContainerWithCta';
import {translate} from '#/localisation/i18n';
import {fetchInStoreLoans} from '../ott/actions';
import {getOtt} from '../ott/selectors';
import {InStoreSteps} from './InStoreSteps';

/** In a merchant's shops: the card of the latest purchase, or how to make the first one. */
export function InStoreAppSection() {
  const dispatch = useDispatch();
  const {inStoreLoans, merchantUuid} = useSelector(getOtt);
  useEffect(() => {
    if (merchantUuid) {
      dispatch(fetchInStoreLoans({merchantUuid}));
    }
  }, [dispatch, merchantUuid]);

  const purchase = inStoreLoans.at(-1)?.overview;
  return purchase?.virtualCardDetails ? (
    <LatestCard amount={purchase.amount.value.displayValue} card={purchase.virtualCardDetails} />
  ) : (
    <>
      <Text aria-level={2} role="heading" style={textStyles.heading}>
        {translate('in_store_how_to_pay_title')}
      </Text>
      <InStoreSteps />
    </>
  );
}

const getAvailableCredit = ({bootstrap}: RootState) =>
  bootstrap.payload?.creditBalance?.total?.available?.displayValue ?? '';

function LatestCard({card, amount}: {card: VirtualCard; amount: string}) {
  const [isCreditExplained, setIsCreditExplained] = useState(false);
  const balance = useSelector(getAvailableCredit);
  const showCard = () =>
    navigate({
      routeName: 'OTTCardDetails',
      params: {title: translate('in_store_nav_title'), inStore: true, overrideCard: card, amount},
    });
  return (
    <>
      <CardContainerWithCta
        cardDetails={{lastFour: card.cardNumber.slice(-4), brand: 'tavu'}}
        ctaText={translate('loan_details_vc_cta')}
        inStore
        onPress={showCard}
        title={translate('loan_details_vc_title')}
      />
      <ToggleablePurchasingPower
        balance={balance}
        setToggle={setIsCreditExplained}
        toggle={isCreditExplained}
      />
    </>
  );
}
