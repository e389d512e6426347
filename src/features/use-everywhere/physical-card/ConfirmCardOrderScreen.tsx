import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {GrayBackgroundContainerTextText} from '#/components/cards/GrayBackgroundContainerTextText';
import {GrayBackgroundContainerWithTitle} from '#/components/cards/GrayBackgroundContainerWithTitle';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {getAddressState} from '#/features/addresses/selectors';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {getUseEverywhereContract, orderCard} from '../actions';
import {UseEverywhereCardDisplay} from '../card/UseEverywhereCardDisplay';
import {getCardOrder} from '../selectors';
import {NothingOpen} from '../transactions/NothingOpen';
import {useIsBusyWith} from '../useIsBusyWith';
import {ArrowButton} from './ArrowButton';
import {ButtonSheet} from './ButtonSheet';
import {MexicanAddressContainer} from './MexicanAddressContainer';

/** The last step of ordering a physical card. Shows the address, the name and a link to the contract. */
export function ConfirmCardOrderScreen() {
  const {name, pin} = useSelector(getCardOrder);
  const isLoading = useIsBusyWith(orderCard);
  // Remember whether there was a PIN, because a successful order clears it while this screen still slides
  // out.
  const [hasPin] = useState(pin !== '');
  const {address} = useSelector(getAddressState);
  const dispatch = useDispatch();
  if (!address || !name || !hasPin) {
    return <NothingOpen />;
  }
  return (
    <ScreenWithFooter
      footer={
        <ButtonSheet
          buttonDisabled={isLoading}
          buttonPressHandler={() => dispatch(orderCard())}
          buttonText={translate('use_everywhere_physical_cta_continue')}
          infoText={translate('use_everywhere_contract_explainer')}
          isLoading={isLoading}
        />
      }
      isLocked={isLoading}
    >
      <View style={styles.head}>
        <UseEverywhereCardDisplay hasOrderedPhysicalCard type="physical" />
        <ScreenTitle>{translate('use_everywhere_physical_confirm_card_details')}</ScreenTitle>
      </View>
      <View style={styles.details}>
        <MexicanAddressContainer address={address} />
        <GrayBackgroundContainerWithTitle
          title={translate('use_everywhere_physical_confirm_cardholder')}
        >
          <GrayBackgroundContainerTextText text={name} />
        </GrayBackgroundContainerWithTitle>
        <ArrowButton
          onPress={() => dispatch(getUseEverywhereContract())}
          title={translate('use_everywhere_contract_header')}
        />
      </View>
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({
  head: {alignItems: 'center', gap: spacing.spacing2x},
  details: {gap: spacing.spacing2x},
});
