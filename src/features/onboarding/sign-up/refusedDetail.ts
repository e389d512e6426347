/**
 * The words for each detail in the back end's error messages, in Spanish and English. The first match wins.
 */
const NAMES = [
  ['pin', /NIP|PIN/],
  ['curp', /CURP/],
  ['email', /correo|e-?mail/i],
  ['address', /direcci[oó]n|postal|address/i],
  ['phone', /tel[eé]fono|n[uú]mero|phone|number/i],
] as const;

/** Returns the detail that the back end has rejected. Only the text of its error message says which one. */
export const findRefusedDetail = (errorMessage: string) =>
  NAMES.find(([, name]) => name.test(errorMessage))?.[0];
