/** Some browsers have nothing to share with. */
export const canShareText = (): boolean => 'share' in navigator;

/** Offers the text to other apps on the device. Also throws when the user cancels. */
export async function shareText(title: string, text: string): Promise<void> {
  await navigator.share({title, text});
}
