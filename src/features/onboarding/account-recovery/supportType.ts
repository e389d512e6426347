/** How far a person got in the recovery, from which the message to support is chosen. */
export enum supportType {
  GENERIC,
  NO_PHONE_CURP,
  NO_PHONE_PIN,
  NO_PHONE_EMAIL,
  NO_PIN_EMAIL,
}
