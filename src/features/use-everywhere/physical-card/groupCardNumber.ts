const DIGITS = 16;

/** "1234 5678 9" for whatever was typed: its digits, in groups of four. */
export const groupCardNumber = (text: string): string =>
  text
    .replace(/\D/g, '')
    .slice(0, DIGITS)
    .replace(/(\d{4})(?=\d)/g, '$1 ');

export const GROUPED_LENGTH = 19;
