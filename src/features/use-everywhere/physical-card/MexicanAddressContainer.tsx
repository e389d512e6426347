import type {AddressMX} from '#/api/types/address';
import {GrayBackgroundContainerTextText} from '#/components/cards/GrayBackgroundContainerTextText';
import {GrayBackgroundContainerWithTitle} from '#/components/cards/GrayBackgroundContainerWithTitle';
import {getPlaceLines} from '#/localisation/getAddressLines';
import {translate} from '#/localisation/i18n';

export const MexicanAddressContainer = ({address}: {address: AddressMX}) => (
  <GrayBackgroundContainerWithTitle title={translate('use_everywhere_physical_address')}>
    <GrayBackgroundContainerTextText text={getPlaceLines(address).join('\n')} />
  </GrayBackgroundContainerWithTitle>
);
