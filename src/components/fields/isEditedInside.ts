/** How many characters two texts have in common, from their beginning on. */
function countCommon(one: string, other: string): number {
  let count = 0;
  while (count < one.length && one[count] === other[count]) {
    count++;
  }
  return count;
}

const reverse = (text: string) => [...text].reverse().join('');

/**
 * Whether somebody is correcting a character in the middle of a field. Its text then stays as it is
 * typed, since grouping it anew would move the cursor to the end.
 */
export function isEditedInside(text: string, held: string): boolean {
  const before = countCommon(text, held);
  const behind = countCommon(reverse(text.slice(before)), reverse(held.slice(before)));
  // A text that was pasted over it may end in the same way.
  return behind > 0 && text.length - before - behind < 2;
}
