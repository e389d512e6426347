import type {AddressMX} from '#/api/types/address';

const join = (parts: (string | null | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator);

/** Returns the lines with the street, the neighbourhood and the town. Leaves out missing parts. */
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

/** Returns all lines of a delivery address, including the landmark and the delivery instructions. */
export const getAddressLines = (address: AddressMX): string[] =>
  [...getPlaceLines(address), address.reference ?? '', address.deliveryInstructions ?? ''].filter(
    Boolean,
  );
