import {hardwareBackButton} from '#/platform/hardwareBackButton';
import {language} from '#/platform/language';

const STYLE = `
.service {width: min(360px, calc(100vw - 32px)); height: min(448px, calc(100vh - 32px)); padding: 0;
  box-sizing: border-box; border: 0; border-radius: 16px; overflow: hidden}
.service::backdrop {background: rgba(0, 0, 0, 0.45)}
.service iframe {width: 100%; height: 100%; border: 0}
.service button {position: absolute; top: 4px; right: 4px; width: 44px; height: 44px; border: 0;
  background: none; font: 24px/44px sans-serif; color: #444444; cursor: pointer}
`;

/**
 * Opens a page of an outside service, such as a bank, in a dialog. Resolves with the message that the page
 * sends when it is finished. Resolves with undefined if the user closes the dialog.
 */
export function showServicePage(address: string, title: {es: string; en: string}) {
  return new Promise<unknown>(resolve => {
    const dialog = document.createElement('dialog');
    dialog.className = 'service';
    dialog.ariaLabel = title[language];
    const style = document.createElement('style');
    style.textContent = STYLE;
    const page = document.createElement('iframe');
    page.src = address;
    page.title = dialog.ariaLabel;
    const button = document.createElement('button');
    button.textContent = '×';
    button.ariaLabel = {es: 'Cerrar', en: 'Close'}[language];
    // Focus the close button instead of the page. Otherwise, the app would miss the release of the key that
    // opened the dialog.
    button.autofocus = true;

    const close = (message?: unknown) => {
      stopListening();
      window.removeEventListener('message', onMessage);
      // Close the dialog before removing it, because this returns the focus to the previous element.
      dialog.close();
      dialog.remove();
      resolve(message);
      return true;
    };
    const onMessage = ({data, source}: MessageEvent) =>
      source === page.contentWindow && close(data);
    const stopListening = hardwareBackButton.subscribe(() => close());
    window.addEventListener('message', onMessage);
    button.onclick = () => close();
    dialog.oncancel = () => close();
    dialog.append(style, page, button);
    document.body.append(dialog);
    dialog.showModal();
  });
}
