/**
 * Separates the digits of long numbers, because screen readers would say "five thousand two hundred". Dates
 * stay unchanged.
 */
export const spellDigits = (text: string) =>
  text.replace(/\d{3,}/g, digits => [...digits].join(' '));
