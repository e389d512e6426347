/** Returns how many characters two texts have in common at their start. */
function countCommonStart(one: string, other: string): number {
  let count = 0;
  while (count < one.length && one[count] === other[count]) {
    count++;
  }
  return count;
}

const reverse = (text: string) => [...text].reverse().join('');

/**
 * True if the user has changed the middle of a text that is shown in groups, such as "4242 4242". Grouping it
 * again at once would move the cursor to the end.
 */
export function isEditedInside(text: string, previous: string): boolean {
  const before = countCommonStart(text, previous);
  const after = countCommonStart(reverse(text.slice(before)), reverse(previous.slice(before)));
  // If several characters are new, the user has pasted a text, which may have the same ending by chance.
  return after > 0 && text.length - before - after < 2;
}
