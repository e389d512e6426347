import {GrayBackgroundContainerTextText} from '#/components/cards/GrayBackgroundContainerTextText';
import {EditableBox} from '#/components/fields/EditableBox';
import {translate} from '#/localisation/i18n';

type AddressField =
  'street' | 'buildingNumber' | 'interiorNumber' | 'city' | 'colony' | 'postalCode' | 'state';

type CheckoutContainerWithAddressProps = {
  address?: {[Field in AddressField]?: string | null} | null;
  onPress?: () => void;
};

export function CheckoutContainerWithAddress({
  address,
  onPress,
}: CheckoutContainerWithAddressProps) {
  const line = (...fields: AddressField[]) => (
    <GrayBackgroundContainerTextText
      text={fields
        .map(field => address?.[field])
        .filter(Boolean)
        .join(' ')}
    />
  );
  return (
    <EditableBox onPress={onPress} title={translate('use_everywhere_physical_address')}>
      {line('street', 'buildingNumber', 'interiorNumber')}
      {line('city', 'colony')}
      {line('postalCode', 'state')}
    </EditableBox>
  );
}
