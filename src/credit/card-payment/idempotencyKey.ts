/** Hashes a text to a signed 32-bit number. */
function simpleHash(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++) {
    hash = (hash * 31 + text.charCodeAt(index)) | 0;
  }
  return hash;
}

/**
 * Returns the same key for the same texts, so that the back end recognises a retried payment and makes it
 * only once.
 */
export function generateUUID(...texts: string[]): string {
  const hex = Math.abs(simpleHash(texts.join('')))
    .toString(16)
    .padStart(8, '0');
  return `${hex.slice(0, 4)}-${hex.slice(4)}-0000-0000-000000000000`;
}
