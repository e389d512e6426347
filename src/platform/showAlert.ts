import {hardwareBackButton} from '#/platform/hardwareBackButton';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertContent {
  title: string;
  message?: string;
  /** By default, a single "OK" button. If there are several buttons, one must have the style "cancel". */
  buttons?: AlertButton[];
}

const STYLE = `
.alert {border: 0; border-radius: 16px; padding: 24px; width: min(312px, calc(100vw - 64px));
  box-sizing: border-box; font-family: NunitoSans-Regular, sans-serif; color: #444444}
.alert::backdrop {background: rgba(0, 0, 0, 0.45)}
.alert h2 {font: 700 18px/24px Manrope-Bold, sans-serif; margin: 0; overflow-wrap: anywhere}
.alert p {font-size: 16px; line-height: 22px; margin: 8px 0 0}
.alert div {display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin-top: 20px}
.alert button {appearance: none; border: 0; background: none; border-radius: 24px; min-height: 44px;
  min-width: 64px; padding: 0 16px; font: 700 16px NunitoSans-Bold, sans-serif; color: #0069E0;
  cursor: pointer}
.alert button.destructive {color: #C62828}
`;

function createElement(name: string, text: string) {
  const created = document.createElement(name);
  created.textContent = text;
  return created;
}

/** Returns the current alert. The next alerts follow it in the document, but are still hidden. */
const findCurrentAlert = () => document.querySelector<HTMLDialogElement>('.alert');

export const isAlertOpen = () => findCurrentAlert() !== null;

function showNextAlert() {
  const dialog = findCurrentAlert();
  if (dialog && !dialog.open) {
    dialog.showModal?.();
  }
}

/**
 * Presses the alert's cancel button, or its only button. Called when the user presses the back button or the
 * Escape key.
 */
function dismiss() {
  findCurrentAlert()?.querySelector<HTMLElement>('button.cancel, button:only-child')?.click();
  return true;
}

/** Shows the user a message that they have to respond to before they can continue. */
export function showAlert({title, message, buttons = [{text: 'OK'}]}: AlertContent) {
  if (!document.getElementById('alert-style')) {
    const style = createElement('style', STYLE);
    style.id = 'alert-style';
    document.head.append(style);
  }
  const dialog = document.createElement('dialog');
  dialog.className = 'alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.append(createElement('h2', title));
  if (message) {
    const text = createElement('p', message);
    text.id = 'alert-message';
    dialog.setAttribute('aria-describedby', text.id);
    dialog.append(text);
  }
  const row = document.createElement('div');
  const stopListening = hardwareBackButton.subscribe(dismiss);
  for (const {text, onPress, style} of buttons) {
    const button = createElement('button', text);
    button.className = style ?? 'default';
    button.onclick = () => {
      stopListening();
      dialog.remove();
      onPress?.();
      showNextAlert();
    };
    row.append(button);
  }
  dialog.append(row);
  dialog.oncancel = event => {
    event.preventDefault();
    dismiss();
  };
  document.body.append(dialog);
  showNextAlert();
}

/** Closes all alerts and pages of outside services, as if the user had cancelled them. */
export async function closeDialogs(): Promise<void> {
  for (const dialog of document.querySelectorAll('dialog')) {
    dialog.dispatchEvent(new Event('cancel', {cancelable: true}));
  }
}
