/**
 * Returns "5200" as "5 2 0 0". Otherwise screen readers would say "five thousand two hundred". Numbers of one
 * or two digits, as in dates, stay unchanged.
 */
export const spellDigits = (text: string) =>
  text.replace(/\d{3,}/g, digits => [...digits].join(' '));
