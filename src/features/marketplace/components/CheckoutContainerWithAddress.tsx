import type {AddressMX} from '#/api/types/address';
import {GrayBackgroundContainerTextText} from '#/components/cards/GrayBackgroundContainerTextText';
import {EditableBox} from '#/components/fields/EditableBox';
import {getPlaceLines} from '#/localisation/getAddressLines';
import {translate} from '#/localisation/i18n';

type CheckoutContainerWithAddressProps = {address?: AddressMX | null; onPress?: () => void};

export function CheckoutContainerWithAddress({
  address,
  onPress,
}: CheckoutContainerWithAddressProps) {
  return (
    <EditableBox onPress={onPress} title={translate('use_everywhere_physical_address')}>
      <GrayBackgroundContainerTextText text={getPlaceLines(address ?? {}).join('\n')} />
    </EditableBox>
  );
}
