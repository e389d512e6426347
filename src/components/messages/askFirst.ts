import {translate} from '#/localisation/i18n';
import {type AlertButton, type AlertContent, showAlert} from '#/platform/showAlert';

type Question = Omit<AlertContent, 'buttons'> & AlertButton & {cancelText?: string};

/** Asks before something is done, or offers to do it. The other button changes nothing. */
export const askFirst = ({
  title,
  message,
  cancelText = translate('ui_cancel'),
  ...button
}: Question) => showAlert({title, message, buttons: [{text: cancelText, style: 'cancel'}, button]});
