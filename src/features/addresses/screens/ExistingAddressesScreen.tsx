import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {AddressMX, AddressWithRole} from '#/api/types/address';
import {FlatButton} from '#/components/buttons/FlatButton';
import {IconButton} from '#/components/buttons/IconButton';
import {CheckoutStepContainer} from '#/components/checkout/CheckoutStepContainer';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {navigate, type RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {confirmedAddress, selectAddress, setAddress, setAddressedTo} from '../actions';
import {AddressChoice} from '../components/AddressChoice';
import {NewAddressButton} from '../components/NewAddressButton';
import {SavedAddresses} from '../components/SavedAddresses';
import {AddressType} from '../entry/addressTypes';
import {getAddressState, getProfileName, getSavedAddresses, getSelectedAddress} from '../selectors';

const MIN_RECENT_ADDRESSES = 3;

function getHeader(addressType: AddressType): string {
  if (addressType === AddressType.MARKETPLACE) {
    return translate('marketplace_address_title');
  }
  return addressType === AddressType.USE_EVERYWHERE
    ? translate('vip_physical_card_address_title')
    : '';
}

export function ExistingAddressesScreen({route}: {route: {params: RouteParams['Addresses']}}) {
  const {addressType, isInCheckout} = route.params;
  const {hasShippedBefore, isLoading} = useSelector(getAddressState);
  const addresses = useSelector(getSavedAddresses);
  const profileName = useSelector(getProfileName);
  const selected = useSelector(getSelectedAddress);
  const dispatch = useDispatch();
  // Deselect the address of an earlier order.
  useOnOpening(() => dispatch(selectAddress()));

  function getTitle({address: {addressedTo}, role}: AddressWithRole): string {
    if (hasShippedBefore) {
      return addressedTo || profileName;
    }
    return translate(
      role === 'HOME' && addresses.length > 1 ? 'address_original' : 'address_suggested',
    );
  }

  /**
   * Selects an address. If it has no recipient, fills in the user's name, because the next step needs one.
   */
  function handleSelectedAddress(record: AddressMX) {
    dispatch(setAddress(record));
    dispatch(setAddressedTo(record.addressedTo || profileName));
    dispatch(selectAddress(record.uuid));
  }

  function onConfirm(record: AddressMX) {
    // Select the saved version of the address, because the form may have left unsaved changes in the store.
    handleSelectedAddress(record);
    dispatch(confirmedAddress({addressType, isInCheckout}));
  }

  return (
    <SafeScreen isLocked={isLoading}>
      <ScrollView contentContainerStyle={styles.content}>
        <ScreenTitle>{getHeader(addressType)}</ScreenTitle>
        <CheckoutStepContainer customStyle={styles.list}>
          {hasShippedBefore && addresses.length >= MIN_RECENT_ADDRESSES && (
            <View style={styles.recent}>
              <Text style={textStyles.title}>{translate('recent_addresses')}</Text>
              <IconButton
                icon="pencil"
                label={translate('my_addresses')}
                onPress={() =>
                  navigate({
                    routeName: 'EditAddresses',
                    params: {addressType: AddressType.MARKETPLACE},
                  })
                }
                size={20}
              />
            </View>
          )}
          <SavedAddresses
            renderAddress={(entry, isLast) => (
              <AddressChoice
                address={entry.address}
                isLast={isLast}
                isSelected={entry.address === selected}
                onPress={() => handleSelectedAddress(entry.address)}
                title={getTitle(entry)}
              />
            )}
          />
        </CheckoutStepContainer>
        <NewAddressButton addressType={AddressType.MARKETPLACE} />
      </ScrollView>
      <ScreenFooter>
        {!selected && addresses.length > 0 && (
          <Text style={[textStyles.body, styles.hint]}>{translate('address_choose')}</Text>
        )}
        <FlatButton
          disabled={!selected || isLoading}
          loading={isLoading}
          onPress={() => selected && onConfirm(selected)}
          text={translate('ui_confirm')}
        />
      </ScreenFooter>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing2x, padding: spacing.gutter},
  list: {gap: spacing.spacingOneAndHalfx},
  recent: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  hint: {textAlign: 'center'},
});
