import type {AddressMX, AddressSuggestion} from '#/api/types/address';
import {isBlank, isEmpty} from './fieldChecks';

/** Converts the unsaved address in the form to a suggestion, so that the address search offers it again. */
export function draftToSuggestion(address: AddressMX | null): AddressSuggestion | null {
  if (!address || address.uuid || isBlank(address)) {
    return null;
  }
  const {placeId = '', street, buildingNumber, colony, postalCode, city} = address;
  const join = (texts: (string | null | undefined)[], separator: string) =>
    texts.filter(text => !isEmpty(text)).join(separator);
  return {
    placeId,
    mainText: join([street || colony, buildingNumber], ' '),
    secondaryText: join([street && colony, join([postalCode, city], ' ')], ', '),
  };
}
