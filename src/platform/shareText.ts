/** Some browsers have nothing to share with. */
export const canShareText = (): boolean => 'share' in navigator;

/** Offers the text to the other apps of the device. Fails also when the person takes none of them. */
export async function shareText(title: string, text: string): Promise<void> {
  await navigator.share({title, text});
}
