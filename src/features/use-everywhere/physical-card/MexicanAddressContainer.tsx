import type {AddressMX} from '#/api/types/address';
import {GrayBackgroundContainerTextText} from '#/components/cards/GrayBackgroundContainerTextText';
import {GrayBackgroundContainerWithTitle} from '#/components/cards/GrayBackgroundContainerWithTitle';
import {translate} from '#/localisation/i18n';

const joinParts = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' ');

/** Where the physical card is sent. */
export const MexicanAddressContainer = ({address}: {address: AddressMX}) => (
  <GrayBackgroundContainerWithTitle title={translate('use_everywhere_physical_address')}>
    <GrayBackgroundContainerTextText
      text={joinParts(address.street, address.buildingNumber, address.interiorNumber)}
    />
    <GrayBackgroundContainerTextText text={joinParts(address.city, address.colony)} />
    <GrayBackgroundContainerTextText text={joinParts(address.postalCode, address.state)} />
  </GrayBackgroundContainerWithTitle>
);
