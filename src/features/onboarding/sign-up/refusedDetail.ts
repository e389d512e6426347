/** Which detail the text of a refusal mentions, in Spanish or English. The first match wins. */
const NAMES = [
  ['pin', /NIP|PIN/],
  ['curp', /CURP/],
  ['email', /correo|e-?mail/i],
  ['address', /direcci[oó]n|postal|address/i],
  ['phone', /tel[eé]fono|n[uú]mero|phone|number/i],
] as const;

/** The detail that the back end refused. Only the message says which. */
export const findRefusedDetail = (errorMessage: string) =>
  NAMES.find(([, name]) => name.test(errorMessage))?.[0];
