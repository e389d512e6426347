import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import type {AddressMX} from '#/api/types/address';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {askFirst} from '#/components/messages/askFirst';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {navigate, type RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {deleteAddress, setAddress} from '../actions';
import {EditableAddress} from '../components/EditableAddress';
import {NewAddressButton} from '../components/NewAddressButton';
import {SavedAddresses} from '../components/SavedAddresses';
import {AddressAction} from '../entry/addressTypes';

export function EditAddressesScreen({route}: {route: {params: RouteParams['EditAddresses']}}) {
  const {addressType} = route.params;
  const dispatch = useDispatch();

  function editAddress(address: AddressMX) {
    dispatch(setAddress(address));
    navigate({
      routeName: 'AddressCompletion',
      params: {addressType, addressAction: AddressAction.UPDATE},
    });
  }

  function handleDelete(address: AddressMX) {
    askFirst({
      title: translate('address_delete_alert_title'),
      message: translate('address_delete_alert_description'),
      text: translate('charge_accept'),
      onPress: () => dispatch(deleteAddress(address.uuid ?? '')),
    });
  }

  return (
    <SafeScreen>
      <ScrollView contentContainerStyle={styles.list}>
        <SavedAddresses
          renderAddress={(entry, isLast) => (
            <>
              <EditableAddress
                entry={entry}
                onDelete={() => handleDelete(entry.address)}
                onEdit={() => editAddress(entry.address)}
              />
              {!isLast && <TavuDivider />}
            </>
          )}
        />
        <NewAddressButton addressType={addressType} />
      </ScrollView>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  list: {gap: spacing.spacing2x, padding: spacing.gutter},
});
