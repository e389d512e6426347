/**
 * The credentials that the user has lost or forgotten so far. They determine the text of the message to
 * support.
 */
export enum supportType {
  GENERIC,
  NO_PHONE_CURP,
  NO_PHONE_PIN,
  NO_PHONE_EMAIL,
  NO_PIN_EMAIL,
}
