import type {AddressMX} from '#/api/types/address';
import type {CommerceAddress} from '#/api/types/commerce';

/** Converts an address to the marketplace's format. Throws if the address has no recipient. */
export function describeShippingAddress(address: AddressMX | null): CommerceAddress {
  if (!address?.addressedTo) {
    throw new Error('The shipping address has no recipient');
  }
  const [firstName = '', ...lastNames] = address.addressedTo.trim().split(/\s+/);
  return {
    first_name: firstName,
    last_name: lastNames.join(' '),
    address_1: `${address.buildingNumber ?? ''} ${address.street ?? ''}`.trim(),
    address_2: address.interiorNumber || '',
    city: address.city ?? undefined,
    // The marketplace expects the neighbourhood in `province`, not the state.
    province: address.colony ?? undefined,
    postal_code: address.postalCode ?? undefined,
    country_code: 'mx',
    metadata: {
      instructions: address.deliveryInstructions ?? undefined,
      reference: address.reference ?? undefined,
    },
  };
}
