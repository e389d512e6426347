import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect} from 'react';
import type {CountedMessage} from '#/core/countedMessage';
import {showToast, type Toast} from '#/core/toasts';

type TavuToastMessageProps = {
  /** Every new record with a message is shown. */
  toastMessage?: CountedMessage;
  type?: Toast['type'];
  /** How long it stays, in milliseconds. */
  customDelay?: number;
};

/** Shows a toast that a screen or a slice holds, if that screen is in front. */
export function TavuToastMessage({
  toastMessage,
  type = 'info',
  customDelay = 2000,
}: TavuToastMessageProps) {
  const screen = useContext(NavigationContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rest is of that record
  useEffect(() => {
    if (toastMessage?.message && (screen?.isFocused() ?? true)) {
      showToast({title: toastMessage.message, type, duration: customDelay});
    }
  }, [toastMessage]);
  return null;
}
