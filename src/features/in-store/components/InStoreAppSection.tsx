import {useState} from 'react';
import {Text} from 'react-native';
import {useSelector} from 'react-redux';
import {CardContainerWithCta} from '#/components/cards/CardContainerWithCta';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {findShopCard, getAvailableCredit, getOtt} from '../ott/selectors';
import {InStoreSteps} from './InStoreSteps';
import {ToggleablePurchasingPower} from './ToggleablePurchasingPower';

/** Shows the card of the latest purchase in the merchant's shops. Without a card, explains how to pay there. */
export function InStoreAppSection() {
  const purchase = findShopCard(useSelector(getOtt));
  const availableCredit = useSelector(getAvailableCredit);
  const [toggle, setToggle] = useState(false);
  if (!purchase) {
    return (
      <>
        <Text aria-level={2} role="heading" style={textStyles.heading}>
          {translate('in_store_how_to_pay_title')}
        </Text>
        <InStoreSteps />
      </>
    );
  }
  const params = {
    title: translate('in_store_nav_title'),
    inStore: true,
    overrideCard: purchase.card,
    amount: purchase.amount,
  };
  return (
    <>
      <CardContainerWithCta
        cardDetails={{lastFour: purchase.card.cardNumber.slice(-4), brand: 'Tavu'}}
        ctaText={translate('loan_details_vc_cta')}
        inStore
        onPress={() => navigate({routeName: 'OTTCardDetails', params})}
        title={translate('loan_details_vc_title')}
      />
      <TavuDivider />
      <ToggleablePurchasingPower
        balance={availableCredit ?? ''}
        setToggle={setToggle}
        toggle={toggle}
      />
    </>
  );
}
