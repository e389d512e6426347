import type {AddressMX} from '#/api/types/address';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {AddressItem} from '../entry/AddressItem';

type AddressChoiceProps = {
  title: string;
  address: AddressMX;
  isLast: boolean;
  isSelected: boolean;
  onPress: () => void;
};

/** A saved address to select. */
export const AddressChoice = ({onPress, ...item}: AddressChoiceProps) => (
  <MultiplatformPressable
    accessibilityRole="radio"
    aria-checked={item.isSelected}
    onPress={onPress}
  >
    <AddressItem {...item} showPredeterminedAddress={item.address.predetermined} />
  </MultiplatformPressable>
);
