import type {AddressMX} from '#/api/types/address';
import {toSafeUpperCase} from './fieldChecks';

/** The lines of an address as it is shown: three of the place, the reference, the instructions. */
export const getAddressLines = ({
  street,
  buildingNumber,
  interiorNumber,
  colony,
  delegation,
  postalCode,
  city,
  state,
  reference,
  deliveryInstructions,
}: AddressMX): [string, string, string, string, string] => [
  `${toSafeUpperCase(street)} ${buildingNumber ?? ''}, ${toSafeUpperCase(interiorNumber)}`,
  `${toSafeUpperCase(colony)}, ${toSafeUpperCase(delegation)}`,
  `${postalCode ?? ''} ${toSafeUpperCase(city)}, ${toSafeUpperCase(state)}`,
  toSafeUpperCase(reference),
  toSafeUpperCase(deliveryInstructions),
];
