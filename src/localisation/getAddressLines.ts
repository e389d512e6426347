import type {AddressMX} from '#/api/types/address';

const toSafeUpperCase = (text?: string | null): string => (text ?? '').toUpperCase();

/**
 * Returns an address in capitals: the street, the neighbourhood, the town, the landmark and the delivery
 * instructions.
 */
export const getAddressLines = (address: AddressMX): string[] => [
  `${toSafeUpperCase(address.street)} ${address.buildingNumber ?? ''}, ${toSafeUpperCase(address.interiorNumber)}`,
  `${toSafeUpperCase(address.colony)}, ${toSafeUpperCase(address.delegation)}`,
  `${address.postalCode ?? ''} ${toSafeUpperCase(address.city)}, ${toSafeUpperCase(address.state)}`,
  toSafeUpperCase(address.reference),
  toSafeUpperCase(address.deliveryInstructions),
];

/** Returns the place of an address in three lines, as an order shows it. */
export const getPlaceLines = (address: AddressMX): string[] =>
  [
    [address.street, address.buildingNumber, address.interiorNumber],
    [address.city, address.colony],
    [address.postalCode, address.state],
  ].map(parts => parts.join(' '));
