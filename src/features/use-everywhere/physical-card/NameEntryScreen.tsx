import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {navigate} from '#/core/navigation';
import {useEffectWhen} from '#/core/useEffectWhen';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {getAvailableNames, setCreateCardFlowType, setName, UseEverywhereCardType} from '../actions';
import {getCardOrder} from '../selectors';
import {useFetchError} from '../useFetchError';
import {useIsBusyWith} from '../useIsBusyWith';
import {NameContainer} from './NameContainer';
import {OrderPhyicalCardHeaderText} from './OrderPhyicalCardHeaderText';
import {PhysicalCardFormPressable} from './PhysicalCardFormPressable';

const chooseAddress = () =>
  navigate({routeName: 'Addresses', params: {addressType: AddressType.USE_EVERYWHERE}});

/** The first step of ordering a physical card: choosing the cardholder name. */
export function NameEntryScreen() {
  const {availableNames, name: chosenName} = useSelector(getCardOrder);
  const isLoading = useIsBusyWith(getAvailableNames);
  const fetchError = useFetchError();
  const dispatch = useDispatch();

  useOnOpening(() => {
    dispatch(setCreateCardFlowType(UseEverywhereCardType.PHYSICAL));
    if (availableNames.length === 0) {
      dispatch(getAvailableNames());
    }
  });

  const [firstName] = availableNames;
  useEffectWhen(firstName, name => dispatch(setName(name)));

  if (!firstName) {
    return (
      <PlaceholderScreen
        failure={!isLoading && fetchError}
        heights={[24, 60, 60]}
        onRetry={() => dispatch(getAvailableNames())}
      />
    );
  }
  return (
    <ScreenWithFooter
      footer={<PhysicalCardFormPressable disabled={!chosenName} onPress={chooseAddress} />}
    >
      <OrderPhyicalCardHeaderText
        text={translate('use_everywhere_physical_select_cardholder_name')}
      />
      <View
        accessibilityLabel={translate('use_everywhere_order_card_name_entry')}
        accessibilityRole="radiogroup"
        style={styles.names}
      >
        {availableNames.map(name => (
          <NameContainer
            key={name}
            name={name}
            onSelect={selected => dispatch(setName(selected))}
            selected={name === chosenName}
          />
        ))}
      </View>
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({names: {gap: spacing.spacingOneAndHalfx}});
