import {StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';
import type {AddressMX} from '#/api/types/address';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import type {RootState} from '#/core/state';
import {AddressItem} from '../entry/AddressItem';
import {getSelectedAddress, isAddressUnsure} from '../selectors';

type AddressChoiceProps = {
  title: string;
  address: AddressMX;
  isLast: boolean;
  onPress: () => void;
};

/** A saved address to choose, for as long as it can't have changed. */
export function AddressChoice({title, address, isLast, onPress}: AddressChoiceProps) {
  const isSelected = useSelector(getSelectedAddress) === address;
  const isUnsure = useSelector((state: RootState) => isAddressUnsure(state, address));
  return (
    <MultiplatformPressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={isUnsure}
      onPress={onPress}
      style={isUnsure && styles.dimmed}
    >
      <AddressItem
        address={address}
        isLast={isLast}
        isSelected={isSelected}
        showPredeterminedAddress={address.predetermined}
        title={title}
      />
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({dimmed: {opacity: 0.5}});
