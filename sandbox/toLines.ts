/** Breaks a text between words into lines of up to `maxWidth`. By default, each letter is 1 wide. */
export function toLines(
  text: string,
  maxWidth: number,
  measure = (line: string) => line.length,
): string[] {
  const lines = [''];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`.trimStart();
    if (measure(longer) > maxWidth) {
      lines.push(word);
    } else {
      lines[lines.length - 1] = longer;
    }
  }
  return lines;
}
