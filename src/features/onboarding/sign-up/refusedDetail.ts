/**
 * The words for each detail of a user that the back end can reject, in Spanish and English. The first match
 * wins.
 */
const DETAIL_WORDS = [
  ['pin', /NIP|PIN/],
  ['curp', /CURP/],
  ['email', /correo|e-?mail/i],
  ['address', /direcci[oó]n|postal|address/i],
  ['phone', /tel[eé]fono|n[uú]mero|phone|number/i],
] as const;

/**
 * Returns the detail that the back end has rejected, such as "email". Only the text of the error message says
 * which one.
 */
export const findRefusedDetail = (errorMessage: string) =>
  DETAIL_WORDS.find(([, words]) => words.test(errorMessage))?.[0];
