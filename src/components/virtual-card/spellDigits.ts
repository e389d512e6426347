/** For a screen reader, which would say "five thousand two hundred". A date stays as it is. */
export const spellDigits = (text: string) =>
  text.replace(/\d{3,}/g, digits => [...digits].join(' '));
