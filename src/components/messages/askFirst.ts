import {translate} from '#/localisation/i18n';
import {type AlertButton, type AlertContent, showAlert} from '#/platform/showAlert';

type Confirmation = Omit<AlertContent, 'buttons'> & AlertButton & {cancelText?: string};

/** Shows an alert in which the user confirms an action or cancels it. */
export const askFirst = ({
  title,
  message,
  cancelText = translate('ui_cancel'),
  ...button
}: Confirmation) =>
  showAlert({title, message, buttons: [{text: cancelText, style: 'cancel'}, button]});
