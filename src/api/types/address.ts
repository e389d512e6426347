/** An address in Mexico. Any part of it may be missing. */
export interface AddressMX {
  /** Missing until the back end has stored the address. */
  uuid?: string;
  street?: string | null;
  buildingNumber?: string | null;
  interiorNumber?: string | null;
  /** The neighbourhood. */
  colony?: string | null;
  /** The municipality or borough. */
  delegation?: string | null;
  city?: string | null;
  state?: string | null;
  postalCode?: string | null;
  addressedTo?: string | null;
  reference?: string | null;
  deliveryInstructions?: string | null;
  predetermined?: boolean;
  placeId?: string;
}

/**
 * An address and its use. "HOME" is the address given at signup. The app only adds and changes "DELIVERY"
 * addresses.
 */
export interface AddressWithRole {
  address: AddressMX;
  role: 'HOME' | 'DELIVERY';
}

export interface AddressesResponse {
  addresses: AddressWithRole[];
  hasShippedBefore: boolean;
}

/** The full address of the `AddressSuggestion` that the user has selected. */
export interface FoundAddress {
  addressMX: AddressMX;
}

export interface AddressSuggestion {
  placeId: string;
  mainText: string;
  secondaryText: string;
}
