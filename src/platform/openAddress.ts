/**
 * Opens an address in the browser, or in the app that handles it, such as a mail app. Throws if nothing
 * can open it.
 */
export async function openAddress(address: string): Promise<void> {
  if (/^(mailto|tel|sms):/i.test(address)) {
    window.location.assign(address);
    return;
  }
  // Web pages can't detect whether WhatsApp is installed, so open its website, which can open the app.
  const page = address.replace(/^whatsapp:\/\//i, 'https://api.whatsapp.com/');
  const opened = /^https?:\/\//i.test(page) ? window.open(page, '_blank') : null;
  if (!opened) {
    throw new Error(`Nothing opens ${address}`);
  }
  opened.opener = null;
}
