/**
 * Opens an address in the browser, or in the app that takes its kind of address. Fails when
 * nothing opens it.
 */
export async function openAddress(address: string): Promise<void> {
  if (/^(mailto|tel|sms):/i.test(address)) {
    window.location.assign(address);
    return;
  }
  // A browser can't tell whether the chat app is installed, so open its website, which takes over.
  const page = address.replace(/^whatsapp:\/\//i, 'https://api.whatsapp.com/');
  const opened = /^https?:\/\//i.test(page) ? window.open(page, '_blank') : null;
  if (!opened) {
    throw new Error(`Nothing opens ${address}`);
  }
  opened.opener = null;
}
