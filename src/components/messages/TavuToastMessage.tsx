import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect} from 'react';
import type {CountedMessage} from '#/core/countedMessage';
import {hideToasts, showToast, type Toast} from '#/core/toasts';

type TavuToastMessageProps = {
  /** The text of the toast. Each new object shows a toast, even if the text is the same. */
  toastMessage?: CountedMessage;
  type?: Toast['type'];
  /** How long the toast stays, in milliseconds. */
  customDelay?: number;
};

/**
 * Shows a message from a screen or from the store as a toast, if the component is on the current screen. The
 * toast closes when the user leaves that screen.
 */
export function TavuToastMessage({
  toastMessage,
  type = 'info',
  customDelay = 2000,
}: TavuToastMessageProps) {
  const screen = useContext(NavigationContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the other values belong to the message
  useEffect(() => {
    if (toastMessage?.message && (screen?.isFocused() ?? true)) {
      const toast = {title: toastMessage.message, type, duration: customDelay};
      const close = () => hideToasts(toast);
      const stopListening = screen?.addListener('blur', close);
      showToast(toast);
      return () => {
        stopListening?.();
        close();
      };
    }
  }, [toastMessage]);
  return null;
}
