/**
 * Whether somebody is correcting a character in the middle of a field. Its text then stays as it is
 * typed, since grouping it anew would move the cursor to the end.
 */
export const isEditedInside = (text: string, held: string): boolean =>
  !text.startsWith(held) && !held.startsWith(text) && text.at(-1) === held.at(-1);
