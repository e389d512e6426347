import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import type {AddressMX} from '#/api/types/address';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {TextButton} from '#/components/buttons/TextButton';
import {CheckoutStepContainer} from '#/components/checkout/CheckoutStepContainer';
import {EditableBox} from '#/components/fields/EditableBox';
import {textStyles} from '#/components/text/textStyles';
import {AddressItem} from '#/features/addresses/entry/AddressItem';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {getMarketplace} from '../selectors';
import {CheckoutContainerWithAddress} from './CheckoutContainerWithAddress';

type ShippingAddressProps = {address?: AddressMX | null; onEdit?: () => void};

/** The recipient and the shipping address of an order. */
export function ShippingAddress({address, onEdit}: ShippingAddressProps) {
  return (
    <View>
      <EditableBox onPress={onEdit} title={translate('marketplace_name_input')}>
        <Text style={textStyles.value}>{address?.addressedTo}</Text>
      </EditableBox>
      <CheckoutContainerWithAddress address={address} onPress={onEdit} />
    </View>
  );
}

type AddressToConfirmProps = {isConfirmed: boolean; onPress: () => void; onEdit: () => void};

/** The shipping address, with a checkbox to confirm it for this order. */
export function AddressToConfirm({isConfirmed, onPress, onEdit}: AddressToConfirmProps) {
  const {shippingAddress: address} = useSelector(getMarketplace);
  return (
    <CheckoutStepContainer>
      <View style={styles.header}>
        <Text style={[textStyles.title, styles.title]}>{translate('delivery_address')}</Text>
        <TextButton onPress={onEdit} text={translate('ui_update')} />
      </View>
      {address && (
        <MultiplatformPressable
          accessibilityRole="checkbox"
          aria-checked={isConfirmed}
          onPress={onPress}
        >
          <AddressItem
            address={address}
            isLast
            isSelected={isConfirmed}
            showPredeterminedAddress={isConfirmed}
            title={address.addressedTo ?? ''}
          />
        </MultiplatformPressable>
      )}
    </CheckoutStepContainer>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  title: {flex: 1},
});
