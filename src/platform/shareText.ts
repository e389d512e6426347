/** Returns false in browsers that can't share texts. */
export const canShareText = (): boolean => 'share' in navigator;

/** Lets the user send the text with another app. Throws if sharing fails or the user cancels. */
export async function shareText(title: string, text: string): Promise<void> {
  await navigator.share({title, text});
}
