/** The purposes of an address. Screens pass them on as the route parameter `addressType`. */
export enum AddressType {
  MARKETPLACE = 0,
  SIGNUP = 1,
  USE_EVERYWHERE = 2,
  PERSONAL_DETAILS = 3,
}

/** Whether the form adds a new address or updates a saved one. Not set during the sign-up. */
export enum AddressAction {
  ADD = 0,
  UPDATE = 1,
}

export interface AddressFormParams {
  addressType: AddressType;
  addressAction?: AddressAction;
}
