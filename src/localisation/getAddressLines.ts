import type {AddressMX} from '#/api/types/address';

const join = (parts: (string | null | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator);

/** The place of an address as it is shown: the house, the neighbourhood, the town. */
export const getPlaceLines = ({
  street,
  buildingNumber,
  interiorNumber,
  colony,
  delegation,
  postalCode,
  city,
  state,
}: AddressMX): string[] =>
  [
    join([join([street, buildingNumber], ' '), interiorNumber], ', '),
    join([colony, delegation], ', '),
    join([join([postalCode, city], ' '), state], ', '),
  ].filter(Boolean);

/** All that a parcel needs to arrive: the place, the reference, the instructions. */
export const getAddressLines = (address: AddressMX): string[] =>
  [...getPlaceLines(address), address.reference ?? '', address.deliveryInstructions ?? ''].filter(
    Boolean,
  );
