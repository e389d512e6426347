/** False in browsers that can't share. */
export const canShareText = (): boolean => 'share' in navigator;

/** Lets the user send the text with another app. Also throws if they cancel. */
export async function shareText(title: string, text: string): Promise<void> {
  await navigator.share({title, text});
}
