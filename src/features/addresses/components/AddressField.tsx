import {useDispatch, useSelector} from 'react-redux';
import {markRequired} from '#/components/fields/markRequired';
import type {RootState} from '#/core/state';
import {type TranslationKey, translate} from '#/localisation/i18n';
import * as actions from '../actions';
import {getFieldError, isEmpty} from '../fieldChecks';
import {TavuInputV2} from './TavuInputV2';

const FIELD_ACTIONS = {
  addressedTo: actions.setAddressedTo,
  street: actions.setStreet,
  buildingNumber: actions.setBuildingNumber,
  interiorNumber: actions.setInteriorNumber,
  colony: actions.setColony,
  city: actions.setCity,
  postalCode: actions.setPostalCode,
  deliveryInstructions: actions.setDeliveryInstructions,
  reference: actions.setReference,
};

type AddressFieldProps = {
  name: keyof typeof FIELD_ACTIONS;
  label: TranslationKey;
  /** Whether the field may stay empty. An optional field shows its errors as soon as the user types. */
  isOptional?: boolean;
  /** Whether the user has tried to submit the form. */
  submitted?: boolean;
};

/** A text field of the current address. */
export function AddressField({name, label, isOptional, submitted}: AddressFieldProps) {
  const text = useSelector(({address}: RootState) => address.address?.[name]) ?? '';
  const dispatch = useDispatch();
  const isChecked = isOptional ? !isEmpty(text) : submitted;
  return (
    <TavuInputV2
      error={isChecked ? getFieldError(text) : null}
      inputLabel={isOptional ? translate(label) : markRequired(label)}
      onChangeText={typed => dispatch(FIELD_ACTIONS[name](typed))}
      value={text}
    />
  );
}
