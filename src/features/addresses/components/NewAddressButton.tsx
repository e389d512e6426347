import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {AddressAction, type AddressType} from '../entry/addressTypes';
import {ButtonWithLeftText} from './ButtonWithLeftText';

export function NewAddressButton({addressType}: {addressType: AddressType}) {
  const params = {addressType, addressAction: AddressAction.ADD};
  return (
    <ButtonWithLeftText
      buttonText={translate('address_add_address')}
      leftText={translate('address_new_address')}
      onPress={() => navigate({routeName: 'AddressEntry', params})}
    />
  );
}
