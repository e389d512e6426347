/** Returns the length of the common beginning of two texts. */
function countCommonStart(one: string, other: string): number {
  let count = 0;
  while (count < one.length && one[count] === other[count]) {
    count++;
  }
  return count;
}

const reverse = (text: string) => [...text].reverse().join('');

/**
 * Whether the user is correcting a character in the middle of a field that groups its text. Such a text must
 * stay as it was typed, because regrouping it would move the cursor to the end.
 */
export function isEditedInside(text: string, previous: string): boolean {
  const before = countCommonStart(text, previous);
  const after = countCommonStart(reverse(text.slice(before)), reverse(previous.slice(before)));
  // Only one character may be new, because a pasted text can have the same ending by chance.
  return after > 0 && text.length - before - after < 2;
}
